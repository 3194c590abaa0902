using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Snowplough
{
    /// <summary>A snowplough pushing a drift off the rails, and somebody out of it.</summary>
    [Level(211, "snowplough", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        .. Grounds.Rails(2.3f, 0.52f),
        .. Locomotive.Engine.Varied(Finds.Cog(Honey, 0.18f), (Leaf, Tomato), (Coral, Pine), (Navy, Coal))
        .Lined(Cream, Rose), .. Locomotive.Axles,
        Rod(0.08f, new(0.9f, 0.38f, 0), new(1.3f, 0.38f, 0)).Paint(Slate),
        Upright(0.74f, new(0, -0.86f), new(0.9f, 0), new(0, 0.86f)).Taper(0.8f).At(1.26f, -0.1f, 0).Paint(Honey)
            .Cover(new(1, 2, Honey), 0, 1).Cover(new(1, 1, Tomato), Cap).Lined(Tomato, Butter)
            .Each([0, 1], (blade, side) => blade.Print(side, 0, 0,
                Row(4, 0.3f, Stroke(Coal, 0.04f, new(-0.08f, -0.2f), new(0.08f, 0.2f))))),
        Drift.At(1.16f, -0.11f, 1.16f), Drift.At(1.16f, -0.11f, -1.16f).Tip(White, 0.2f),
        Puck(0.28f, 0.1f).Squash(1.2f, 1, 0.9f).At(1.16f, 0.28f, 1.16f).Paint(Azure), Props.Tot(White, 0.23f, 30).At(1.16f, 0.32f, 1.16f),
        Tube(0.17f, 0.16f, 0.13f).At(1.16f, 0.71f, 1.16f).Paint(Azure), Ball(0.055f).At(1.16f, 0.85f, 1.16f).Paint(White),
        Dome(0.34f, 0.16f).At(-0.62f, 1.7f, 0).Squash(0.5f, 1.6f, 0.5f).Paint(Honey),
    ]);

    static Block Drift =>
        Smooth(new(0.38f, 0), new(0.42f, 0.14f), new(0.28f, 0.36f), new(0, 0.44f)).Squash(1.3f, 1, 0.9f).Paint(White)
            .Cover(new(1, 3, White)).Lined(Glass).Shallow();
}
