using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Cello
{
    /// <summary>A cello standing on its spike, with its bow and an open book of music.</summary>
    [Level(266, "cello", Scale = 1.1f, Colors = 8)]
    public static Thing Variant() => new(
    [
        Upright(0.07f, Outlines.Rounded(2.2f, 0.74f, 0.3f)).At(0.6f, -0.07f, 0).Paint(Teal),
        Rod(0.04f, new(0, 0, 0), new(0, 0.4f, 0)).Paint(Slate),
        .. Instrument.Move(0, 0.98f, 0),
        Rod(0.03f, new(-0.96f, 0.92f, 0.46f), new(0.8f, 1.9f, 0.46f)).Paint(Cream), Ball(0.07f).At(0, 1.36f, 0.38f).Paint(Cream),
        .. Stand.Move(1.4f, 0, 0),
    ]);

    static Block[] Instrument =>
    [
        Slab(0.66f, Guitar.Bout(0.72f, 52, -232, sides: 11)).Paint(Cocoa).Lid(Toffee, 2, 2, Front).Cover(new(2, 2, Toffee), Back)
            .Lined(Butter, Cream)
            .Each([0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10], (body, side) => body.Plate(side, Cocoa, 0, 0, Outlines.Box(0.6f, 0.28f)))
            .Flap(Front, Coal, 0, -0.34f, Outlines.Box(0.34f, 0.24f)).Flap(Back, Cream, 0, 0, Outlines.Egg(0.5f, 0.3f))
            .Print(Front, 0, 0.1f, [.. SoundHoles, .. Guitar.Strings(0.9f).At(0, 0.1f), Bar(Cream, 0, 0.04f, 0.34f, 0.05f)])
            .Hides(Front, 0, 0, Pictures.Heart(Tomato, 0.28f)),
        Slab(0.66f, Guitar.Bout(0.56f, 218, -38, sides: 9)).At(0, 0.9f, 0).Paint(Cocoa).Lid(Toffee, 1, 2, Front)
            .Cover(new(1, 1, Toffee), Back).Lined(Butter, Cream)
            .Each([0, 1, 2, 3, 4, 5, 6, 7, 8], (body, side) => body.Plate(side, Cocoa, 0, 0, Outlines.Box(0.6f, 0.235f)))
            .Print(Front, 0, 0.1f, [Bar(Coal, 0, 0.1f, 0.26f, 0.8f), .. Guitar.Strings(1)]),
        Cuboid(0.26f, 1, 0.22f).At(0, 1.4f, 0.2f).Paint(Coal).Cover(new(1, 1, Coal), Front).Cover(new(1, 1, Toffee), Back)
            .Thin().Print(Front, 0, 0, Guitar.Strings(1)),
        .. new[] { 2.08f, 2.28f }.Select(y => Rod(0.045f, new(-0.28f, y, 0.2f), new(0.28f, y, 0.2f)).Paint(Cream)),
        Puck(0.25f, 0.28f).Along(Axis.Front).At(0, 2.66f, 0.04f).Paint(Toffee)
            .Each([Cap, Foot], (scroll, side) => scroll.Disc(side, Toffee, 0, 0, 0.2f).Showing(Finds.Spiral(Cocoa, 0.18f, 0.02f))),
    ];

    static Block[] Stand =>
    [
        Rod(0.04f, new(0, 0, 0), new(0, 1.3f, 0)).Paint(Coal),
        Cuboid(1.06f, 0.74f, 0.1f).At(0, 1.24f, 0.02f).Paint(Coal).Cover(new(1, 1, White), Front).Cover(new(1, 1, Teal), Back).Thin()
            .Print(Front, 0, 0, [Bar(Stone, 0, 0, 0.014f, 0.74f), .. Pictures.Notes(Ink, 0.15f).At(-0.26f, 0),
                .. Pictures.Notes(Coral, 0.15f).At(0.26f, 0)]),
    ];

    static MarkRecipe[] SoundHoles =>
        Mirrored(Stroke(Ink, 0.025f, new(0.22f, 0.22f), new(0.28f, 0.24f), new(0.32f, -0.16f), new(0.4f, -0.16f)));
}
