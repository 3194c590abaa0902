using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Van
{
    /// <summary>A van on its way to the sea.</summary>
    [Level(3, "van")]
    public static Thing Plain() => new(
    [
        .. Body,
        .. Pair(side => Rod(0.035f, new(side * 0.35f, 1.49f, -0.4f), new(side * 0.35f, 1.49f, 0.4f)).Paint(Slate)),
        Upright(0.07f, Outlines.Egg(2, 0.56f)).At(0, 1.52f, 0).Turn(14, 0).Paint(Coral).Cover(new(1, 1, Coral), Cap)
            .Print(Cap, 0, 0, [Bar(White, 0, 0, 2, 0.09f)]),
        Slab(0.04f, new(0, 0), new(0.26f, 0), new(-0.04f, 0.26f)).At(-0.84f, 1.56f, 0).Paint(Butter),
        .. Chassis,
    ]);

    public static Block[] Body =>
    [
        Cuboid(1.7f, 0.56f, 1).At(0, 0.29f, 0).Paint(Teal).Cover(new(1, 2, Teal), Front, Back).Cover(new(1, 1, Teal), Left, Right)
            .Face(Right, 0, 0, Nose).Flap(Left, White, 0, 0, Outlines.Box(0.44f, 0.22f))
            .Each([Front, Back], (body, side) => body
                .Flap(side, Butter, 0, 0.08f, Outlines.Egg(0.36f, 0.3f)).Showing(Pictures.Flower(White, Coral, 0.07f))
                .Print(side, 0, 0.22f, [Bar(White, 0, 0, 1.8f, 0.04f)]).Hides(side, 0, 0.04f, Bags)),
        Slab(0.98f, new(-0.85f, 0), new(0.85f, 0), new(0.74f, 0.5f), new(0.6f, 0.6f), new(-0.66f, 0.6f), new(-0.8f, 0.5f))
            .At(0, 0.87f, 0).Paint(White).Cover(new(1, 1, White), Front, Back, 1, 5)
            .Face(1, 0, 0, [Patch(Sky, 0, 0, 0.6f, 0.36f), .. Faces.Eyes(0.14f, 0.085f)]).Print(5, 0, 0, Pictures.Pane(0.7f, 0.3f))
            .Each([Front, Back], (cabin, side) => cabin.Print(side, 0, 0.28f, Row(3, 0.46f, Pictures.Pane(0.38f, 0.32f)))),
    ];

    public static Block[] Chassis =>
    [
        .. Pair(end => Rod(0.06f, new(end * 0.88f, 0.24f, -0.5f), new(end * 0.88f, 0.24f, 0.5f)).Paint(White)),
        .. Wheels.Axle(-0.5f, 0.58f, 0.26f, White), .. Wheels.Axle(0.5f, 0.58f, 0.26f, White),
    ];

    static MarkRecipe[] Nose =>
    [
        Bar(White, 0, 0.18f, 0.26f, 0.03f), .. Mirrored(Dot(White, 0.25f, 0.03f, 0.1f), Dot(Butter, 0.25f, 0.03f, 0.075f)),
        Bow(Ink, 0, 0.02f, 0.13f, 0.018f), Patch(White, 0, -0.2f, 0.28f, 0.09f),
    ];

    static MarkRecipe[] Bags =>
        [.. Bag(Coral).At(-0.22f, 0), .. Bag(Butter).At(0.2f, -0.03f, 0.8f)];

    public static MarkRecipe[] Bag(Tint tint) =>
        [Bow(Cocoa, 0, 0.1f, -0.07f, 0.016f), Patch(tint, 0, 0, 0.38f, 0.26f), .. Mirrored(Bar(Cocoa, 0.1f, 0, 0.025f, 0.26f))];
}
