using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Hedgehog
{
    /// <summary>It carries an apple home.</summary>
    [Level(91, "hedgehog", Scale = 1.1f)]
    public static Thing Plain() => new(
    [
        Grounds.Mat(Butter, 1.1f).Squash(1, 1, 1.2f),
        .. Body,
        .. Trimmings.Berry(Tomato, 0.22f).Move(0, 1.6f, -0.1f),
    ]);

    public static Block[] Body =>
    [
        .. Four((x, z) => Bent(0.12f, 0.14f, new(x * 0.36f, 0.24f, z * 0.28f), new(x * 0.4f, 0.1f, z * 0.34f)).Paint(Peach)),
        Smooth(new(0.3f, 0), new(0.64f, 0.3f), new(0.74f, 0.7f), new(0.72f, 1.06f)).Along(Axis.Front).At(0, 0.92f, -0.72f).Paint(Cocoa)
            .Cover(new(2, 6, Cocoa) { IsPillared = true }).Lined(Toffee).Flaps(Toffee, 0.62f, Outlines.Egg(0.34f, 0.24f), 60, 300)
            .Hides(Side, 0, 0.6f, Finds.Foliage(Tomato, 0.2f), 90),
        Turned(new(0.68f, 0), new(0.58f, 0.16f), new(0.4f, 0.3f), new(0.2f, 0.4f), new(0, 0.44f)).Along(Axis.Front).At(0, 0.92f, 0.42f)
            .Paint(Cream).Tip(Cream, 0.8f)
            .Face(Cap, 0, 0.06f, [.. Faces.Eyes(0.27f, 0.09f), .. Faces.Cheeks(0.32f, 0.1f), Oval(Ink, 0, -0.1f, 0.09f, 0.07f),
                Bow(Ink, 0, -0.17f, 0.1f)]),
        .. from i in Enumerable.Range(-4, 9) select Spike(Toffee, 27 * i, 0.7f, 0.38f),
        .. from z in new[] { 0.04f, -0.26f }
           from angle in new[] { -90, -30, 30, 90 }
           select Spike(Cocoa, angle, 0.7f + 0.2f * z, z),
    ];

    /// <summary>It points away from the middle of the body, and a little backwards.</summary>
    static Block Spike(Tint tint, float angle, float away, float z) =>
        Tube(0.13f, 0.46f, 0.02f).Turn(-14, 0).At(0, away, z).Lean(angle).Move(0, 0.92f, 0).Paint(tint);
}
