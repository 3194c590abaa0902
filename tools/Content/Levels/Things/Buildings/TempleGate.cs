using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class TempleGate
{
    /// <summary>A temple gate: two pillars that carry a room of the pagoda, with a lantern hanging between them.</summary>
    [Level(155, "temple gate", Scale = 1.25f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(
    [
        Cuboid(3, 0.12f, 1.3f).At(0, -0.125f, 0).Paint(Stone),
        .. Pair(side => Props.Tub(Tomato, 0.36f, 1.4f, 0.36f, 4).At(side * 1, 0, 0).PrintAround(4, 0.1f, [Bar(Coal, 0, 0, 0.6f, 0.2f)])),
        Props.Box(Butter, 2.6f, 0.36f, 0.86f, 3).At(0, 1.41f, 0)
            .Each(Flanks, (beam, side) => beam.Print(side, 0, 0, Row(6, 0.4f, Finds.Spiral(Tomato, 0.12f, 0.014f)))),
        Upright(0.26f, Outlines.Box(3.3f, 1.5f)).Taper(0.7f).At(0, 1.78f, 0).Paint(Navy).Cover(new(1, 3, Navy), 0, 2).Thin(),
        .. Four((x, z) => Trimmings.Blade(Butter, 0.34f, 0.14f, 1).At(x * 1.6f, 1.78f, z * 0.72f).Turn(0, -x * 40)),
        .. Pagoda.Storey(1).Varied(Finds.Coin(0.14f), (Pine, Navy), (Teal, Azure), (Tomato, White), (Cream, Tomato)).Move(0, 2.05f, 0),
        Ball(0.16f).At(0, 2.88f, 0).Paint(Butter),
        Rod(0.025f, new(0, 1.42f, 0), new(0, 1.14f, 0)).Paint(Coal), Ball(0.24f, 1.1f).At(0, 0.66f, 0).Paint(Honey)
            .PrintAround(8, 0.26f, [Bar(Coral, 0, 0, 0.016f, 0.5f)]),
        Tube(0.05f, 0.2f).At(0, 0.48f, 0).Paint(Tomato),
    ]);
}
