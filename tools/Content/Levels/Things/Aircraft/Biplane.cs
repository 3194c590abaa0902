using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Biplane
{
    /// <summary>A biplane, drawn heading right and then turned towards the player.</summary>
    [Level(17, "biplane", Scale = 1.15f)]
    public static Thing Plain() => new(Parts.Swivel(11));

    static Block[] Parts =>
    [
        .. Fuselage, Wing(1.62f), Wing(0.16f),
        Cuboid(0.2f, 0.16f, 0.14f).At(0.76f, 0.34f, 0).Paint(Slate),
        .. Four((x, z) => Rod(0.028f, new(0.46f + x * 0.2f, 0.34f, z * 1.02f), new(0.46f + x * 0.2f, 1.64f, z * 1.02f)).Paint(White)),
        .. Pair(side => Rod(0.03f, new(0.56f, 0.18f, side * 0.25f), new(0.56f, -0.12f, side * 0.25f)).Paint(Slate)),
        .. Wheels.Axle(0.56f, 0.32f, 0.22f, White).Move(0, -0.34f, 0),
    ];

    /// <summary>The fuselage, with propeller, pilot and tail.</summary>
    public static Block[] Fuselage =>
    [
        Smooth(new(0.2f, 0), new(0.36f, 0.5f), new(0.46f, 1.1f), new(0.46f, 1.6f)).Along(Axis.Right).At(-0.9f, 0.9f, 0).Paint(Tomato)
            .Cover(new(2, 3, Tomato) { IsPillared = true, Inside = [Cream, Sky] })
            .Each([-90, 90], (body, side) => body
                .Flap(Side, White, 0, 0.56f, Outlines.Egg(0.34f, 0.34f), side).Showing([Dot(Azure, 0, 0, 0.04f)])
                .Hides(Side, 0, 1.1f, Map, side)),
        Puck(0.53f, 0.24f).Along(Axis.Right).At(0.705f, 0.9f, 0).Paint(White).Print(Cap, 0, 0, [Dot(Slate, 0, 0, 0.36f)]),
        Dome(0.16f, 0.32f).Along(Axis.Right).At(0.94f, 0.9f, 0).Paint(Tomato),
        .. new[] { 30, 150, 270 }.Select(angle => Trimmings.Blade(Toffee, 0.76f, 0.26f).Squash(0.3f, 1, 1).At(1.06f, 0.9f, 0)
            .Turn(angle, 0)),
        Props.Tot(Peach, 0.24f, 50).At(-0.58f, 1.18f, 0), Dome(0.22f, 0.13f).At(-0.58f, 1.56f, 0).Paint(Cocoa),
        Upright(0.07f, Outlines.Rounded(0.42f, 1.2f, 0.16f)).At(-1.08f, 0.84f, 0).Paint(Butter).Cover(new(2, 1, Butter), Cap).Thin(),
        Tails.Fin(Tomato, new(-0.2f, 0), new(0.2f, 0), new(0.06f, 0.62f), new(-0.3f, 0.66f)).At(-1.1f, 0.9f, 0),
    ];

    /// <summary>A wing thick enough for its edge to take screws, too.</summary>
    static Block Wing(float y) => Cuboid(0.62f, 0.2f, 2.5f).At(0.46f, y, 0).Paint(Honey)
        .Cover(new(3, 1, Tomato, Butter), Top).Cover(new(1, 3, Butter), Right).Cover(new(1, 1, Tomato), Flanks).Thin();

    static MarkRecipe[] Map =>
        [Bar(Cream, 0, 0, 0.3f, 0.44f), Stroke(Cocoa, 0.01f, new(-0.08f, -0.15f), new(0.07f, -0.05f), new(-0.04f, 0.06f)),
            .. Pictures.Star(Tomato, 0.06f).At(0, 0.13f)];
}
