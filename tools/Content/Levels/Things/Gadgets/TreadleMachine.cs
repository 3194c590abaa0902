using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class TreadleMachine
{
    /// <summary>A sewing machine on an iron table, with a flywheel, and with drawers on each side.</summary>
    [Level(192, "treadle", Scale = 1.06f)]
    public static Thing Variant() => new(
    [
        .. SewingMachine.Machine[1..].Varied(Row(3, 0.42f, Pictures.Heart(Tomato, 0.13f)), (Teal, Navy), (Rose, Mint)),
        Cuboid(2.5f, 0.1f, 1.04f).At(0, 0.26f, 0).Paint(Toffee),
        .. Pair(Drawers),
        .. Four((x, z) => Rod(0.07f, new(x * 0.9f, -0.57f, z * 0.3f), new(x * 0.8f, -0.84f, z * 0.16f), new(x * 0.98f, -1.26f, z * 0.46f))
            .Paint(Coal)),
        Rod(0.05f, new(-0.92f, -1.12f, 0.42f), new(0.92f, -1.12f, 0.42f)).Paint(Coal),
        Cuboid(0.96f, 0.12f, 0.56f).At(0, -1.18f, 0.42f).Turn(16, 0).Paint(Coal).Cover(new(1, 1, Slate), Top, Bottom).Thin()
            .Print(Top, 0, 0, Row(4, 0.2f, Bar(Coal, 0, 0, 0.05f, 0.34f))),
        .. Flywheel.Move(0, -0.48f, -0.02f),
    ]);

    static Block Drawers(int side) => Cuboid(0.58f, 0.76f, 0.9f).At(side * 0.94f, -0.51f, 0).Paint(Toffee)
        .Cover(new(1, 1, Sand), Front, Back, 2 - side).Lined(Rose, Cream)
        .Print(Front, 0, 0, [Bar(Toffee, 0, 0, 0.6f, 0.03f)])
        .Each([-0.19f, 0.19f], (chest, y) => chest.Flap(Front, Butter, 0, y, Outlines.Egg(0.38f, 0.19f)));

    static Block[] Flywheel =>
    [
        .. Pair(side => Rod(0.02f, new(side * 0.34f, 0, 0), new(side * 0.2f, 0.78f, 0)).Paint(Coal)),
        Puck(0.46f, 0.16f).Along(Axis.Front).At(0, 0, -0.08f).Paint(Honey)
            .Each([Cap, Foot], (wheel, side) => wheel.Disc(side, Butter, 0, 0, 0.38f)
                .Showing([.. Polygon.Round(0.36f, 6).Select(end => Stroke(Honey, 0.05f, default, end))])),
    ];
}
