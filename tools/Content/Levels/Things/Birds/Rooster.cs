using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Rooster
{
    /// <summary>A rooster crowing on a fence, with all his feathers up.</summary>
    [Level(171, "rooster", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Leaf, 0.8f).Squash(1.8f, 1, 0.8f).Move(0, -0.9f, 0),
        .. new[] { -1, -0.34f, 0.34f, 1 }.Select(x => Tails.Fin(White, new(-0.17f, 0), new(0.17f, 0), new(0.17f, 0.8f), new(-0.17f, 0.8f))
            .At(x, -0.9f, 0)),
        Cuboid(2.6f, 0.12f, 0.3f).At(0, -0.09f, 0).Paint(Sand),
        .. Pair(side => Rod(0.055f, new(side * 0.2f, 0.04f, 0.1f), new(side * 0.2f, 0.42f, 0)).Paint(Honey)),
        .. Hen.Bird[..1].Varied(Pictures.Sun(0.22f), (Cream, Honey), (Sand, Tomato)).Lined(Butter, Cream).Sized(1.1f),
        Bodies.Head(White, Peach, 1.08f, Hen.Face.At(0, 0.03f, 0.88f)).Shallow().At(0, 1.29f, -0.06f),
        Tube(0.5f, 0.08f).At(0, 1.21f, -0.06f).Paint(Tomato),
        .. new[] { -45, -15, 15, 45 }.Select(lean => Bent(0.08f, 0.16f, new(0, 0, 0), new(0, 0.42f, 0)).At(0, 2.27f, -0.06f).Turn(0, lean)
            .Paint(Tomato)),
        Rod(0.14f, new(0, 0.42f, -0.5f), new(0.5f, 0.56f, -0.96f)).Paint(Teal),
        .. new[] { Teal, Navy, Pine,
            Azure }.Select((tint, i) => Tails.Fin(tint, new(0, 0), new(0.2f, 0.9f), new(0.18f, 1.4f), new(0, 1.6f), new(-0.18f, 1.4f),
                new(-0.2f, 0.9f))
            .At(0.5f, 0.56f, -0.96f).Turn(0, -8 - 26 * i)),
    ]);
}
