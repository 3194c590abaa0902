using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Guitar
{
    /// <summary>A guitar leaning to the right.</summary>
    [Level(71, "guitar", Scale = 1.2f)]
    public static Thing Plain() => new(Pieces.Select(piece => piece.Lean(-28)));

    public static Block[] Pieces =>
    [
        Slab(0.54f, Bout(0.76f, 52, -232)).Paint(Cocoa).Lid(Honey, 3, 3, Front).Cover(new(2, 2, Toffee), Back).Lined(Cream)
            .Flap(Front, Cocoa, 0, -0.22f, Outlines.Box(0.56f, 0.2f)).Flap(Back, Cream, 0, 0, Outlines.Egg(0.5f, 0.3f))
            .Print(Front, 0, 0.3f, Strings(1)).Hides(Front, 0, 0, Pictures.Notes(Navy, 0.3f)),
        Slab(0.54f, Bout(0.58f, 218, -38)).At(0, 0.96f, 0).Paint(Cocoa).Lid(Honey, 2, 2, Front).Cover(new(1, 2, Toffee), Back)
            .Lined(Cream)
            .Print(Front, 0, 0, [Dot(Cream, 0, -0.04f, 0.29f), Dot(Ink, 0, -0.04f, 0.23f), .. Strings(1.2f)]),
        Cuboid(0.28f, 0.94f, 0.14f).At(0, 1.52f, 0.2f).Paint(Cocoa).Cover(new(1, 1, Cocoa), Front).Thin().Print(Front, 0, 0, Strings(1)),
        Cuboid(0.42f, 0.5f, 0.16f).At(0, 2.47f, 0.18f).Paint(Toffee).Cover(new(1, 1, Honey), Flanks).Thin(),
        .. from side in new[] { -1, 1 }
           from y in new[] { 2.5f, 2.66f, 2.82f }
           select Ball(0.06f).At(side * 0.27f, y, 0.18f).Paint(Cream),
    ];

    /// <summary>A circle from one angle to the other. Where it is open, it meets the other half of the guitar's body.</summary>
    public static Vector2[] Bout(float radius, float from, float to, int sides = 12) =>
    [
        .. Enumerable.Range(0, sides + 1)
            .Select(i => radius * Polygon.Direction(float.DegreesToRadians(float.Lerp(to, from, (float)i / sides)))),
    ];

    public static MarkRecipe[] Strings(float length) => Row(4, 0.055f, Bar(White, 0, 0, 0.012f, length));
}
