namespace Velkora.Content.Levels;

/// <summary>What a level shows, before plates cover it.</summary>
public sealed record Thing(params IEnumerable<Block> Blocks)
{
    /// <summary>Returns the blocks, scaled up and with more shells. These grow inwards, so the thing looks as it was drawn.</summary>
    public Block[] Grow(float scale, int moreShells, Action<string> note)
    {
        List<Block> blocks = [.. Blocks];
        foreach (var block in blocks) block.Scale(scale);
        var joints = Space.Joints(blocks);
        foreach (var (number, block) in blocks.Index().Where(each => each.Item.TakesShells).ToList())
        {
            blocks.AddRange(block.AddInnerShells(moreShells));
            if (block.InnerShells < moreShells) note($"{Names.Of(block, number)} is too slim for shell {block.InnerShells + 2}");
        }
        AddDowels(blocks, joints);
        return [.. blocks];
    }

    /// <summary>Adds dowels between blocks that no longer touch, now that their wood is cut back to make room for more shells.</summary>
    static void AddDowels(List<Block> blocks, HashSet<int>[] before)
    {
        var joints = Space.Joints(blocks);
        for (int i = 0; i < before.Length; i++)
            foreach (int other in before[i].Where(other => blocks[other].InnerShells > 0).Order())
            {
                if (Space.JoinedTo(i, joints).Contains(other)) continue;
                blocks.Add(blocks[i].DowelTo(blocks[other]));
                joints[i].Add(other);
                joints[other].Add(i);
            }
    }
}
