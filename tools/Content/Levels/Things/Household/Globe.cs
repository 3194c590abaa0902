using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Globe
{
    /// <summary>A globe with a glowing core.</summary>
    [Level(87, "globe", Scale = 1.1f)]
    public static Thing Plain() => new(
    [
        Tube(0.68f, 0.3f, 0.56f).Paint(Toffee).Cover(new(1, 6, Toffee))
            .Lined(Butter), Bent(0.12f, 0.06f, new(0, 0.3f, 0), new(0, 0.46f, 0)).Paint(Butter),
        .. Sphere.Select(piece => piece.Lean(-20).Move(0.37f, 1.52f, 0)),
    ]);

    static Block[] Sphere =>
    [
        Revolved([.. Enumerable.Range(1, 15).Select(i => i * MathF.PI / 16)
            .Select(angle => 0.84f * new Vector2(MathF.Sin(angle), 0.981f - MathF.Cos(angle)))])
            .At(0, -0.824f, 0).Paint(Honey).Cover(new(3, 5, Azure)).Lined(Coral)
            .Each([-10, 170], (ball, angle) => ball.Print(Side, 0, 1.14f, Land, angle).Print(Side, 0, 0.52f, Cape, angle + 14))
            .Each([76, 256], (ball, angle) => ball.Print(Side, 0, 1.2f, Land.At(0, 0, 0.8f), angle)
                .Print(Side, 0, 0.72f, Cape.At(0, 0, 1.1f), angle - 14))
            .Flaps(Leaf, 0.76f, Outlines.Egg(0.36f, 0.26f), 125, 305).Hides(Side, 0, 0.82f, Pictures.Flame(0.3f)),
        Rod(0.06f, [.. Enumerable.Range(0, 9).Select(i => i * MathF.PI / 8)
            .Select(angle => 1.1f * new Vector3(-MathF.Sin(angle), MathF.Cos(angle), 0))]).Paint(Butter),
        Rod(0.045f, new(0, -1.1f, 0), new(0, 1.2f, 0))
            .Paint(Butter), .. Pair(end => Puck(0.2f, 0.06f).At(0, end * 0.86f - 0.03f, 0).Paint(White)),
    ];

    public static MarkRecipe[] Land =>
        [Oval(Leaf, 0, 0, 0.3f, 0.2f), Dot(Leaf, -0.24f, 0.14f, 0.14f), Dot(Leaf, 0.22f, 0.12f, 0.11f),
            Stroke(Leaf, 0.06f, new(-0.04f, -0.1f), new(0.1f, -0.36f))];

    static MarkRecipe[] Cape => [Oval(Leaf, 0, 0.08f, 0.21f, 0.17f), Shape(Leaf, new(-0.14f, 0), new(0, -0.34f), new(0.19f, 0.02f))];
}
