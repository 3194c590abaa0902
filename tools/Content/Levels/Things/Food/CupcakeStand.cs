using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class CupcakeStand
{
    /// <summary>The large one has the upper plate to itself.</summary>
    [Level(137, "cupcake stand")]
    public static Thing Variant() => new(
    [
        Turned(new(0.7f, 0), new(0.2f, 0.2f), new(0.2f, 0.3f)).At(0, -0.4f, 0).Paint(Teal), Grounds.Dish(Teal, 1.5f),
        Tube(0.1f, 1.2f).At(0, -0.06f, 0).Paint(Butter), Grounds.Dish(Teal, 0.9f).Move(0, 1.24f, 0),
        .. Cupcake.Cup.Concat(Cupcake.Icing).ToArray()
        .Varied(Pictures.Star(Butter, 0.18f), (Lilac, Butter), (Plum, Honey), (Cream, Rose), (Rose, White)).Sized(0.86f).Move(0, 1.2f, 0),
        .. Trimmings.Berry(Plum, 0.15f).Move(0, 2.8f, 0),
        .. new[] { Cocoa, Mint, Lilac }.SelectMany((icing, i) => Small(icing).Move(0, -0.03f, 0.98f).Swivel(88 + 120 * i)),
    ]);

    static Block[] Small(Tint icing) =>
    [
        Props.Tub(Sky, 0.28f, 0.42f, 0.38f, 4).PrintAround(12, 0.21f, [Bar(Azure, 0, 0, 0.025f, 0.44f)]),
        Puck(0.46f, 0.16f).At(0, 0.43f, 0).Paint(icing), Puck(0.33f, 0.15f).At(0, 0.57f, 0).Paint(icing), Dome(0.2f, 0.16f).At(0, 0.7f, 0)
            .Paint(icing),
        Ball(0.09f).At(0, 0.84f, 0).Paint(Tomato),
    ];
}
