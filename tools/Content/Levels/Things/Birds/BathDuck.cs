using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class BathDuck
{
    /// <summary>A duck under the shower, in a tub on four feet.</summary>
    [Level(122, "duck in a tub", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        Smooth(new(0.7f, 0), new(0.94f, 0.28f), new(1, 0.7f)).Squash(1.35f, 1, 0.95f).At(0, -0.8f, 0).Paint(White).Cover(new(1, 7, Rose))
            .Lined(Teal, Cream)
            .PrintAround(7, 0.4f, [Dot(Glass, 0, 0, 0.1f), Dot(Glass, 0.18f, 0.1f, 0.06f)]),
        Puck(1.1f, 0.11f).Squash(1.35f, 1, 0.95f).At(0, -0.09f, 0).Paint(White).Print(Cap, 0, 0, [Dot(Sky, 0, 0, 0.96f)]),
        .. Four((x, z) => Bent(0.1f, 0.13f, new(x * 0.62f, -0.84f, z * 0.36f), new(x * 0.8f, -1.06f, z * 0.48f)).Paint(Honey)),
        .. Duck.Bird.Varied(Pictures.Minnow(Azure, 0.2f), (White, Sky), (Honey, Peach))
        .Move(0.16f, 0, 0),
        Rod(0.05f, new(-1.36f, 0, 0), new(-1.4f, 1.4f, 0), new(-1.26f, 2.06f, 0), new(-0.86f, 2.2f, 0)).Paint(Honey),
        Dome(0.28f, 0.22f).Turn(0, 28).At(-0.72f, 2, 0).Paint(Honey),
        .. new[] { 0.2f, 0.14f, 0.17f }.Select((radius, i) => Ball(radius).At(-1.06f + 0.17f * i, -0.02f, 0.2f + 0.26f * i).Paint(White)),
        Ball(0.16f).At(1.2f, -0.02f, 0.2f).Paint(White),
    ]);
}
