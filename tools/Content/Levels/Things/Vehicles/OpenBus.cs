using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class OpenBus
{
    /// <summary>A bus with no roof on its upper deck, where everybody looks around.</summary>
    [Level(189, "open-top bus", Scale = 1.15f)]
    public static Thing Variant() => new(
    [
        .. Bus.Body.Varied(Row(3, 0.5f, Pictures.Star(Butter, 0.2f)), (Butter, Tomato), (Honey, Coral), (Coal, Cream), (Tomato, Butter)),
        .. Bus.Chassis,
        Props.Box(Cream, 1.86f, 0.46f, 1, 2).At(-0.28f, 1.42f, 0).Lined(Butter, Mint)
            .Each(Flanks, (deck, side) => deck.Print(side, 0, 0, Row(5, 0.34f, Pictures.Heart(Tomato, 0.1f)))),
        .. new[] { Peach, Toffee, Rose }.SelectMany((tint, i) => new[] { Props.Tot(tint, 0.22f, 30)
            .At(0.3f - 0.52f * i, 1.86f, 0.16f), Dome(0.2f, 0.14f).At(0.3f - 0.52f * i, 2.22f, 0.16f).Paint(i == 1 ? Azure : Butter) }),
        Cuboid(0.06f, 0.4f, 0.96f).At(0.62f, 1.88f, 0).Paint(Glass),
        Rod(0.03f, new(-1.06f, 1.88f, -0.3f), new(-1.06f, 2.7f, -0.3f)).Paint(Slate),
        Tube(0.6f, 0.28f, 0.06f).At(-1.06f, 2.7f, -0.3f).Paint(Azure).Cover(new(1, 4, Azure, White) { IsPillared = true }).Thin(),
    ]);
}
