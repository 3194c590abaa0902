using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Toaster
{
    /// <summary>A toaster with the toast just coming up.</summary>
    [Level(47, "toaster", Shells = 3, Colors = 5)]
    public static Thing Plain() => new(
    [
        .. Body,
        Toast(0.28f, 0.52f), Toast(-0.28f, 0.9f),
        Rod(0.03f, new(-0.9f, 0.12f, -0.3f), new(-1.2f, 0.06f, -0.1f), new(-1.16f, 0.06f, 0.4f)).Paint(Coal),
        Cuboid(0.16f, 0.12f, 0.2f).At(-1.16f, 0, 0.48f).Paint(White),
    ]);

    public static Block[] Body =>
    [
        Cuboid(1.84f, 0.1f, 1.2f).At(0, 0.08f, 0)
            .Paint(Stone), .. Four((x, z) => Puck(0.11f, 0.1f).At(x * 0.72f, 0, z * 0.42f).Paint(Coal)),
        Slab(1, new(-0.82f, 0), new(0.82f, 0), new(0.82f, 0.76f), new(0.6f, 1), new(-0.6f, 1), new(-0.82f, 0.76f)).At(0, 0.19f, 0)
            .Paint(Stone)
            .Cover(new(1, 1, Mint), Front, 1, 5).Cover(new(1, 2, Mint), Back).Lined(Peach, Butter)
            .Face(Front, 0, 0.56f, Faces.Laughing(0.26f, 0.1f)).Flap(1, Tomato, 0, 0.14f, Outlines.Box(0.5f, 0.2f))
            .Print(1, 0, -0.04f, [Bar(Coal, 0, 0, 0.06f, 0.5f)]).Flap(5, White, 0, 0, Outlines.Egg(0.4f, 0.3f))
            .Hides(Back, 0, 0.46f, Coils),
        .. Pair(side => Cuboid(1.06f, 0.02f, 0.3f).At(0, 1.19f, side * 0.28f).Paint(Coal)),
    ];

    static MarkRecipe[] Coils =>
        [Stroke(Tomato, 0.025f, Enumerable.Range(0, 9).Select(i => new Vector2(0.13f * (i - 4), i % 2 * 0.5f - 0.25f)))];

    public static Block Toast(float z, float height) =>
        Slab(0.12f, new(-0.4f, 0), new(0.4f, 0), new(0.47f, height - 0.2f), new(0.3f, height), new(-0.3f, height),
            new(-0.47f, height - 0.2f))
            .At(0, 1.21f, z).Paint(Toffee).Cover(new(1, 1, Vanilla), z > 0 ? [Front] : Flanks).Thin()
            .Flap(z > 0 ? Front : Back, Butter, 0, height / 2, Outlines.Box(0.34f, 0.22f));
}
