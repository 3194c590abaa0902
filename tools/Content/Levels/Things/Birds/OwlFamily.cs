using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class OwlFamily
{
    /// <summary>An owl keeping watch on a stump, with a chick on each branch.</summary>
    [Level(212, "owl family", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        .. Owl.Bird.Varied(Pictures.Heart(Coral, 0.2f), (Toffee, Lilac), (Cocoa, Plum)).Lined(Butter, Mint),
        Tube(0.42f, 1.1f, 0.36f).At(0, -1.1f, 0).Paint(Sand).Cover(new(1, 4, Toffee))
            .Thin(), Rod(0.12f, new(-1.7f, -0.92f, 0.3f), new(-1, -0.92f, 0.26f), new(0, -1.2f, 0), new(1, -0.92f, 0.26f),
                new(1.7f, -0.92f, 0.3f)).Paint(Cocoa),
        .. Bodies.Both(side => [.. new[] { 60, 120 }.Select(lean => Trimmings.Blade(Leaf, 0.44f, 0.24f).At(side * 1.74f, -0.9f, 0.3f)
            .Turn(0, -side * lean))]),
        .. Chick(Rose, Faces.Eyes(0.14f, 0.08f)).Move(1.3f, -0.8f, 0.3f), .. Chick(Sky, Mirrored(Bow(Ink, 0.14f, 0.04f, 0.08f)))
        .Move(-1.3f, -0.8f, 0.3f),
    ]);

    static Block[] Chick(Tint down, MarkRecipe[] eyes) =>
    [
        Smooth(new(0.28f, 0), new(0.42f, 0.26f), new(0.41f, 0.62f), new(0.34f, 0.8f)).Paint(down).Cover(new(1, 3, down))
            .Lined(White, Butter).Shallow().Face(Side, 0, 0.52f,
                [.. Mirrored(Dot(White, 0.14f, 0, 0.14f)), .. eyes, .. Faces.Beak(Honey, 0.055f).At(0, -0.09f)]),
        Dome(0.41f, 0.2f).At(0, 0.83f, 0).Paint(down),
        .. Pair(side => Trimmings.Blade(down, 0.3f, 0.18f, 0.6f).At(side * 0.22f, 0.94f, 0).Turn(0, -side * 32)),
    ];
}
