using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class WaterTower
{
    /// <summary>A water tower on stilts, beside the barn.</summary>
    [Level(285, "water tower", Scale = 1.15f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Sand, 1.2f).Squash(1.45f, 1, 0.9f),
        .. Shed.Varied(Pictures.Chick(Butter, 0.22f), (Coral, Pine), (Tomato, Leaf)).Sized(0.85f).Move(-0.56f, 0, 0),
        .. Tower.Move(0.9f, 0, 0),
    ]);

    /// <summary>The barn, but with few, large plates, which are harder to free.</summary>
    static Block[] Shed => [Barn.House[0].Cover(new(1, 1, Coral), Front, Back, Left).Lined(Butter, Cream), Barn.House[1]];

    static Block[] Tower =>
    [
        .. Four((x, z) => Rod(0.055f, new(x * 0.5f, 0.02f, z * 0.5f), new(x * 0.38f, 1.56f, z * 0.38f)).Paint(Cocoa)),
        .. Bodies.Both(way => Ring(4, angle => Rod(0.03f, new(way * 0.48f, 0.3f, 0.48f), new(-way * 0.4f, 1.3f, 0.4f)).Paint(Toffee)
            .Swivel(angle))),
        Puck(0.8f, 0.1f).At(0, 1.54f, 0).Paint(Cocoa),
        Tube(0.66f, 0.94f).At(0, 1.65f, 0).Paint(Sky).Cover(new(1, 4, Sky)).Lined(Azure, White)
            .Print(Side, 0, 0.48f, Pictures.Drop(Navy, 0.28f), 10).Flaps(White, 0.48f, Outlines.Egg(0.36f, 0.3f), 90, 270)
            .Hides(Side, 0, 0.46f, Pictures.Minnow(Coral, 0.26f)),
        Hats.Spire(Tomato, 0.82f, 0.6f).At(0, 2.6f, 0),
    ];
}
