using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class PhoneBooth
{
    /// <summary>A phone booth with a receiver on its roof, so that people find it.</summary>
    [Level(182, "phone booth", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Cuboid(1.6f, 0.12f, 1.6f).At(0, -0.125f, 0).Paint(Stone),
        Props.Box(Tomato, 1.14f, 1.8f, 1.14f).Cover(new(2, 1, Tomato), Walls).Lined(Butter, Sky)
            .Each(Walls, (booth, side) => booth.Print(side, 0, 0.1f,
                from x in new[] { -0.2f, 0.2f } from y in new[] { -0.5f, -0.16f, 0.18f, 0.52f } select Bar(Glass, x, y, 0.33f, 0.28f))
                .Hides(side, 0, 0.2f, Pictures.Cub(Cocoa, 0.24f)))
            .Each(Flanks, (booth, side) => booth.Flap(side, Butter, 0, -0.7f, Outlines.Box(0.5f, 0.2f))),
        Props.Box(White, 1.2f, 0.28f, 1.2f).At(0, 1.82f, 0).Thin()
            .Each(Walls, (sign, side) => sign.Print(side, 0, 0, Row(3, 0.24f, Finds.Bell(0.1f)))),
        Upright(0.2f, Outlines.Rounded(1.44f, 1.44f, 0.16f)).Taper(0.6f).At(0, 2.11f, 0).Paint(Tomato),
        .. Telephone.Receiver.Varied([], (Coral, Navy)).Move(0, 1.2f, 0),
    ]);
}
