using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Biplane
{
    /// <summary>It is drawn heading right, and then turned to the player.</summary>
    [Level(17, "biplane", Scale = 1.15f)]
    public static Thing Plain() => new(Parts().Swivel(-86));

    static Block[] Parts() =>
    [
        Smooth(new(0.2f, 0), new(0.36f, 0.5f), new(0.46f, 1.1f), new(0.46f, 1.6f)).Along(Axis.Right).At(-0.9f, 0.9f, 0)
            .Cover(new(2, 3, Tomato) { IsPillared = true, Inside = [Cream, Sky] })
            .Each([-90, 90], (body, side) => body
                .Flap(Side, White, 0, 0.56f, Outlines.Egg(0.34f, 0.34f), side).Showing([Dot(Azure, 0, 0, 0.04f)])
                .Hides(Side, 0, 1.1f, Map, side)),
        Puck(0.53f, 0.2f).Along(Axis.Right).At(0.705f, 0.9f, 0).Paint(White).Print(Cap, 0, 0.2f, Faces.Eyes(0.22f, 0.09f))
            .Print(Cap, 0, -0.14f, [Bow(Ink, 0, 0, 0.16f, 0.018f)]),
        Dome(0.11f, 0.24f).Along(Axis.Right).At(0.9f, 0.88f, 0).Paint(Tomato),
        .. new[] { 100, 280 }.Select(angle => Trimmings.Blade(Cocoa, 0.7f, 0.22f).Squash(0.3f, 1, 1).At(1.02f, 0.88f, 0).Turn(angle, 0)),
        Wing(1.62f).Cover(new(5, 1, Tomato, Butter, Butter, Butter), Cap).Cover(new(3, 1, Butter), Foot)
            .Each([-0.5f, 0.5f], (wing, z) => wing.Flap(Cap, White, 0, z, Outlines.Egg(0.38f, 0.38f))),
        Wing(0.28f).Cover(new(5, 1, Tomato, Butter, Butter, Butter), Cap, Foot),
        Cuboid(0.2f, 0.16f, 0.14f).At(0.6f, 0.34f, 0).Paint(Slate),
        .. Four((x, z) => Rod(0.028f, new(0.3f + x * 0.26f, 0.34f, z * 0.76f), new(0.3f + x * 0.26f, 1.64f, z * 0.76f)).Paint(White)),
        Upright(0.07f, Outlines.Rounded(0.42f, 1.2f, 0.16f)).At(-1.08f, 0.84f, 0).Paint(Honey).Cover(new(2, 1, Butter), Cap, Foot).Thin(),
        Tails.Fin(Tomato, new(-0.2f, 0), new(0.2f, 0), new(0.06f, 0.52f), new(-0.24f, 0.56f)).At(-1.1f, 0.9f, 0),
        .. Pair(side => Rod(0.03f, new(0.56f, 0.3f, side * 0.25f), new(0.56f, -0.06f, side * 0.25f)).Paint(Slate)),
        .. Wheels.Axle(0.56f, 0.32f, 0.2f, White).Move(0, -0.26f, 0),
    ];

    static Block Wing(float y) => Upright(0.08f, Outlines.Rounded(0.72f, 2.5f, 0.24f)).At(0.3f, y, 0).Paint(Honey).Thin();

    static MarkRecipe[] Map =>
        [Bar(Cream, 0, 0, 0.3f, 0.44f), Stroke(Cocoa, 0.01f, new(-0.08f, -0.15f), new(0.07f, -0.05f), new(-0.04f, 0.06f)),
            .. Pictures.Star(Tomato, 0.06f).At(0, 0.13f)];
}
