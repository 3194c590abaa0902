using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class SkiingPenguin
{
    /// <summary>A penguin in a bobble hat, skiing downhill.</summary>
    [Level(127, "skiing penguin", Scale = 1.1f)]
    public static Thing Variant() => new(Skier.Lean(-10).Swivel(-8));

    static Block[] Skier =>
    [
        .. Penguin.Bird.Varied(Pictures.Star(White, 0.22f), (Navy, Slate), (Tomato, Leaf)).Move(0, 0.04f, 0),
        .. Pair(side => Cuboid(0.26f, 0.08f, 0.4f).At(side * 0.26f, 0, 0).Paint(Honey)),
        .. Pair(side => Cuboid(0.32f, 0.07f, 2.3f).At(side * 0.3f, -0.05f, 0.3f).Paint(Tomato)
            .Plate(Top, Butter, 0, -0.88f, Outlines.Box(0.26f, 0.4f)).Plate(Top, Butter, 0, 0.98f, Outlines.Box(0.26f, 0.28f))),
        .. Pair(side => Slab(0.07f, new(-0.16f, 0), new(0.16f, 0), new(0.12f, 0.3f), new(0, 0.42f), new(-0.12f, 0.3f)).Turn(40, 0)
            .At(side * 0.3f, -0.02f, 1.45f).Paint(Tomato)),
        .. Pair(side => Rod(0.07f, new(side * 0.56f, 0.94f, 0.2f), new(side * 0.98f, 0.86f, 0.46f)).Paint(Slate)),
        .. Pair(side => Rod(0.028f, new(side * 0.96f, 1.04f, 0.5f), new(side * 1.24f, 0, 0.1f)).Paint(Honey)),
        .. Pair(side => Puck(0.12f, 0.04f).At(side * 1.2f, 0.14f, 0.16f).Paint(Tomato)),
        Puck(0.48f, 0.16f).At(0, 1.76f, 0).Paint(White),
        Smooth(new(0.42f, 0), new(0.38f, 0.26f), new(0.12f, 0.54f)).At(0, 1.93f, 0).Paint(Tomato).Cover(new(1, 4, Tomato)).Lined(Butter)
            .PrintAround(8, 0.2f, Pictures.Star(White, 0.06f)),
        Ball(0.17f).At(0, 2.44f, 0).Paint(White),
    ];
}
