using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class FlyingTown
{
    /// <summary>An airship carries a street of houses on a rock.</summary>
    [Level(300, "flying town", Scale = 1.25f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(
    [
        Airship.Envelope.At(-1.1f, 2.46f, 0).Paint(Honey).Cover(new(2, 4, Honey, Butter)).Tip(Honey, 0.4f).Lined(Sky, Rose)
            .Each([-90, 90], (hull, side) => hull.Flap(Side, Navy, 0, 1.5f, Outlines.Egg(0.4f, 0.38f), side)
                .Hides(Side, 0, 1.2f, Pictures.Sun(0.3f), side)),
        .. Pair(side => Tails.Fin(Navy, new(-0.3f, 0.1f), new(0.1f, 0.3f), new(-0.06f, 0.8f), new(-0.44f, 0.8f))
            .At(-1.14f, 2.46f, 0).Turn(90 + 90 * side, 0)),
        Ball(0.2f).At(-1.26f, 2.26f, 0).Paint(White),
        .. Four((x, z) => Rod(0.025f, new(x * 1.16f, 0.04f, z * 0.44f), new(x * 0.62f, 2.06f, z * 0.44f)).Paint(Cocoa)),
        Puck(1, 0.12f).Squash(1.45f, 1, 0.86f).At(0, -0.12f, 0).Paint(Leaf),
        Upright(0.56f, Outlines.Box(0.8f, 0.44f)).Taper(2.6f).At(0, -0.69f, 0).Paint(Toffee).Cover(new(1, 1, Toffee), 0, 2).Thin(),
        .. House(Butter, Azure, 0.6f).Move(-0.72f, 0, 0), .. House(Sky, Coral, 0.96f).Move(0, 0, 0.06f),
        .. House(Rose, Teal, 0.66f).Move(0.72f, 0, 0),
    ]);

    static Block[] House(Tint wall, Tint tiles, float height) =>
    [
        Cuboid(0.68f, height, 0.62f).At(0, 0.01f, 0).Paint(wall).Cover(new(1, 1, wall), Flanks).Lined(Cream, Mint)
            .Each(Flanks, (house, side) => house.Window(side, 0, 0, Navy)),
        Pulled(0.8f, new(-0.35f, 0), new(0.35f, 0), new(0, 0.44f)).At(0, height + 0.02f, 0).Paint(tiles),
    ];
}
