using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Cottage
{
    /// <summary>A cottage for the very first level, with hardly more than one plate on each wall.</summary>
    [Level(1, "cottage")]
    public static Thing Plain() => new([.. Grounds.Lawn(1.08f), .. House]);

    public static Block[] House =>
    [
        Cuboid(1.16f, 0.72f, 0.94f).At(0, 0, 0).Paint(Cream).Cover(new(1, 1, Cream), Front, Back, Left, Right)
            .Plate(Front, Cocoa, -0.22f, -0.08f, Outlines.Door(0.32f, 0.52f)).Showing(Pictures.Heart(Rose, 0.05f).At(0, 0.15f))
            .Plate(Front, Sky, 0.26f, 0.02f, Outlines.Box(0.34f, 0.31f)).Showing(Pictures.Bars(White, 0.17f))
            .Each([Left, Right], (walls, side) => walls.Flap(side, Sky, 0, 0, Outlines.Box(0.34f, 0.3f))
                .Showing(Pictures.Bars(White, 0.17f)))
            .Print(Back, 0, -0.2f, Row(3, 0.26f, [Bar(Pine, 0, -0.08f, 0.025f, 0.16f), .. Pictures.Flower(Rose, Butter, 0.09f)]))
            .Hides(Front, 0, -0.06f, Hearth),
        Slab(1.16f, new(-0.78f, 0), new(0.78f, 0), new(0, 0.66f)).At(0, 0.74f, 0).Paint(Coral)
            .Cover(new(1, 2, Coral), 1, 2).Cover(new(1, 1, Peach), Front, Back).Print(Front, 0, 0.26f, Pictures.Porthole(White, 0.14f))
            .Each([1, 2], (roof, side) => roof.Print(side, 0, 0, [.. Tiles.At(0, -0.28f), .. Tiles, .. Tiles.At(0, 0.28f)])),
        Cuboid(0.24f, 0.5f, 0.24f).At(0.36f, 0.99f, -0.34f).Paint(Salmon),
        .. Trimmings.Steam(0.36f, 1.49f, -0.34f),
    ];

    static MarkRecipe[] Tiles => Pictures.Scales(Peach, 6, 0.095f);

    public static MarkRecipe[] Hearth =>
        [Patch(Coral, 0, 0, 0.66f, 0.54f), Shape(Coal, Outlines.Door(0.44f, 0.44f)), .. Pictures.Flame(0.15f).At(0, -0.05f)];
}
