using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Ram
{
    /// <summary>A ram with curled horns, on top of a rock.</summary>
    [Level(181, "ram", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Upright(0.66f, [.. Polygon.Round(1.2f, 6).Select(corner => corner * new Vector2(1.15f, 0.8f))]).Taper(0.72f).At(0, -0.665f, 0)
            .Paint(Leaf)
            .Cover(new(1, 1, Slate), 0, 1, 2, 3, 4, 5).Thin(),
        .. Sheep.Body.Varied(Pictures.Star(Butter, 0.2f), (Cream, Sand), (White, Vanilla), (Sand, Toffee), (Slate, Cocoa))
            .Lined(Vanilla, Rose),
        Rod(0.15f, new(-0.6f, 0.84f, 0.46f), new(-0.82f, 1.02f, 0.72f)).Paint(Sand),
        .. Head.Move(-0.84f, 1.16f, 0.78f),
    ]);

    static Block[] Head =>
    [
        Bodies.Head(Cream, Peach, 0.78f, Faces.Winking(0.21f, 0.1f)).Shallow(),
        .. Sheep.Wool(5, 0.15f, 0.66f, 0.12f), .. Sheep.Wool(1, 0, 0.6f, 0.2f),
        .. Pair(side => Bent(0.16f, 0.06f, new(side * 0.36f, 0.74f, -0.06f), new(side * 0.76f, 0.9f, 0), new(side * 1.04f, 0.56f, 0.04f),
            new(side * 0.88f, 0.2f, 0.14f), new(side * 0.68f, 0.34f, 0.22f), new(side * 0.78f, 0.52f, 0.26f)).Paint(Honey)),
    ];
}
