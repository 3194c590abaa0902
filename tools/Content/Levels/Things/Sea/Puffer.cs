using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Puffer
{
    /// <summary>A pufferfish that has puffed itself up.</summary>
    [Level(102, "puffer", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        .. Body.Dyed((Butter, Sky), (Honey, Azure), (Coral, Cream), (Teal, Honey)).Move(0, 1.42f, 0).Swivel(-6),
        .. Fish.Reef.Dyed((Sand, Lilac), (Rose, Coral)).Sized(1.1f),
    ]);

    static Block[] Body =>
    [
        Smooth(new(0.2f, 0), new(0.6f, 0.22f), new(0.8f, 0.56f)).Along(Axis.Front).At(0, 0, -0.92f).Paint(Honey)
            .Cover(new(1, 6, Honey)).Lined(Mint, Rose),
        .. Prickles.Collar(Coral, 0.82f, 0.34f, Enumerable.Range(0, 10).Select(i => 18 + 36 * i)).Move(0, 0, -0.35f),
        Tube(0.84f, 0.5f).Along(Axis.Front).At(0, 0, -0.2f).Paint(Butter).Cover(new(1, 7, Butter)).Lined(Mint, Rose)
            .PrintAround(14, 0.25f, [Dot(Honey, 0, 0, 0.08f)]).Flaps(Teal, 0.25f, Outlines.Egg(0.4f, 0.3f), 100, 260)
            .Hides(Side, 0, 0.25f, Pictures.Star(Coral, 0.16f), 90),
        .. Prickles.Collar(Coral, 0.8f, 0.36f, Enumerable.Range(0, 10).Select(i => 36 * i)).Move(0, 0, 0.31f),
        Revolved(new(0.78f, 0), new(0.68f, 0.18f), new(0.5f, 0.34f), new(0.26f, 0.44f), new(0, 0.47f)).Along(Axis.Front).At(0, 0, 0.46f)
            .Paint(Butter).Tip(Butter, 0.92f)
            .Face(Cap, 0, 0.1f, [.. Faces.Eyes(0.3f, 0.12f), .. Faces.Cheeks(0.36f, 0.12f, Salmon), Oval(Tomato, 0, -0.2f, 0.12f, 0.1f),
                Dot(Ink, 0, -0.2f, 0.05f)]),
        .. Fish.Tail.Dyed((Butter, Teal)).Move(-0.26f, -1, 0).Swivel(-90),
        .. Pair(side => Tails.Fin(Teal, new(0, -0.06f), new(side * 0.56f, -0.34f), new(side * 0.62f, 0.2f), new(0, 0.06f))
            .At(side * 0.84f, -0.52f, 0.38f)),
    ];
}
