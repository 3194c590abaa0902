using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Stable
{
    /// <summary>A stable with two horses looking over their doors.</summary>
    [Level(185, "stable", Scale = 1.2f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Sand, 1.3f).Squash(1.4f, 1, 1).Move(0, 0, 0.1f),
        Props.Box(Teal, 2.4f, 1.2f, 1.1f, 2).Lined(Butter, Cream)
            .Each(Ends, (wall, side) => wall.Hang(side, Cocoa, 0, 0.34f, Hangings.Lantern))
            .Each([-0.6f, 0.6f], (wall, x) => wall.Face(Front, x, 0.22f, Horse(x < 0 ? Toffee : White))
                .Flap(Front, Cocoa, x, -0.36f, Outlines.Box(0.66f, 0.4f)).Showing(Barn.Brace.At(0, 0, 0.55f)))
            .Print(Back, 0, 0.06f, Row(2, 1.2f, [Patch(White, 0, 0, 0.56f, 0.5f), .. Pictures.Pane(0.46f, 0.4f)]))
            .Hides(Back, 0, 0, Row(3, 0.5f, Pictures.Chick(White, 0.18f))),
        Slab(2.6f, new(-0.8f, 0), new(0.8f, 0), new(0.14f, 0.66f), new(-0.14f, 0.66f)).Turn(0, 0, 90).At(0, 1.22f, 0).Paint(Coral)
            .Cover(new(1, 3, Coral), 1, 3).Cover(new(1, 1, Cream), Flanks).Lined(Sand, Sky)
            .Each([1, 3], (roof, side) => roof.Print(side, 0, 0, [.. Well.Tiles.At(0, -0.2f, 1.5f), .. Well.Tiles.At(0, 0.14f, 1.5f)])),
        Cuboid(0.44f, 0.36f, 0.26f).At(0, 1.88f, 0).Paint(White).Print(Front, 0, 0, [Bow(Slate, 0, 0.04f, 0.1f, 0.03f)]),
        Upright(0.26f, Outlines.Box(0.64f, 0.5f)).Taper(0.1f).At(0, 2.24f, 0).Paint(Teal), .. Trimmings.Flag(Butter, 0, 2.46f, 0),
        Puck(0.22f, 0.34f).Along(Axis.Front).At(1.3f, 0.22f, 0.7f).Paint(Butter).Disc(Cap, Honey, 0, 0, 0.16f),
    ]);

    static MarkRecipe[] Horse(Tint coat) =>
    [
        Patch(Coal, 0, 0, 0.66f, 0.62f), .. Mirrored(Oval(coat, 0.13f, 0.2f, 0.05f, 0.1f)), Oval(coat, 0, -0.02f, 0.19f, 0.24f),
        Oval(Rose, 0, -0.19f, 0.18f, 0.11f), .. Mirrored(Dot(Cocoa, 0.07f, -0.18f, 0.022f)), .. Faces.Eyes(0.1f, 0.042f)
            .At(0, 0.03f), Oval(Cocoa, 0, 0.19f, 0.07f, 0.08f),
    ];
}
