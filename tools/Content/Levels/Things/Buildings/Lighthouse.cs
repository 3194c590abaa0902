using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Lighthouse
{
    [Level(7, "lighthouse")]
    public static Thing Plain() => new(
    [
        Grounds.Sea(1.08f),
        Puck(0.76f, 0.2f).At(0, 0, 0).Paint(Stone),
        .. new[] { 55, 80, 200, 290, 315 }.Select((angle, i) => Ball(0.2f - i % 2 * 0.06f, 0.7f).Around(angle, 0.8f, -0.05f).Paint(Slate)),
        .. Tower,
    ]);

    public static Block[] Tower =>
    [
        Tube(0.58f, 1.26f, 0.4f).At(0, 0.2f, 0).Paint(White).Cover(new(3, 3, Tomato, White) { Inside = [Sky] })
            .Plate(Side, Navy, 0, 0.24f, Outlines.Door(0.3f, 0.4f)).Print(Side, 0, 1.06f, Pictures.Porthole(White, 0.12f))
            .Each([20, 180], (tower, side) => tower.Flap(Side, Sky, 0, 0.66f, Outlines.Box(0.32f, 0.24f), side)
                .Showing(Pictures.Bars(White, 0.16f)))
            .Hides(Side, 0, 0.6f, Enumerable.Range(-3, 7).Select(step => Bar(Cocoa, 0.07f * step, 0.12f * step, 0.2f, 0.05f))),
        .. Lantern,
    ];

    /// <summary>The room with the light, on top of the tower.</summary>
    public static Block[] Lantern =>
    [
        Puck(0.62f, 0.09f).At(0, 1.465f, 0).Paint(Navy),
        Tube(0.36f, 0.52f).At(0, 1.555f, 0).Paint(Honey).Cover(new(1, 3, Butter)).Face(Side, 0, 0.3f, Faces.Happy(0.12f, 0.06f, Coral))
            .Thin(),
        Hats.Spire(Tomato, 0.54f, 0.44f).At(0, 2.085f, 0),
    ];
}
