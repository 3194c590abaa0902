using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class WheelAndBooth
{
    /// <summary>Round gondolas, and a booth where the tickets are sold.</summary>
    [Level(160, "fairground", Scale = 1.25f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(
    [
        Cuboid(4, 0.14f, 1.5f).At(0.66f, 0.31f, 0).Paint(Lilac),
        .. BigWheel.Wheel.Varied([], (Coral, Plum), (Azure, Butter), (Butter, White)),
        .. Polygon.Round(BigWheel.Reach, 4, turn: MathF.PI / 4).Zip([Tomato, Teal, Honey, Azure])
            .SelectMany(each => Gondola(each.Second).Move(each.First.X, BigWheel.Hub + each.First.Y, 0)),
        Props.Box(Cream, 0.96f, 1, 0.86f).At(2.06f, 0.46f, 0.1f).Cover(new(2, 1, Tomato, Cream), Walls).Lined(Butter, Mint)
            .Print(Front, 0, 0.22f, [Patch(Navy, 0, 0, 0.56f, 0.36f), .. Pictures.Cub(Toffee, 0.15f)])
            .Each([Front, Right, Back], (booth, side) => booth.Flap(side, Butter, 0, -0.24f, Outlines.Box(0.44f, 0.22f)))
            .Hides(Front, 0, 0, Finds.Coin(0.2f)),
        Tube(0.76f, 0.56f, 0.08f).At(2.06f, 1.48f, 0.1f).Paint(Tomato).Cover(new(1, 6, Tomato, White) { IsPillared = true }).Thin(),
        .. Trimmings.Flag(Butter, 2.06f, 2.02f, 0.1f),
    ]);

    /// <summary>It hangs from the height 0.</summary>
    static Block[] Gondola(Tint tint) =>
    [
        Rod(0.035f, new(0, 0, -0.34f), new(0, 0, 0.2f)).Paint(Slate), Dome(0.42f, 0.2f).At(0, -0.14f, 0.2f).Paint(White),
        Rod(0.03f, new(0, -0.12f, 0.2f), new(0, -0.4f, 0.2f)).Paint(Slate),
        Props.Tub(tint, 0.3f, 0.36f, 0.38f, 4).At(0, -0.76f, 0.2f),
    ];
}
