using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Trophy
{
    /// <summary>A golden cup on a plinth, with a crown for its lid.</summary>
    [Level(263, "trophy", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Cuboid(1.3f, 0.62f, 1.1f).At(0, 0, 0).Paint(Cocoa).Lid(Navy, 2, 3, Flanks).Cover(new(1, 1, Navy), Ends).Lined(Sky, Cream)
            .Each(Flanks, (plinth, side) => plinth.Flap(side, Butter, 0, 0, Outlines.Box(0.62f, 0.28f))),
        Smooth(new(0.42f, 0), new(0.14f, 0.18f), new(0.12f, 0.34f), new(0.32f, 0.5f)).At(0, 0.62f, 0).Paint(Honey),
        Smooth(new(0.34f, 0), new(0.64f, 0.36f), new(0.72f, 1.04f)).At(0, 1.13f, 0).Paint(Honey).Cover(new(1, 6, Butter))
            .Lined(Coral, White)
            .Print(Side, 0, 0.62f, Pictures.Star(Tomato, 0.26f)).Hides(Side, 0, 0.6f, Pictures.Heart(Tomato, 0.24f)),
        Puck(0.82f, 0.1f).At(0, 2.18f, 0).Paint(Honey), .. Crown.Move(0, 2.29f, 0),
        .. Pair(side => Rod(0.075f, new(side * 0.74f, 2.24f, 0), new(side * 1.2f, 2.26f, 0), new(side * 1.26f, 1.7f, 0),
            new(side * 0.72f, 1.1f, 0), new(side * 0.12f, 0.98f, 0)).Paint(Honey)),
    ]);

    /// <summary>The crown, whose jewels are its screws.</summary>
    static Block[] Crown =>
    [
        Tube(0.5f, 0.34f, 0.56f).Paint(Butter).Cover(new(1, 5, Tomato)).Thin(), Hoop(0.56f, 0.05f).At(0, 0.38f, 0).Paint(Butter),
        .. Hats.Coronet(0.54f)[1..].Move(0, 0.06f, 0),
    ];
}
