using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Teapot
{
    /// <summary>A teapot pouring to the right. Its lid comes off in one piece, with a slice of lemon for a knob.</summary>
    [Level(18, "teapot", Scale = 1.15f, Colors = 5)]
    public static Thing Plain() => new([Grounds.Dish(White, 0.8f), .. Belly.Thin(), .. Ribs, .. Lid, .. Arms]);

    public static Block[] Pot =>
    [
        .. Belly,
        Smooth(new(0.54f, 0), new(0.45f, 0.2f), new(0.2f, 0.36f)).At(0, 1.02f, 0).Paint(Teal)
            .Cover(new(1, 6, White, Rose) { IsPillared = true, Inside = [Mint] }),
        Ball(0.14f).At(0, 1.37f, 0).Paint(Coral),
        .. Arms,
    ];

    static Block[] Belly =>
    [
        Tube(0.46f, 0.14f, 0.42f).At(0, 0, 0).Paint(White),
        Smooth(new(0.52f, 0), new(0.7f, 0.3f), new(0.66f, 0.64f), new(0.5f, 0.86f)).At(0, 0.14f, 0).Paint(White)
            .Cover(new(1, 4, Teal) { Inside = [Butter] }).Face(Side, 0, 0.48f, Faces.Asleep(0.19f, 0.08f))
            .Each([150, 210], (belly, side) => belly.Flap(Side, Rose, 0, 0.44f, Outlines.Egg(0.36f, 0.36f), side)
                .Showing([Dot(Butter, 0, 0, 0.04f)]))
            .PrintAround(12, 0.76f, [Dot(White, 0, 0, 0.035f)]).Hides(Side, 0, 0.44f, Lemon, 180),
    ];

    /// <summary>The spout and the handle.</summary>
    static Block[] Arms =>
    [
        Bent(0.17f, 0.08f, new(0.56f, 0.4f, 0), new(0.92f, 0.5f, 0), new(1.02f, 0.82f, 0), new(1.18f, 0.98f, 0)).Paint(Teal),
        Bent(0.075f, 0.06f, new(-0.54f, 0.84f, 0), new(-0.9f, 0.92f, 0), new(-1.1f, 0.66f, 0), new(-0.96f, 0.36f, 0), new(-0.58f, 0.32f, 0))
            .Paint(Coral),
        .. Trimmings.Steam(1.2f, 1.05f, 0),
    ];

    /// <summary>Ribs up the belly where the arms start, so that no small plates are left around the arms.</summary>
    public static IEnumerable<Block> Ribs => Pair(side =>
        Rod(0.13f, new(side * 0.52f, 0.2f, 0), new(side * 0.7f, 0.44f, 0), new(side * 0.66f, 0.78f, 0), new(side * 0.52f, 0.96f, 0))
            .Paint(side > 0 ? Teal : Coral));

    static Block[] Lid =>
    [
        Puck(0.6f, 0.08f).At(0, 1.02f, 0).Paint(White),
        Smooth(new(0.5f, 0), new(0.4f, 0.11f), new(0.22f, 0.2f), new(0, 0.23f)).At(0, 1.09f, 0).Turn(0, 0, 90).Paint(White)
            .Cover(new(1, 6, Butter, Mint) { IsPillared = true }).Tip(Coral, 0.2f).Thin()
            .Disc(Cap, Rose, 0, 0, 0.58f).Showing([.. Polygon.Round(0.38f, 7).Select(dot => Dot(White, dot.X, dot.Y, 0.04f))])
            .Hang(Cap, Butter, 0, 0, Knob).OnTop(),
    ];

    static Hanging Knob => new([Butter],
    [
        Tube(0.1f, 0.12f).Along(Axis.Front).At(0, 0, -0.1f).Paint(Butter),
        Puck(0.2f, 0.1f).Along(Axis.Right).At(-0.05f, 0, 0.17f).Paint(Honey)
            .Each(Flanks, (slice, side) => slice.Print(side, 0, 0, Lemon.At(0, 0, 0.8f))),
    ]);

    static MarkRecipe[] Lemon =>
        [Dot(Honey, 0, 0, 0.24f), Dot(Butter, 0, 0, 0.2f), .. Polygon.Round(0.19f, 8)
            .Select(end => Stroke(White, 0.01f, Vector2.Zero, end))];
}
