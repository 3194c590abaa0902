using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class HatRabbit
{
    /// <summary>A rabbit coming out of a conjurer's hat.</summary>
    [Level(146, "magic hat", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Props.Tub(Navy, 0.76f, 1.1f, 0.68f, 5).Cover(new(2, 5, Navy, Tomato) { Heights = [2.4f, 1] }).Lined(Lilac, Butter)
            .PrintAround(5, 0.4f, Pictures.Star(Butter, 0.14f), 36).Flaps(White, 0.42f, Outlines.Box(0.34f, 0.42f), 0, 144, 216)
            .Hides(Side, 0, 0.5f, Pictures.Chick(White, 0.24f)),
        Puck(1.14f, 0.1f).At(0, 1.11f, 0).Paint(Navy).Print(Cap, 0, 0, [Dot(Ink, 0, 0, 0.68f)]),
        .. Rabbit.Head.Varied([], (White, Cream), (Rose, Salmon)).Move(0, 0.48f, 0), Tube(0.4f, 0.09f).At(0, 1.2f, 0).Paint(Cream),
        .. Pair(side => Ball(0.15f, 0.7f).At(side * 0.36f, 1.19f, 0.76f).Paint(Cream)),
        Rod(0.045f, new(0.96f, 1.22f, 0.2f), new(1.36f, 2.1f, 0.2f))
            .Paint(Coal), Rod(0.05f, new(1.36f, 2.1f, 0.2f), new(1.45f, 2.3f, 0.2f)).Paint(White),
    ]);
}
