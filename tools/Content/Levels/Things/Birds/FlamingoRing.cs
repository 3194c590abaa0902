using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class FlamingoRing
{
    /// <summary>An inflatable flamingo for swimming, with a ball beside it.</summary>
    [Level(194, "swim ring", Scale = 1.2f, Colors = 7)]
    public static Thing Variant() => new(
    [
        Grounds.Sea(1.4f).Squash(1.1f, 1, 1).Dye((Sky, Teal)),
        Smooth(new(0.86f, 0), new(1.04f, 0.2f), new(1.02f, 0.42f), new(0.86f, 0.58f)).Paint(Salmon).Cover(new(1, 7, Salmon))
            .Lined(White, Butter)
            .PrintAround(14, 0.3f, [Dot(White, 0, 0, 0.07f)]).Flaps(Rose, 0.3f, Outlines.Egg(0.6f, 0.32f), 0, 180, 310)
            .Hides(Side, 0, 0.3f, Pictures.Sun(0.2f))
            .Print(Cap, 0, 0, [Dot(Teal, 0, 0, 0.5f)]),
        Tube(0.14f, 0.1f).At(-0.06f, 0.52f, 0).Paint(White), Hoop(0.68f, 0.19f).At(0, 0.62f, 0).Paint(Salmon),
        .. Flamingo.Bird[2..].Varied([], (Rose, Salmon)).Thin().Sized(1.25f).Move(-0.2f, -0.66f, 0),
        Ball(0.22f).At(1, 2.06f, 0).Paint(Cream),
        .. new[] { 14, 40, 66 }.Select(lean => Tails.Fin(lean == 40 ? Rose : Coral, new(0, 0), new(0.17f, 0.56f), new(0, 0.86f),
            new(-0.17f, 0.56f)).At(-0.78f, 0.72f, 0).Turn(0, lean)),
        Smooth(new(0.16f, 0), new(0.36f, 0.3f), new(0.3f, 0.58f), new(0, 0.74f)).At(-0.06f, 0.585f, 0).Paint(White)
            .Cover(new(1, 4, Butter, Azure) { IsPillared = true }).Tip(White, 0.16f).Lined(Cream, Coral),
    ]);
}
