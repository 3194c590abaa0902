using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Pictures;
using static Velkora.Game.Board.Solid;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Toys
{
    public static Thing Robot() => new(
        Cuboid(0.82f, 0.74f, 0.56f).At(0, 0.49f, 0).Paint(Slate).Cover(new(2, 2, Azure, Sky), Back).Cover(new(1, 1, Azure), Left, Right)
            .Cover(new(2, 2, Azure, Sky) { Shells = 2, Inside = [Butter, Coral] }, Front)
            .Panel(Front, Butter, -0.22f, -0.14f, 0.22f, 0.16f, shell: 2)
            .Hides(Front, 0, 0, Heart(Coral, 0.24f)),
        Cuboid(0.98f, 0.7f, 0.6f).At(0, 1.27f, 0).Paint(Slate).Cover(new(1, 1, White), Front, Back).Cover(new(1, 2, White), Top)
            .Print(Front, 0, 0,
            [
                Stroke(Navy, 0.2f, 0, new(-0.16f, 0), new(0.16f, 0)),
                Oval(Mint, -0.16f, 0.03f, 0.055f, 0.08f, 1), Oval(Mint, 0.16f, 0.03f, 0.055f, 0.08f, 1),
                Bow(Mint, 0, -0.04f, 0.08f, 0.016f),
            ]),
        Tube(0.03f, 0.2f).At(0, 1.96f, 0).Paint(Slate), Ball(0.12f).At(0, 2.1f, 0).Paint(Coral).Hat(Coral, 0.19f),
        Ear(-1), Ear(1), Arm(-1), Arm(1), Leg(-1), Leg(1));

    static Block Ear(int side) => Tube(0.17f, 0.1f).Along(Axis.Right).At(side < 0 ? -0.59f : 0.49f, 1.62f, 0).Paint(Coral)
        .Cover(new(1, 1, Coral), side < 0 ? Base : Cap);

    static Block Arm(int side) => Cuboid(0.22f, 0.62f, 0.28f).At(side * 0.62f, 0.53f, 0).Turn(0, side * 9).Paint(Slate)
        .Cover(new(1, 1, Stone), Front, Back, Top, side < 0 ? Left : Right);

    static Block Leg(int side) => Cuboid(0.3f, 0.46f, 0.4f).At(side * 0.21f, 0.02f, 0).Paint(Coal)
        .Cover(new(1, 1, Slate), Front, Back, side < 0 ? Left : Right);

    public static Thing Cake() => new(
        Turned(new(0.9f, 0), new(1.02f, 0.04f), new(0.98f, 0.07f)).At(0, -0.08f, 0).Paint(White),
        Tier(0.84f, 0.5f, 0.46f).At(0, 0, 0).Cover(new(1, 8, Rose, Cream), 0).Cover(new(1, 8, Cream), 1)
            .Panel(0, Cocoa, -0.16f, 0.11f, 0.16f, 0.39f, angle: 23).Panel(0, Cocoa, -0.16f, 0.11f, 0.16f, 0.39f, angle: 113)
            .Panel(0, Cocoa, -0.16f, 0.11f, 0.16f, 0.39f, angle: 203).Panel(0, Cocoa, -0.16f, 0.11f, 0.16f, 0.39f, angle: 293),
        Tube(0.4f, 0.42f).At(0, 0.5f, 0).Cover(new(1, 5, Mint, Cream) { Shells = 2, Inside = [Cocoa] }, 0),
        Turned(new(0.56f, 0), new(0.6f, 0.04f), new(0.58f, 0.08f), new(0.1f, 0.08f)).At(0, 0.94f, 0).Paint(White)
            .Cover(new(1, 5, Cream), 2),
        Tube(0.06f, 0.3f).At(0, 1.02f, 0).Paint(Azure),
        Turned(new(0, 0), new(0.12f, 0.1f), new(0.11f, 0.2f), new(0, 0.46f)).At(0, 1.3f, 0).Paint(Coral).Hat(Butter, 0.3f));

    /// <summary>Its top is a ring around the next one.</summary>
    static Block Tier(float radius, float height, float within) => Turned(new(radius, 0), new(radius, height), new(within, height));
}
