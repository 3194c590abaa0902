using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class WheelAndBooth
{
    const float Roof = 0.86f, Hub = 2.34f, Size = 0.78f;

    /// <summary>A fairground: round gondolas turn above the gate, where tickets are sold between two striped tents.</summary>
    [Level(160, "fairground", Scale = 1.2f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(
    [
        Cuboid(1.5f, Roof, 1).At(0, 0, 0).Paint(Butter).Lid(Butter, 1, 3, Flanks).Lined(Cream, Mint)
            .Print(Front, 0, 0.12f, [Patch(Navy, 0, 0, 0.62f, 0.4f), .. Pictures.Cub(Toffee, 0.17f).At(0, -0.03f)])
            .Flap(Front, White, 0, -0.26f, Outlines.Box(0.56f, 0.24f))
            .Flap(Back, Teal, 0, -0.08f, Outlines.Door(0.5f, 0.66f))
            .Each(Flanks, (gate, side) => gate.Hides(side, 0, 0, Row(3, 0.4f, Finds.Coin(0.15f)))),
        .. Bodies.Both(side => Tent.Move(side * 1.04f, 0, 0)),
        .. BigWheel.Wheel.Varied([], (Coral, Plum), (Azure, Plum), (Lilac, Glass), (Plum, Azure))
            .Move(0, -BigWheel.Hub, 0).Sized(Size).Move(0, Hub, 0),
        .. BigWheel.Seats.Zip([Azure, Teal, Honey, Mint, Rose])
            .SelectMany(each => Gondola(each.Second).Move(Size * each.First.X, Hub + Size * each.First.Y, 0)),
    ]);

    static Block[] Tent =>
    [
        Tube(0.46f, 0.78f).Paint(Tomato).Cover(new(1, 6, Tomato, White) { IsPillared = true }).Lined(Butter, Mint),
        Tube(0.6f, 0.62f, 0.03f).At(0, 0.79f, 0).Paint(Tomato).Cover(new(1, 6, White, Tomato) { IsPillared = true }).Thin(),
        Ball(0.08f).At(0, 1.36f, 0).Paint(Butter),
    ];

    static Block[] Gondola(Tint tint) =>
    [
        Dome(0.36f, 0.18f).At(0, 0.22f, 0).Paint(White), Rod(0.03f, new(0, -0.1f, 0), new(0, 0.26f, 0)).Paint(Slate),
        Tube(0.26f, 0.36f, 0.34f).At(0, -0.4f, 0).Paint(tint).Flaps(White, 0.18f, Outlines.Egg(0.34f, 0.28f), 0, 180),
        .. BigWheel.Rider(Toffee).Sized(0.84f).Move(-0.08f, -0.06f, 0.15f),
    ];
}
