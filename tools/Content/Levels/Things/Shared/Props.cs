using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

/// <summary>Plain, plated blocks for the surroundings of a variant. Each has its foot at height 0.</summary>
static class Props
{
    /// <summary>A box with plates on its four walls, with this many side by side at the front and the back.</summary>
    public static Block Box(Tint tint, float width, float height, float length, int columns = 1) =>
        Cuboid(width, height, length).At(0, 0, 0).Paint(tint).Cover(new(1, columns, tint), Flanks).Cover(new(1, 1, tint), Ends)
            .Lined(Cream, Sky);

    /// <summary>A tub with one row of plates around it.</summary>
    public static Block Tub(Tint tint, float radius, float height, float top, int columns) =>
        Tube(radius, height, top).Paint(tint).Cover(new(1, columns, tint)).Lined(Cream, Mint);

    /// <summary>A roof whose gable faces the player.</summary>
    public static Block Gable(Tint tiles, Tint wall, float width, float height, float length) =>
        Slab(length, new(-width / 2, 0), new(width / 2, 0), new(0, height)).Paint(tiles)
            .Cover(new(1, 1, tiles), 1, 2).Cover(new(1, 1, wall), Flanks).Thin();

    /// <summary>A flat block with a plate on each side.</summary>
    public static Block Board(Tint tint, float width, float height) =>
        Cuboid(width, height, 0.08f).At(0, 0, 0).Paint(tint).Cover(new(1, 1, tint), Flanks).Thin();

    /// <summary>A window with crossbars, which swings.</summary>
    public static Block Window(this Block wall, int face, float x, float y, Tint pane = Sky) =>
        wall.Flap(face, pane, x, y, Outlines.Box(0.34f, 0.3f)).Showing(Pictures.Bars(White, 0.17f));

    /// <summary>A printed window with something hanging in front of it.</summary>
    public static Block Window(this Block wall, int face, float y, Tint bar, Hanging what) =>
        wall.Print(face, 0, y - 0.22f,
            [Marks.Patch(White, 0, 0, 0.6f, 0.46f), Marks.Patch(Sky, 0, 0, 0.52f, 0.38f), .. Pictures.Bars(White, 0.2f)])
            .Hang(face, bar, 0, y, what);

    /// <summary>A small bare companion that is all head, with a face.</summary>
    public static Block Tot(Tint tint, float radius, float angle = 15) =>
        Ball(radius).Paint(tint).Print(Side, 0, 1.1f * radius, Faces.Happy(0.36f * radius, 0.16f * radius, Coral), angle);
}
