using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class WaterWheel
{
    /// <summary>A mill whose wheel is turned by the brook.</summary>
    [Level(260, "water wheel", Scale = 1.25f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Leaf, 1.24f).Squash(1.46f, 1, 0.9f).Move(-0.04f, 0, 0), Cuboid(2.6f, 0.03f, 0.8f).At(0.2f, 0, 0.4f).Paint(Sky),
        Props.Box(Stone, 1.3f, 0.7f, 1.1f, 2).At(-0.96f, 0.03f, -0.2f).Flap(Front, Cocoa, 0, -0.04f, Outlines.Door(0.4f, 0.54f))
            .Hides(Back, 0, 0, Finds.Cog(Honey, 0.24f)),
        Props.Box(Cream, 1.3f, 0.9f, 1.1f, 2).At(-0.96f, 0.75f, -0.2f).Lined(Peach, Mint).Window(Front, 0, 0.04f).Window(Left, 0, 0.04f)
            .Each(Flanks, (room, side) => room.Print(side, 0, 0, Mirrored(Stroke(Cocoa, 0.03f, new(0.6f, -0.42f), new(0.3f, 0.42f))))),
        Props.Gable(Tomato, Cream, 1.7f, 0.7f, 1.3f).At(-0.96f, 1.67f, -0.2f),
        Tube(0.78f, 0.7f).Along(Axis.Front).At(0.94f, 1.06f, 0.1f).Paint(Toffee).Cover(new(1, 2, Sand), Cap, Foot)
            .Lined(Butter, Sky)
            .Each([Cap, Foot], (wheel, side) => wheel.Print(side, 0, 0, Spokes).Hides(side, 0, 0, Spokes).Disc(side, Cocoa, 0, 0, 0.2f)),
        .. Enumerable.Range(0, 8).Select(i => Cuboid(0.05f, 0.28f, 0.66f).At(0, 0.74f, 0).Lean(45 * i + 45).Move(0.94f, 1.06f, 0.4f)
            .Paint(Cocoa)),
        Cuboid(1, 0.1f, 0.44f).At(0.2f, 2.2f, 0.3f).Turn(0, -6).Paint(Cocoa)
            .Print(Top, 0, 0, [Bar(Sky, 0, 0, 1, 0.3f)]), Tube(0.05f, 2.24f).At(-0.12f, 0.02f, 0.46f).Paint(Cocoa),
        Bent(0.07f, 0.1f, new(0.66f, 2.26f, 0.3f), new(0.9f, 2.2f, 0.34f), new(1.02f, 2.02f, 0.36f)).Paint(Sky),
    ]);

    static MarkRecipe[] Spokes => [.. Polygon.Round(0.74f, 8).Select(end => Stroke(Cocoa, 0.035f, Vector2.Zero, end))];
}
