using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class WeddingCake
{
    /// <summary>Four tiers, with the couple on top.</summary>
    [Level(205, "wedding cake", Scale = 1.1f, Shells = 3, Colors = 7)]
    public static Thing Variant() => new(
    [
        Grounds.Dish(Butter, 1.36f),
        Props.Tub(White, 1.12f, 0.56f, 1.12f, 8).PrintAround(16, 0.5f, [Bow(Lilac, 0, 0, 0.22f, 0.025f)])
            .Each([0, 135, 225], (tier, side) => tier.Hang(Side, Rose, 0, 0.4f, Hangings.Bow, side)),
        .. Ring(12, angle => Ball(0.1f, 0.8f).Around(angle, 1.06f, 0.56f).Paint(Rose)),
        .. Cake.Tiers.Varied(Finds.Bell(0.16f), (Rose, Lilac), (Cream, White), (Cocoa, Butter)).Lined(Rose, Cream).Move(0, 0.57f, 0),
        Tube(0.2f, 0.36f, 0.06f).At(-0.2f, 1.81f, 0.1f).Paint(White), Props.Tot(Peach, 0.16f).At(-0.2f, 2.12f, 0.1f),
        .. Hats.Coronet(0.09f).Move(-0.2f, 2.41f, 0.1f),
        Tube(0.13f, 0.36f, 0.1f).At(0.2f, 1.81f, 0.1f).Paint(Navy), Props.Tot(Toffee, 0.16f).At(0.2f, 2.14f, 0.1f),
        Puck(0.17f, 0.03f).At(0.2f, 2.42f, 0.1f).Paint(Navy), Tube(0.1f, 0.17f).At(0.2f, 2.43f, 0.1f).Paint(Navy),
        .. Pair(side => Rod(0.05f, new(side * 0.06f, 1.82f, -0.26f), new(side * 0.64f, 2.5f, -0.26f), new(side * 0.56f, 2.94f, -0.26f),
            new(side * 0.22f, 3, -0.26f), new(0, 2.76f, -0.26f)).Paint(Tomato)),
    ]);
}
