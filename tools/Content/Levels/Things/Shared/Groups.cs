using Velkora.Game.Board;

namespace Velkora.Content.Levels.Things;

/// <summary>Changes several blocks at once, to put variants together.</summary>
static class Groups
{
    /// <summary>Moves a group that was drawn around the origin to its place.</summary>
    public static Block[] Move(this IEnumerable<Block> blocks, float x, float y, float z) =>
        [.. blocks.Select(block => block.Move(x, y, z))];

    public static Block[] Swivel(this IEnumerable<Block> blocks, float angle) => [.. blocks.Select(block => block.Swivel(angle))];

    /// <summary>Leans a group to the side. Only works for a group that hasn't been swivelled.</summary>
    public static Block[] Lean(this IEnumerable<Block> blocks, float angle) => [.. blocks.Select(block => block.Lean(angle))];

    /// <summary>Scales a group around the origin. Screws keep their size, so below 0.8 faces and flaps leave them no room.</summary>
    public static Block[] Sized(this Block[] blocks, float scale)
    {
        foreach (var block in blocks) block.Scale(scale);
        return blocks;
    }

    /// <summary>
    /// Adapts blocks that a variant takes over from another thing: they hide a different picture, and get different tints.
    /// </summary>
    public static Block[] Varied(this Block[] blocks, MarkRecipe[] hidden, params (Tint From, Tint To)[] dyes) =>
        [.. blocks.Select(block => block.Dye(dyes).Borrow(hidden))];

    public static Block[] Dyed(this Block[] blocks, params (Tint From, Tint To)[] dyes) => [.. blocks.Select(block => block.Dye(dyes))];

    public static Block[] Lined(this Block[] blocks, params Tint[] inside) => [.. blocks.Select(block => block.Lined(inside))];

    public static Block[] Thin(this Block[] blocks) => [.. blocks.Select(block => block.Thin())];

    public static Block[] Shallow(this Block[] blocks) => [.. blocks.Select(block => block.Shallow())];
}
