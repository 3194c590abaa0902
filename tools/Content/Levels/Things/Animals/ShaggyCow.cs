using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class ShaggyCow
{
    /// <summary>A cow with long horns and long hair, beside a milk churn.</summary>
    [Level(196, "shaggy cow", Scale = 1.2f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Leaf, 1.15f).Squash(1.2f, 1, 1.1f).Move(0.1f, 0, 0.26f),
        .. Cow.Body[..^1].Varied([], (White, Toffee)),
        Bodies.Rump(new(2, 5, Toffee), 0.66f, 0.96f).Tip(Honey, 0.4f).At(0, 0.42f, 0).Lined(Honey, Peach).PrintAround(16, 0.2f, Lock)
            .PrintAround(12, 0.66f, Lock)
            .Flaps(Honey, 0.44f, Outlines.Egg(0.4f, 0.32f), 20, 180).Hides(Side, 0, 0.42f, Pictures.Flower(Plum, Butter, 0.22f)),
        .. Polygon.Round(0.52f, 14).Select(place => Trimmings.Blade(Honey, 0.34f, 0.22f, 0.8f).At(1.3f * place.X, 0.42f, place.Y)
            .Turn(0, 180)),
        Rod(0.17f, new(-0.56f, 0.86f, 0.4f), new(-0.76f, 1.02f, 0.6f)).Paint(Toffee),
        .. Head.Move(-0.8f, 1.18f, 0.66f),
        Props.Tub(Stone, 0.3f, 0.56f, 0.3f, 4).At(0.96f, 0, 0.94f).Thin().PrintAround(4, 0.28f, Pictures.Drop(White, 0.12f)),
        Revolved(new(0.36f, 0), new(0.18f, 0.16f), new(0.24f, 0.32f)).At(0.96f, 0.57f, 0.94f).Paint(Slate),
    ]);

    static MarkRecipe[] Lock => [Stroke(Cocoa, 0.014f, new(0, 0.16f), new(0.04f, 0.05f), new(-0.02f, -0.05f), new(0.02f, -0.16f))];

    static Block[] Head =>
    [
        Bodies.Head(Toffee, Cream, 0.92f,
            [.. Cow.Face[1..], .. Row(5, 0.14f, Shape(Honey, new(-0.09f, 0.28f), new(0, 0.1f), new(0.09f, 0.28f)))]).Thin(),
        .. Ring(6, angle => Trimmings.Blade(Honey, 0.4f, 0.24f).Turn(96, 0).Around(angle, 0, 0.9f)), Ball(0.12f).At(0, 0.8f, 0)
        .Paint(Honey),
        .. Pair(side => Bent(0.11f, 0.03f, new(side * 0.5f, 0.7f, -0.1f), new(side * 1, 0.78f, -0.06f), new(side * 1.24f, 1.24f, 0))
            .Paint(Cream)),
    ];
}
