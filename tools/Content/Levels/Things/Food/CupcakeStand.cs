using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class CupcakeStand
{
    /// <summary>A cupcake stand, where the large one has the upper plate to itself.</summary>
    [Level(137, "cupcake stand", Colors = 7)]
    public static Thing Variant() => new(
    [
        Revolved(new(0.7f, 0), new(0.2f, 0.2f), new(0.2f, 0.3f)).At(0, -0.4f, 0).Paint(Teal), Grounds.Dish(Teal, 1.44f),
        Tube(0.12f, 1.2f).At(0, -0.06f, 0).Paint(Butter), Grounds.Dish(Teal, 0.82f).Move(0, 1.24f, 0),
        .. Cupcake.Cup.Concat(Cupcake.Icing).ToArray()
        .Varied(Pictures.Star(Butter, 0.18f), (Lilac, Butter), (Plum, Honey), (Cream, Rose), (Rose, White)).Sized(0.86f).Move(0, 1.2f, 0),
        .. Trimmings.Berry(Plum, 0.15f).Move(0, 2.8f, 0),
        .. new[] { Cocoa, Mint, Lilac }.SelectMany((icing, i) => Small(icing).Move(0, -0.03f, 0.94f).Swivel(88 + 120 * i)),
    ]);

    static Block[] Small(Tint icing) =>
    [
        Tube(0.32f, 0.42f, 0.42f).At(0, 0, 0).Paint(Sky).PrintAround(12, 0.21f, [Bar(Azure, 0, 0, 0.04f, 0.4f)]),
        Smooth(new(0.42f, 0), new(0.52f, 0.12f), new(0.46f, 0.28f), new(0.3f, 0.36f)).At(0, 0.42f, 0).Paint(icing)
            .Cover(new(1, 3, icing)).Lined(White).Shallow().PrintAround(6, 0.26f, Pictures.Strewn(5, 0.14f, White, Butter, Tomato)),
        Puck(0.34f, 0.18f).At(0, 0.76f, 0).Paint(icing),
        Dome(0.2f, 0.17f).At(0, 0.92f, 0).Paint(icing), Ball(0.1f).At(0, 1.05f, 0).Paint(Tomato),
    ];
}
