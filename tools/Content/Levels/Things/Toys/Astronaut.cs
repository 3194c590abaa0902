using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Astronaut
{
    /// <summary>An astronaut on the moon, with a flag.</summary>
    [Level(98, "astronaut", Scale = 1.15f)]
    public static Thing Plain() => new(
    [
        Grounds.Mat(Stone, 1.1f).Print(Cap, 0, 0, Polygon.Round(0.8f, 5).Select(place => Dot(Slate, place.X, place.Y, 0.1f))),
        .. Suit,
        Rod(0.03f, new(1, 0, 0.36f), new(1.06f, 2.2f, 0.36f)).Paint(Slate),
        Tails.Fin(Plum, Outlines.Box(0.56f, 0.42f)).At(1.36f, 1.96f, 0.36f).Print(Front, 0, 0, Pictures.Moon(White, 0.12f)),
    ]);

    public static Block[] Body =>
    [
        .. Pair(side => Tube(0.17f, 0.3f).At(side * 0.22f, 0.12f, 0).Paint(White)),
        .. Pair(side => Dome(0.22f, 0.22f).Squash(1, 1, 1.3f).At(side * 0.23f, 0, 0.06f).Paint(Azure)),
        Cuboid(0.86f, 0.72f, 0.66f).At(0, 0.42f, 0).Paint(White).Cover(new(2, 2, White), Front).Cover(new(1, 1, White), Ends).Lined(Honey)
            .Plate(Front, Azure, 0, 0, Outlines.Box(0.6f, 0.44f)).Flap(Front, Butter, 0, 0, Outlines.Box(0.36f, 0.22f)).OnTop()
            .Hides(Front, 0, 0, Pictures.Heart(Tomato, 0.18f)),
        Cuboid(0.92f, 0.76f, 0.54f).At(0, 0.38f, -0.61f).Paint(Stone).Lid(Azure, 2, 3, Back).Cover(new(1, 1, Azure), Ends).Lined(Butter)
            .Flap(Back, Tomato, 0, 0, Outlines.Egg(0.44f, 0.26f)),
        Puck(0.46f, 0.1f).At(0, 1.15f, 0).Paint(Azure),
    ];

    public static Block[] Suit =>
    [
        .. Body,
        Bodies.Head(White, Sky, 1.08f,
            [Oval(Peach, 0, 0, 0.34f, 0.23f), Visor, .. Faces.Happy(0.14f, 0.066f)]).At(0, 1.28f, 0),
        .. Bodies.Feeler(Slate, Tomato, new(-0.4f, 2.1f, -0.1f), new(-0.16f, 0.36f, 0)),
        .. Arms,
    ];

    public static Block[] Arms =>
    [
        .. Pair(side => Rod(0.12f, new(side * 0.52f, 1.06f, 0.1f), new(side * 0.76f, 0.96f, 0.2f),
            new(side * 0.92f, 0.96f + side * 0.14f, 0.3f)).Paint(White)),
        .. Pair(side => Ball(0.15f).At(side * 0.96f, 0.82f + side * 0.18f, 0.33f).Paint(Azure)),
    ];

    static MarkRecipe Visor => Stroke(Navy, 0.04f, [.. Outlines.Egg(0.74f, 0.52f), new(0.37f, 0)]);
}
