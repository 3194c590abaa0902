using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class FilmCamera
{
    /// <summary>A film camera with two reels turning on top of it.</summary>
    [Level(215, "film camera", Scale = 1.15f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(
    [
        Props.Box(Slate, 1.6f, 1, 0.8f, 2).Lined(Butter, Sky)
            .Flap(Front, Tomato, -0.3f, -0.1f, Outlines.Box(0.5f, 0.3f)).Flap(Left, Cream, 0, 0, Outlines.Box(0.4f, 0.3f))
            .Pile(Front, 0.36f, 0.06f, 0.24f, White, Honey)
            .Each(Flanks, (box, side) => box.Hides(side, 0, 0, Pictures.Star(Butter, 0.34f))),
        Tube(0.2f, 0.26f).Along(Axis.Right).At(0.8f, 0.5f, 0).Paint(Stone),
        Tube(0.26f, 0.5f, 0.48f).Along(Axis.Right).At(1.06f, 0.5f, 0).Paint(Coal).Cover(new(1, 4, Stone)).Lined(Coral)
            .Print(Cap, 0, 0, [Dot(Azure, 0, 0, 0.38f), .. Faces.Eye(0, 0, 0.2f)]),
        .. Pair(side => Reel.At(side * 0.66f - 0.1f, 1.72f, -0.26f)),
        .. Pair(side => Rod(0.05f, new(side * 0.2f, 1, 0), new(side * 0.5f - 0.1f, 1.22f, 0)).Paint(Coal)),
        .. Ring(3, angle => Rod(0.06f, new(0, 0, 0.08f), new(0, -0.8f, 0.7f)).Paint(Toffee).Swivel(angle + 60)),
    ]);

    static Block Reel =>
        Tube(0.54f, 0.52f).Along(Axis.Front).Paint(Coal).Cover(new(1, 4, Coal)).Cover(new(1, 1, Honey), Cap, Foot).Lined(Cream, Rose)
        .Each([Cap, Foot], (reel, side) => reel.Print(side, 0, 0, Polygon.Round(0.29f, 5)
            .Select(hole => Dot(Coal, hole.X, hole.Y, 0.11f))));
}
