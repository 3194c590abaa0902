using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class TulipMill
{
    /// <summary>A windmill with two beds of blooming tulips beside it.</summary>
    [Level(210, "tulip mill", Scale = 1.2f, Shells = 3, Colors = 9)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Leaf, 1.5f).Squash(1.3f, 1, 0.8f),
        Props.Tub(Toffee, 0.7f, 0.5f, 0.68f, 6).PrintAround(6, 0.25f, Pictures.Bricks(Sand)),
        Puck(0.82f, 0.07f).At(0, 0.51f, 0).Paint(White),
        .. Windmill.Tower.Concat(Windmill.Hood).Concat(Windmill.Sails).ToArray()
            .Varied(Pictures.Flower(Rose, Butter, 0.2f), (Cream, Teal), (Azure, Tomato), (Sand, Mint)).Lined(Cream, Butter)
            .Move(0, 0.59f, 0),
        .. Tulip(Tomato, 0.7f).Move(1.36f, 0, 0.1f), .. Tulip(Butter, 0.5f).Move(-1.36f, 0, 0.3f),
        .. Tulip(Rose, 0.16f).Move(0.94f, 0, 0.84f), .. Tulip(Lilac, 0.16f).Move(-0.7f, 0, 0.96f),
    ]);

    static Block[] Tulip(Tint tint, float height) =>
    [
        Tube(0.04f, height).Paint(Pine),
        .. Pair(side => Trimmings.Blade(Pine, 0.9f * height + 0.1f, 0.16f).Turn(0, side * 34)),
        Smooth(new(0.1f, 0), new(0.22f, 0.14f), new(0.21f, 0.38f)).At(0, height, 0).Paint(tint).Cover(new(1, 3, tint)).Thin(),
        .. Ring(5, angle => Tube(0.11f, 0.17f, 0.01f).Around(angle, 0.15f, height + 0.385f).Paint(tint)),
    ];
}
