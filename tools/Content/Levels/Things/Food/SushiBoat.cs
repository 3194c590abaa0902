using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class SushiBoat
{
    /// <summary>Sushi, served in a boat under sail.</summary>
    [Level(162, "sushi boat", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Slab(1.1f, new(-1.3f, 0), new(1.2f, 0), new(1.9f, 0.6f), new(-1.6f, 0.6f)).At(0, -0.61f, 0).Paint(Sand)
            .Cover(new(1, 3, Toffee), Flanks).Cover(new(1, 1, Toffee), 1, 3).Lined(Tomato, Cream)
            .Each(Flanks, (boat, side) => boat.Print(side, 0, 0.2f, Pictures.Scales(Cream, 9, 0.14f))
                .Hides(side, 0, 0.3f, Row(3, 0.5f, Pictures.Minnow(Coral, 0.18f)))),
        .. Sushi.Nigiri.Varied(Pictures.Heart(Tomato, 0.16f), (Coral, Honey)).Move(0.86f, 0, -0.4f),
        Sushi.Roll(Salmon).Thin().At(-0.86f, 0.5f, -0.24f), Cuboid(0.5f, 0.1f, 0.5f).At(-0.86f, -0.01f, 0.06f).Paint(Pine),
        Rod(0.04f, new(-0.1f, 0, -0.42f), new(-0.1f, 2.3f, -0.42f)).Paint(Navy),
        Tails.Fin(White, new(-0.7f, 0), new(0.7f, 0), new(0.56f, 1), new(-0.56f, 1)).At(-0.1f, 1.16f, -0.32f)
            .Print(Front, 0, 0.5f, Pictures.Minnow(Tomato, 0.4f)),
        Bent(0.1f, 0.05f, new(1.84f, 0, 0), new(2.06f, 0.3f, 0), new(1.98f, 0.56f, 0)).Paint(Tomato),
    ]);
}
