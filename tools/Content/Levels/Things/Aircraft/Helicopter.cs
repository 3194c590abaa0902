using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Helicopter
{
    /// <summary>A helicopter flying to the right.</summary>
    [Level(49, "helicopter", Scale = 1.15f)]
    public static Thing Plain() => new([.. Cabin, .. Boom, .. Rotor, .. Skids]);

    public static Block[] Cabin =>
    [
        Smooth(new(0.46f, 0), new(0.66f, 0.26f), new(0.66f, 0.66f), new(0.4f, 1.04f)).Squash(1.2f, 1, 0.95f).At(0.3f, 0.3f, 0).Paint(Coral)
            .Cover(new(2, 5, White, Coral) { Heights = [1, 2.4f] }).Lined(Butter)
            .Face(Side, 0, 0.66f, [Patch(Glass, 0, 0, 0.52f, 0.42f), .. Faces.Happy(0.12f, 0.06f)], 50)
            .Each([338, 122, 194], (cabin, angle) => cabin.Flap(Side, Sky, 0, 0.62f, Outlines.Egg(0.4f, 0.38f), angle)
                .Showing(Pictures.Gleam(0.1f)))
            .Hides(Side, 0, 0.6f, Pictures.Cub(Toffee, 0.2f), 330),
        Trimmings.Crown(Coral, 0.4f).Squash(1.2f, 1, 0.95f).At(0.3f, 1.345f, 0),
    ];

    public static Block[] Boom =>
    [
        Slab(0.24f, new(-1.5f, 0.94f), new(-0.44f, 0.66f), new(-0.44f, 1.1f), new(-1.5f, 1.16f)).Paint(Coral)
            .Cover(new(1, 2, Coral, White) { IsPillared = true }, Flanks).Thin(),
        Tails.Fin(Butter, new(-1.9f, 0.9f), new(-1.51f, 0.9f), new(-1.51f, 1.2f), new(-1.74f, 1.66f), new(-1.98f, 1.66f))
            .Each(Flanks, (fin, side) => fin.Flap(side, White, side == Front ? -1.76f : 1.76f, 1.3f, Outlines.Egg(0.5f, 0.2f))),
    ];

    public static Block[] Rotor =>
    [
        Tube(0.09f, 0.3f).At(0.3f, 1.34f, 0).Paint(Slate), Puck(0.2f, 0.14f).At(0.3f, 1.6f, 0).Paint(Butter),
        .. Ring(4, angle => Cuboid(0.32f, 0.05f, 0.86f).Turn(-10, 0).Around(angle + 70, 0.6f, 1.72f).Paint(Navy)
            .Cover(new(1, 1, Azure), Top).Thin()).Move(0.3f, 0, 0),
    ];

    public static Block[] Skids =>
    [
        .. Pair(side => Rod(0.05f, new(-0.4f, 0, side * 0.5f), new(0.3f, 0, side * 0.5f), new(0.9f, 0.01f, side * 0.5f),
            new(1.1f, 0.14f, side * 0.5f)).Paint(Slate)),
        .. Four((x, z) => Rod(0.04f, new(0.3f + x * 0.26f, 0.3f, z * 0.26f), new(0.3f + x * 0.34f, 0, z * 0.5f)).Paint(Slate)),
    ];
}
