using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Hedgehog
{
    /// <summary>It has found a toadstool.</summary>
    [Level(91, "hedgehog", Scale = 1.1f, Shells = 3)]
    public static Thing Plain() => new(
    [
        Grounds.Mat(Butter, 1.2f).Squash(1.15f, 1, 1.1f),
        .. Body,
        Tube(0.09f, 0.26f).At(-0.96f, 0, 0.8f).Paint(Cream),
        Dome(0.34f, 0.32f).At(-0.96f, 0.26f, 0.8f).Paint(Tomato).Cover(new(1, 3, Tomato)).Tip(Tomato, 0.2f).Thin()
            .PrintAround(5, 0.12f, [Dot(White, 0, 0, 0.06f)]),
    ]);

    /// <summary>Bands of plates take turns with collars of spikes, so that no spike cuts a plate.</summary>
    public static Block[] Body =>
    [
        .. Four((x, z) => Bent(0.12f, 0.15f, new(x * 0.36f, 0.26f, z * 0.32f), new(x * 0.42f, 0.1f, z * 0.38f)).Paint(Peach)),
        Smooth(new(0.2f, 0), new(0.56f, 0.22f), new(0.74f, 0.54f)).Along(Axis.Front).At(0, 0.92f, -0.95f).Paint(Cocoa)
            .Cover(new(1, 5, Cocoa)).Lined(Toffee, Peach),
        .. Prickles.Collar(Cocoa, 0.74f, 0.5f, Enumerable.Range(-5, 10).Select(i => 11 + 22 * i)).Move(0, 0.92f, -0.4f),
        Tube(0.76f, 0.5f).Along(Axis.Front).At(0, 0.92f, -0.25f).Paint(Cocoa).Cover(new(1, 6, Toffee)).Lined(Sand, Peach)
            .PrintAround(18, 0.25f, [Shape(Cocoa, new(-0.09f, 0.2f), new(0, -0.2f), new(0.09f, 0.2f))])
            .Flaps(Sand, 0.25f, Outlines.Egg(0.36f, 0.24f), 90, 270).Hides(Side, 0, 0.25f, Finds.Foliage(Tomato, 0.16f), 120),
        .. Head,
    ];

    public static Block[] Head =>
    [
        .. Prickles.Collar(Cocoa, 0.72f, 0.42f, Enumerable.Range(-5, 11).Select(i => 22 * i)).Move(0, 0.92f, 0.26f),
        Turned(new(0.7f, 0), new(0.6f, 0.16f), new(0.42f, 0.3f), new(0.2f, 0.42f), new(0, 0.47f)).Along(Axis.Front).At(0, 0.92f, 0.41f)
            .Paint(Cream).Tip(Cream, 0.84f)
            .Face(Cap, 0, 0.06f, [.. Faces.Eyes(0.27f, 0.09f), .. Faces.Cheeks(0.32f, 0.1f), Oval(Ink, 0, -0.08f, 0.1f, 0.08f),
                Bow(Ink, 0, -0.17f, 0.1f)]),
    ];
}
