using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Dinosaur
{
    /// <summary>A dinosaur with a long neck, and with plates on its back.</summary>
    [Level(90, "dinosaur", Scale = 1.25f, Shells = 3)]
    public static Thing Plain() => new(
    [
        Grounds.Mat(Sand, 1).Squash(1.3f, 1, 0.85f),
        .. Body, Dome(0.43f, 0.2f).Squash(1.25f, 1, 1).At(0, 1.4f, 0).Paint(Mint),
        .. new[] { -0.4f, 0, 0.4f }.Select(x => Tails.Fin(Plum, new(-0.18f, 0), new(0.18f, 0), new(0, 0.58f - 0.3f * MathF.Abs(x)))
            .At(x, 1.5f - 0.2f * MathF.Abs(x), 0)),
        Bent(0.21f, 0.18f, new(1.06f, 0.8f, 0), new(1.24f, 1.3f, 0), new(1.14f, 1.74f, 0)).Paint(Mint),
        Smooth(new(0.36f, 0), new(0.54f, 0.2f), new(0.52f, 0.48f), new(0.3f, 0.72f)).Squash(1.1f, 1, 1).At(1.14f, 1.86f, 0.04f).Paint(Mint)
            .Cover(new(1, 4, Mint)).Lined(Lilac, Butter)
            .Face(Side, 0, 0.38f, Faces.Laughing(0.17f, 0.075f), 10),
        Dome(0.36f, 0.1f).Squash(1.1f, 1, 1).At(1.14f, 2.59f, 0.04f).Paint(Mint), Trimmings.Blade(Plum, 0.26f, 0.22f)
            .At(1.14f, 2.64f, 0.04f),
        Bent(0.22f, 0.05f, new(-0.98f, 0.66f, 0), new(-1.36f, 0.62f, 0.06f), new(-1.6f, 0.96f, 0.14f)).Paint(Mint),
    ]);

    public static Block[] Body =>
    [
        .. Bodies.Legs(Teal, Cream, new(0.44f, 0.28f), 0.17f, 0.4f),
        Smooth(new(0.6f, 0), new(0.76f, 0.3f), new(0.7f, 0.68f), new(0.4f, 1)).Squash(1.25f, 1, 1).At(0, 0.4f, 0).Paint(Teal)
            .Cover(new(2, 5, Mint)).Lined(Lilac, Butter)
            .PrintAround(8, 0.72f, [Dot(Teal, 0, 0, 0.09f)]).Flaps(Plum, 0.36f, Outlines.Egg(0.38f, 0.3f), 0, 180)
            .Each([0, 180], (body, side) => body.Hides(Side, 0, 0.5f, Finds.Bone(0.3f), side)),
    ];
}
