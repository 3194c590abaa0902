using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class FlowerCan
{
    /// <summary>A watering can that has become a vase.</summary>
    [Level(167, "can of flowers", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Stone, 0.95f),
        .. WateringCan.Can[..^1].Varied(Finds.Buzzer(0.26f), (Sky, Butter), (Azure, Honey), (Butter, Coral), (Leaf, Teal))
        .Lined(Mint, Rose),
        .. new[] { Tomato, Lilac, Rose }.SelectMany((tint, i) => Tulip(tint, i == 1 ? 0.9f : 0.6f).Lean(30 - 30 * i)
            .Move(0.56f * (i - 1), 1.2f, i == 1 ? -0.6f : 0)),
        .. Belongings.Daisy(White, new(0, 1.16f, 0.6f), new(0, 0.5f, 0.16f)),
    ]);

    static Block[] Tulip(Tint tint, float height) =>
    [
        Rod(0.035f, new(0, 0, 0), new(0, height, 0)).Paint(Pine), Trimmings.Blade(Leaf, 0.5f, 0.2f).At(0, 0.14f, 0).Turn(0, 30),
        Smooth(new(0.14f, 0), new(0.29f, 0.18f), new(0.26f, 0.44f)).At(0, height, 0).Paint(tint).Cover(new(1, 4, tint)).Thin(),
        .. Ring(4, angle => Tube(0.16f, 0.2f, 0.02f).Around(angle, 0.15f, height + 0.45f).Paint(tint)),
    ];
}
