using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class BusStop
{
    /// <summary>A bus waiting at its shelter.</summary>
    [Level(294, "bus stop", Scale = 1.1f, Colors = 7)]
    public static Thing Variant() => new(
    [
        Cuboid(2.9f, 0.1f, 2.04f).At(0.04f, -0.105f, -0.06f).Paint(Slate)
            .Print(Top, 0, -0.86f, Row(5, 0.56f, Bar(White, 0, 0, 0.3f, 0.05f))),
        .. Coach.Move(0.2f, 0, 0.3f),
        .. Shelter.Sized(1.2f).Move(-0.66f, 0, -0.8f),
        Rod(0.05f, new(1.1f, 0, -0.7f), new(1.1f, 2, -0.7f)).Paint(Stone),
        Puck(0.5f, 0.1f).Along(Axis.Front).At(1.1f, 2.4f, -0.72f).Paint(Pine).Print(Cap, 0, 0, Sign).Pile(Foot, 0, 0, 0.4f, Butter, Pine),
    ]);

    static Block[] Coach =>
    [
        .. Bus.Body.Varied(Row(3, 0.5f, Finds.Bell(0.18f)), (Butter, Azure), (Honey, White), (Coal, White), (Sky, Butter)),
        .. Bus.Chassis,
    ];

    static MarkRecipe[] Sign =>
    [
        Dot(Butter, 0, 0, 0.42f), Patch(Pine, 0, 0.03f, 0.6f, 0.34f), .. Row(3, 0.17f, Bar(White, 0, 0.08f, 0.12f, 0.12f)),
        .. Mirrored(Dot(Ink, 0.17f, -0.15f, 0.07f)),
    ];

    static Block[] Shelter =>
    [
        .. Pair(side => Rod(0.04f, new(side * 0.62f, 0, -0.2f), new(side * 0.62f, 1.74f, -0.2f)).Paint(Cocoa)),
        Props.Board(Glass, 1.16f, 1.1f).Cover(new(2, 2, Glass), Back).At(0, 0.5f, -0.2f).Print(Front, 0, 0.2f, Pictures.Gleam(0.24f)),
        Cuboid(1.1f, 0.08f, 0.34f).At(0, 0.36f, -0.04f).Paint(Toffee),
        Props.Box(Tomato, 1.5f, 0.36f, 0.6f, 2).At(0, 1.74f, 0)
            .Each(Flanks, (roof, side) => roof.Print(side, 0, -0.16f, Row(7, 0.2f, Dot(White, 0, 0, 0.1f)))),
    ];
}
