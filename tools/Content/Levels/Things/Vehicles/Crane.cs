using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Crane
{
    /// <summary>A crane with a container hanging on its hook.</summary>
    [Level(145, "crane", Scale = 1.2f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(
    [
        .. Excavator.Machine.Varied(Finds.Cog(Honey, 0.18f), (Honey, Tomato), (Butter, White), (Tomato, Butter), (White, Butter)),
        Rod(0.12f, new(0.42f, 1.1f, 0), new(0.8f, 1.2f, 0)).Paint(Slate),
        Cuboid(0.36f, 2.4f, 0.26f).At(1.3f, 1.1f, 0).Turn(0, -24).Paint(Butter).Cover(new(3, 1, Butter), Flanks).Thin()
            .Each(Flanks, (jib, side) => jib.Print(side, 0, 0,
                [Stroke(Coal, 0.025f, Enumerable.Range(0, 9).Select(i => new Vector2(i % 2 * 0.28f - 0.14f, 0.29f * i - 1.16f)))])),
        Puck(0.2f, 0.2f).Along(Axis.Front).At(1.86f, 3.5f, -0.1f).Paint(Slate),
        Rod(0.02f, new(-0.1f, 2.02f, -0.2f), new(1.8f, 3.64f, 0)).Paint(Coal), Rod(0.022f, new(2.04f, 3.5f, 0), new(2.04f, 1.7f, 0))
            .Paint(Coal),
        Ball(0.12f).At(2.04f, 1.6f, 0).Paint(Tomato),
        .. Pair(side => Rod(0.02f, new(2.04f, 1.62f, 0), new(2.04f + side * 0.36f, 1.06f, 0)).Paint(Coal)),
        Props.Box(Azure, 0.9f, 0.6f, 0.7f).At(2.04f, 0.46f, 0)
            .Each(Walls, (load, side) => load.Print(side, 0, 0, Row(5, 0.15f, Bar(Navy, 0, 0, 0.03f, 0.44f)))),
    ]);
}
