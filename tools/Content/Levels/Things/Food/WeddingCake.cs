using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class WeddingCake
{
    /// <summary>A wedding cake with four tiers, and with the couple on top.</summary>
    [Level(205, "wedding cake", Scale = 1.1f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(
    [
        Grounds.Dish(Butter, 1.24f),
        Props.Tub(White, 1.12f, 0.56f, 1.12f, 8).PrintAround(16, 0.5f, [Bow(Lilac, 0, 0, 0.22f, 0.025f)])
            .Each([0, 135, 225], (tier, side) => tier.Hang(Side, Rose, 0, 0.4f, Hangings.Bow, side)),
        .. Ring(12, angle => Ball(0.1f, 0.8f).Around(angle, 1.06f, 0.56f).Paint(Rose)),
        .. Cake.Tiers.Varied(Finds.Bell(0.16f), (Rose, Lilac), (Cream, White), (Cocoa, Butter)).Lined(Rose, Cream).Move(0, 0.57f, 0),
        .. Bride.Move(-0.27f, 1.81f, 0.12f), .. Groom.Move(0.27f, 1.81f, 0.12f),
        .. Pair(side => Rod(0.06f, new(side * 0.06f, 1.82f, -0.26f), new(side * 0.82f, 2.66f, -0.26f), new(side * 0.74f, 3.18f, -0.26f),
            new(side * 0.3f, 3.28f, -0.26f), new(0, 2.98f, -0.26f)).Paint(Tomato)),
    ]);

    static Block[] Bride =>
    [
        Smooth(new(0.3f, 0), new(0.22f, 0.2f), new(0.13f, 0.42f)).Paint(White).Cover(new(1, 3, White)).Thin(),
        Props.Tot(Peach, 0.2f).At(0, 0.38f, 0), .. Hats.Coronet(0.11f).Move(0, 0.74f, 0),
    ];

    static Block[] Groom =>
    [
        Tube(0.2f, 0.42f, 0.18f).Paint(Navy).Cover(new(1, 3, Navy)).Thin(),
        Props.Tot(Toffee, 0.2f).At(0, 0.38f, 0),
        Puck(0.23f, 0.04f).At(0, 0.73f, 0).Paint(Navy), Tube(0.14f, 0.22f).At(0, 0.76f, 0).Paint(Navy),
    ];
}
