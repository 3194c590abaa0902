using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Teapot
{
    /// <summary>It pours to the right.</summary>
    [Level(18, "teapot", Scale = 1.15f)]
    public static Thing Plain() => new([Grounds.Dish(White, 0.88f), .. Pot]);

    public static Block[] Pot =>
    [
        Tube(0.46f, 0.14f, 0.42f).At(0, 0, 0).Paint(White),
        Smooth(new(0.52f, 0), new(0.7f, 0.3f), new(0.66f, 0.64f), new(0.5f, 0.86f)).At(0, 0.14f, 0).Paint(White)
            .Cover(new(1, 4, Teal) { Inside = [Butter] }).Face(Side, 0, 0.48f, Faces.Asleep(0.19f, 0.08f))
            .Each([150, 210], (belly, side) => belly.Flap(Side, Rose, 0, 0.44f, Outlines.Egg(0.36f, 0.36f), side)
                .Showing([Dot(Butter, 0, 0, 0.04f)]))
            .PrintAround(12, 0.76f, [Dot(White, 0, 0, 0.035f)]).Hides(Side, 0, 0.44f, Lemon, 180),
        Smooth(new(0.54f, 0), new(0.45f, 0.2f), new(0.2f, 0.36f)).At(0, 1.02f, 0).Paint(Teal)
            .Cover(new(1, 6, White, Rose) { IsPillared = true, Inside = [Mint] }),
        Ball(0.14f).At(0, 1.37f, 0).Paint(Coral),
        Bent(0.17f, 0.08f, new(0.56f, 0.4f, 0), new(0.92f, 0.5f, 0), new(1.02f, 0.82f, 0), new(1.18f, 0.98f, 0)).Paint(Teal),
        Bent(0.075f, 0.06f, new(-0.54f, 0.84f, 0), new(-0.9f, 0.92f, 0), new(-1.1f, 0.66f, 0), new(-0.96f, 0.36f, 0), new(-0.58f, 0.32f, 0))
            .Paint(Coral),
        .. Trimmings.Steam(1.2f, 1.05f, 0),
    ];

    static MarkRecipe[] Lemon =>
        [Dot(Honey, 0, 0, 0.24f), Dot(Butter, 0, 0, 0.2f), .. Polygon.Round(0.19f, 8)
            .Select(end => Stroke(White, 0.01f, Vector2.Zero, end))];
}
