using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Narwhal
{
    /// <summary>A narwhal coming up beside an iceberg, where a seal keeps watch.</summary>
    [Level(141, "narwhal", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        Grounds.Sea(1.8f).Dye((Sky, Azure)).Move(0, 0, -0.6f),
        .. Whale.Body.Varied(Pictures.Star(Coral, 0.26f), (Azure, Lilac), (Navy, Plum), (Rose, Mint)).Move(-0.2f, 0, 0),
        Puck(0.26f, 0.1f).At(-0.2f, 1.24f, 0).Paint(Lilac),
        .. Tusk.Lean(20).Move(-0.2f, 1.28f, 0),
        Berg(0.7f, 1.5f).At(0.66f, 0, -1.4f), Props.Tot(Stone, 0.28f, 28).At(0.66f, 1.48f, -1.4f),
        Ball(0.24f, 0.6f).At(1.2f, -0.06f, 0.2f).Paint(White),
    ]);

    static Block[] Tusk =>
    [
        Tube(0.19f, 1.3f, 0.02f).Paint(Cream),
        .. Enumerable.Range(0, 4).Select(i => Hoop(0.16f - 0.034f * i, 0.03f).Turn(0, 14).At(0, 0.2f + 0.26f * i, 0).Paint(Honey)),
    ];

    static Block Berg(float radius, float height) =>
        Upright(height, Polygon.Round(1.2f * radius, 5)).Taper(0.5f).Paint(White).Cover(new(1, 1, Sky), 0, 1, 2, 3, 4).Lined(Mint)
            .Each([0, 1, 2, 3, 4], (berg, side) => berg.Print(side, 0, 0.66f, Pictures.Drips(White).At(0, 0, 2)));
}
