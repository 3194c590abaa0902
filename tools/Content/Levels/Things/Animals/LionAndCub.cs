using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class LionAndCub
{
    /// <summary>A lion and its cub sitting on a rock, the cub a step lower.</summary>
    [Level(288, "lion and cub", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Leaf, 1).Squash(1.7f, 1, 1.3f).Move(0.1f, 0, 0.2f),
        Upright(0.5f, Outlines.Box(1.5f, 1.5f)).Taper(0.9f).At(-0.56f, 0, 0).Paint(Stone).Cover(new(1, 2, Stone), 0, 2, 3)
            .Lined(Sand, Mint),
        .. Lion.Body[..1].Varied(Finds.Bone(0.18f), Coat).Move(-0.56f, 0.51f, -0.06f),
        .. Lion.Body[1..].Varied(Lion.Face.At(0, 0, 0.9f), Coat).Move(-0.56f, 0.51f, -0.06f),
        .. Cub.Move(1.12f, 0, 0.66f),
    ]);

    static (Tint, Tint)[] Coat => [(Honey, Sand), (Toffee, Cocoa), (Cocoa, Toffee), (Butter, Cream)];

    static Block[] Cub =>
    [
        Bodies.Seated(new(1, 3, Honey), 0.44f, 0.48f).Lined(Cream, Peach).Print(Side, 0, 0.2f, [Dot(Cream, 0, 0, 0.14f)]),
        Bodies.Head(Honey, Cream, 0.86f, [.. Faces.Eyes(0.23f, 0.09f).At(0, 0.04f), .. Faces.Muzzle(Cream, Cocoa).At(0, -0.1f, 1.2f)])
            .Thin().At(0, 0.52f, 0),
        .. Pair(side => Bodies.Pad(Honey, Coral, 0.15f).At(side * 0.45f, 1.24f, -0.06f)),
        .. Pair(side => Ball(0.11f, 0.7f).At(side * 0.18f, 0, 0.47f).Paint(Butter)),
    ];
}
