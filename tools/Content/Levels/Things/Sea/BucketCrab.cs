using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class BucketCrab
{
    /// <summary>A crab that has climbed into a child's bucket, beside the spade.</summary>
    [Level(262, "crab in a bucket", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Sand, 1.1f).Squash(1.35f, 1, 1),
        Props.Tub(Leaf, 0.6f, 0.9f, 0.78f, 4).Print(Side, 0, 0.46f, Pictures.Star(Butter, 0.24f))
            .Flaps(White, 0.46f, Outlines.Egg(0.36f, 0.28f), 144, 216).Hides(Side, 0, 0.44f, Pictures.Minnow(Azure, 0.24f)),
        Puck(0.9f, 0.1f).At(0, 0.91f, 0).Paint(Butter),
        .. Animal.Move(0, 1.02f, 0),
        Rod(0.04f, new(1.14f, 0.4f, 0.3f), new(1.2f, 1, 0.3f)).Paint(Azure), Ball(0.09f).At(1.2f, 0.94f, 0.3f).Paint(Azure),
        Tails.Fin(Azure, Outlines.Rounded(0.42f, 0.48f, 0.12f)).At(1.12f, 0.24f, 0.3f),
    ]);

    static Block[] Animal =>
    [
        Bodies.Rump(new(1, 3, Tomato), 0.56f, 0.7f).Lined(Cream, Peach)
            .Face(Side, 0, 0.3f, [Bow(Ink, 0, 0.1f, 0.15f, 0.018f),
                .. Mirrored(Oval(Rose, 0.22f, 0.06f, 0.06f, 0.04f), Dot(Coral, 0.06f, 0.22f, 0.022f), Dot(Coral, 0.14f, 0.26f, 0.018f))]),
        .. Pair(side => Rod(0.05f, new(side * 0.26f, 0.66f, 0.2f), new(side * 0.28f, 0.96f, 0.22f)).Paint(Tomato)),
        .. Pair(side => Ball(0.2f).At(side * 0.28f, 0.88f, 0.22f).Paint(White).Print(Side, 0, 0.2f, Faces.Eye(0, 0, 0.095f), 14)),
        .. Crab.Claws.Varied([], (Tomato, Coral), (Coral, Tomato)).Sized(0.9f).Move(0, -0.46f, 0.22f),
    ];
}
