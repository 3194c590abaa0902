using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class DivingBell
{
    /// <summary>A diving bell, hanging on its chain over a chest on the sea bed.</summary>
    [Level(231, "diving bell", Scale = 1.15f)]
    public static Thing Variant() => new(
    [
        .. Submarine.Seabed.Dyed((Sand, Rose)).Sized(1.5f),
        .. Ring(3, angle => Rod(0.07f, new(0, 0.7f, 0.7f), new(0, 0.04f, 0.9f)).Paint(Slate).Swivel(angle + 70)),
        Props.Tub(Navy, 1.02f, 0.32f, 0.96f, 7).At(0, 0.68f, 0).PrintAround(7, 0.16f, [Bar(Butter, 0, 0, 0.1f, 0.32f)]),
        Smooth(new(0.9f, 0), new(0.84f, 0.6f), new(0.7f, 1.1f), new(0.32f, 1.42f)).At(0, 1.01f, 0).Paint(Honey)
            .Cover(new(2, 4, Honey) { Heights = [2, 1] }).Lined(Sky, Cream)
            .Face(Side, 0, 0.54f, [.. Pictures.Porthole(Navy, 0.38f)[..2], .. Pictures.Cub(Toffee, 0.23f)])
            .Each([90, 180, 270], (bell, side) => bell.Flap(Side, Navy, 0, 0.54f, Outlines.Egg(0.46f, 0.46f), side)
                .Showing([Dot(Glass, 0, 0, 0.17f)]))
            .Hides(Side, 0, 0.54f, Pictures.Minnow(Coral, 0.26f), 180),
        Trimmings.Crown(Navy, 0.34f).At(0, 2.435f, 0),
        .. Enumerable.Range(0, 3).Select(i => Hoop(0.14f, 0.045f).Turn(90, 0, 90 * i).At(0, 2.66f + 0.22f * i, 0).Paint(Stone)),
    ]);
}
