using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Snowplough
{
    /// <summary>It pushes a drift off the rails.</summary>
    [Level(211, "snowplough", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Glass, 1.2f).Squash(1.7f, 1, 1).Move(0.4f, -0.11f, 0), .. Grounds.Rails(2.3f, 0.52f),
        .. Locomotive.Engine.Varied(Finds.Cog(Honey, 0.18f), (Leaf, Tomato), (Coral, Pine), (Navy, Coal))
        .Lined(Cream, Rose), .. Locomotive.Axles,
        Rod(0.08f, new(0.9f, 0.38f, 0), new(1.3f, 0.38f, 0)).Paint(Slate),
        Upright(0.7f, new(0, -0.86f), new(0.9f, 0), new(0, 0.86f)).Taper(0.8f).At(1.26f, -0.08f, 0).Paint(Honey)
            .Cover(new(1, 2, Honey), 0, 1).Lined(Tomato, Butter)
            .Each([0, 1], (blade, side) => blade.Print(side, 0, 0,
                Row(4, 0.3f, Stroke(Coal, 0.04f, new(-0.08f, -0.2f), new(0.08f, 0.2f))))),
        .. Bodies.Both(side => [Ball(0.26f).At(0.9f, -0.14f, side * 0.98f).Paint(White), Ball(0.17f).At(0.7f, 0.2f, side * 1.06f)
            .Paint(White)]),
        Dome(0.34f, 0.16f).At(-0.62f, 1.7f, 0).Squash(0.5f, 1.6f, 0.5f).Paint(Honey),
    ]);
}
