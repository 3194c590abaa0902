using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Giraffe
{
    /// <summary>A giraffe with a ladder going up inside its neck.</summary>
    [Level(99, "giraffe", Scale = 1.2f, Shells = 2)]
    public static Thing Plain() => new(
    [
        Grounds.Mat(Leaf, 0.9f).Squash(1.2f, 1, 0.9f),
        .. Body,
        .. Neck,
        .. Head,
        Rod(0.035f, new(-0.66f, 1, 0), new(-0.86f, 0.94f, 0), new(-0.92f, 0.66f, 0)).Paint(Butter), Ball(0.08f, 1.3f).At(-0.92f, 0.48f, 0)
            .Paint(Cocoa),
    ]);

    public static Block[] Body =>
    [
        .. Bodies.Legs(Butter, Cocoa, new(0.44f, 0.2f), 0.1f, 0.5f),
        Bodies.Rump(new(2, 4, Butter), 0.56f, 0.8f).At(0, 0.46f, 0).Lined(Peach)
            .PrintAround(9, 0.18f, Spot, 20).PrintAround(7, 0.58f, Spot).Flaps(Toffee, 0.36f, Outlines.Egg(0.42f, 0.34f), 0, 180),
    ];

    public static Block[] Neck =>
    [
        Tube(0.29f, 1.04f, 0.26f).At(0.36f, 1.17f, 0).Paint(Butter).Cover(new(2, 3, Butter)).Lined(Peach)
            .PrintAround(3, 0.2f, Spot).PrintAround(3, 0.52f, Spot, 60).PrintAround(3, 0.84f, Spot)
            .Hides(Side, 0, 0.5f, [.. Mirrored(Bar(Cocoa, 0.08f, 0, 0.02f, 0.8f)), .. Enumerable.Range(-2, 5)
                .Select(i => Bar(Cocoa, 0, 0.15f * i, 0.16f, 0.02f))]),
    ];

    public static Block[] Head =>
    [
        Bodies.Head(Butter, Cream, 0.8f, Face).Cover(new(1, 2, Butter)).Lined(Cream, Butter).At(0.36f, 2.24f, 0),
        .. Bodies.Both(side => Bodies.Feeler(Toffee, Cocoa, new(0.36f + side * 0.24f, 2.9f, -0.04f), new(side * 0.04f, 0.32f, 0))),
        .. Pair(side => Trimmings.Blade(Honey, 0.42f, 0.24f, 0.5f).At(0.36f + side * 0.5f, 2.7f, 0).Turn(0, -side * 70)),
    ];

    static MarkRecipe[] Spot => [Shape(Toffee, Polygon.Round(0.13f, 5))];

    static MarkRecipe[] Face =>
        [.. Faces.Eyes(0.22f, 0.09f)
            .At(0, 0.08f), Oval(Peach, 0, -0.16f, 0.26f, 0.14f), .. Mirrored(Dot(Cocoa, 0.08f, -0.11f, 0.022f)),
            Bow(Ink, 0, -0.14f, 0.09f)];
}
