using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Cello
{
    /// <summary>It stands on its spike, with its bow and a music stand.</summary>
    [Level(266, "cello", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Teal, 0.9f).Squash(1.6f, 1, 0.9f).Move(0.4f, 0, 0),
        Rod(0.035f, new(0, 0, 0), new(0, 0.3f, 0)).Paint(Slate),
        .. Instrument.Move(0, 0.94f, 0),
        Rod(0.03f, new(-0.96f, 0.86f, 0.46f), new(0.8f, 1.84f, 0.46f)).Paint(Cream), Ball(0.07f).At(0, 1.3f, 0.38f).Paint(Cream),
        Rod(0.035f, new(1.36f, 0, -0.2f), new(1.36f, 1.2f, -0.2f)).Paint(Coal),
        Props.Board(White, 0.8f, 0.62f).At(1.36f, 1.2f, -0.2f).Print(Front, 0, 0, Pictures.Notes(Ink, 0.18f)),
    ]);

    static Block[] Instrument =>
    [
        Pulled(0.7f, Guitar.Bout(0.7f, 52, -232)).Paint(Cocoa).Lid(Toffee, 3, 3, Front).Cover(new(2, 2, Toffee), Back).Lined(Butter, Cream)
            .Flap(Front, Coal, 0, -0.32f, Outlines.Box(0.34f, 0.24f)).Flap(Back, Cream, 0, 0, Outlines.Egg(0.5f, 0.3f))
            .Print(Front, 0, 0.1f, [.. SoundHoles, .. Guitar.Strings(0.9f).At(0, 0.1f)]).Hides(Front, 0, 0, Pictures.Heart(Tomato, 0.28f)),
        Pulled(0.7f, Guitar.Bout(0.54f, 218, -38)).At(0, 0.9f, 0).Paint(Cocoa).Lid(Toffee, 2, 2, Front).Cover(new(1, 2, Toffee), Back)
            .Lined(Butter, Cream).Print(Front, 0, 0.1f, [Bar(Coal, 0, 0.1f, 0.26f, 0.8f), .. Guitar.Strings(1)]),
        Cuboid(0.26f, 0.8f, 0.16f).At(0, 1.42f, 0.26f).Paint(Coal).Print(Front, 0, 0, Guitar.Strings(0.8f)),
        Puck(0.2f, 0.24f).Along(Axis.Front).At(0, 2.4f, 0.14f).Paint(Toffee).Print(Cap, 0, 0, Finds.Spiral(Cocoa, 0.15f, 0.018f)),
        .. new[] { 2.02f, 2.16f }.Select(y => Rod(0.04f, new(-0.26f, y, 0.22f), new(0.26f, y, 0.22f)).Paint(Cream)),
    ];

    static MarkRecipe[] SoundHoles =>
        Mirrored(Stroke(Ink, 0.025f, new(0.22f, 0.22f), new(0.28f, 0.24f), new(0.32f, -0.16f), new(0.4f, -0.16f)));
}
