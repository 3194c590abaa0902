using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Carousel
{
    [Level(20, "carousel", Scale = 1.15f)]
    public static Thing Plain() => new(
    [
        .. Platform,
        Tube(0.24f, 1.1f).At(0, 0.3f, 0).Paint(Butter).PrintAround(3, 0.6f, Pictures.Notes(Plum, 0.13f)),
        .. new[] { Sky, Peach, Lilac, Mint }.SelectMany((coat, i) => Horse(coat, 20 + 90 * i, 0.7f + i % 2 * 0.1f)),
        .. Roof,
    ]);

    public static Block[] Platform =>
    [
        Tube(1.02f, 0.3f).At(0, 0, 0).Paint(Cream).Cover(new(1, 6, Rose) { Inside = [Mint, Lilac] })
            .PrintAround(6, 0.15f, Pictures.Star(Butter, 0.09f)).Hides(Side, 0, 0.15f, Pictures.Notes(Plum, 0.09f)),
    ];

    public static Block[] Roof =>
    [
        Tube(1.04f, 0.28f).At(0, 1.4f, 0).Paint(Cream).Cover(new(1, 6, Butter) { Inside = [Sky, Peach] })
            .PrintAround(24, 0.24f, [Dot(Rose, 0, 0, 0.136f)])
            .Each([20, 140, 260], (rim, side) => rim.Flap(Side, White, 0, 0.14f, Outlines.Egg(0.36f, 0.26f), side)),
        Turned(new(1.04f, 0), new(0.5f, 0.36f), new(0.14f, 0.7f)).At(0, 1.69f, 0).Paint(Rose)
            .Cover(new(1, 8, Rose, White) { IsPillared = true }).Thin(),
        Ball(0.15f).At(0, 2.36f, 0).Paint(Butter), .. Trimmings.Flag(Azure, 0, 2.6f, 0),
    ];

    /// <summary>On its pole. It is drawn in front, and then taken round.</summary>
    static IEnumerable<Block> Horse(Tint coat, float angle, float y)
    {
        const float Out = 0.8f;
        Block[] horse =
        [
            Rod(0.025f, new(0, 0.3f, Out), new(0, 1.4f, Out)).Paint(Honey),
            Rod(0.125f, new(-0.17f, y, Out), new(0.15f, y, Out)).Paint(coat),
            Bent(0.1f, 0.075f, new(0.16f, y + 0.02f, Out), new(0.25f, y + 0.27f, Out)).Paint(coat),
            Bent(0.095f, 0.07f, new(0.26f, y + 0.3f, Out), new(0.41f, y + 0.23f, Out)).Paint(coat),
            Rod(0.02f, new(0.3f, y + 0.32f, Out - 0.08f), new(0.3f, y + 0.32f, Out + 0.08f)).Paint(Ink),
            Rod(0.05f, new(0.23f, y + 0.4f, Out), new(0.12f, y + 0.16f, Out)).Paint(Coral),
            Bent(0.04f, 0.06f, new(-0.28f, y + 0.06f, Out), new(-0.4f, y - 0.1f, Out)).Paint(Coral),
            .. Pair(end => Bent(0.06f, 0.04f, new(end * 0.15f, y - 0.06f, Out), new(end * 0.27f, y - 0.28f, Out)).Paint(coat)),
        ];
        return horse.Swivel(angle);
    }
}
