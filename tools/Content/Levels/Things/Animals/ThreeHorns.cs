using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class ThreeHorns
{
    /// <summary>A dinosaur with three horns, and with a wide frill behind its head.</summary>
    [Level(190, "three horns", Scale = 1.25f, Shells = 3, Colors = 7)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Leaf, 1).Squash(1.3f, 1, 0.9f).Move(0.06f, 0, 0.06f),
        .. Dinosaur.Body.Varied(Finds.Foliage(Pine, 0.26f), (Mint, Honey), (Teal, Coral), (Plum, Teal)).Move(0.4f, 0, -0.3f),
        Dome(0.44f, 0.24f).Squash(1.25f, 1, 1).At(0.4f, 1.41f, -0.3f).Paint(Honey),
        Bent(0.22f, 0.05f, new(1.3f, 0.66f, -0.3f), new(1.6f, 0.66f, -0.3f), new(1.66f, 1.08f, -0.24f)).Paint(Honey),
        Rod(0.16f, new(-0.3f, 0.46f, 0), new(-0.7f, 0.5f, 0.6f)).Paint(Honey),
        .. Head.Swivel(10).Move(-0.76f, 0.68f, 0.84f),
    ]);

    static Block[] Head =>
    [
        Bodies.Head(Honey, Cream, 1,
            [.. Faces.Eyes(0.24f, 0.088f), .. Faces.Cheeks(0.26f, 0.085f, Coral), Bow(Ink, 0, -0.1f, 0.13f),
                Shape(White, new(-0.08f, -0.12f), new(0.08f, -0.12f), new(0, 0.12f))]).Shallow(),
        .. Pair(side => Bent(0.11f, 0.025f, new(side * 0.36f, 0.86f, 0.14f), new(side * 0.5f, 1.12f, 0.3f), new(side * 0.5f, 1.4f, 0.46f))
            .Paint(White)),
        .. new[] { -72, -36, 0, 36,
            72 }.Select(lean => Slab(0.1f, new(-0.2f, 0.64f), new(0.2f, 0.64f), new(0.37f, 1.14f), new(0, 1.34f), new(-0.37f, 1.14f))
            .At(0, 0.34f, -0.42f).Turn(0, lean).Paint(Teal).Cover(new(1, 1, Teal), Flanks).Thin()
            .Print(Front, 0, 1.1f, [Dot(Mint, 0, 0, 0.12f)])),
    ];
}
