using Velkora.Game.Board;

namespace Velkora.Content.Levels;

// Lets a variant reuse blocks of the thing that it is based on.
public sealed partial class Block
{
    /// <summary>Whether a variant has taken this block over from another thing.</summary>
    public bool IsBorrowed { get; private set; }

    /// <summary>Replaces tints in the wood, the plates and the prints. The highlights in eyes stay white.</summary>
    public Block Dye(params (Tint From, Tint To)[] dyes)
    {
        tint = Dyed(tint);
        foreach (var (face, skin) in Skins)
            Skins[face] = skin with { Tints = [.. skin.Tints.Select(Dyed)], Inside = skin.Inside?.Select(Dyed).ToArray() };
        foreach (var detail in Details) detail.tint = Dyed(detail.tint);
        foreach (var print in prints)
            foreach (var mark in print.marks.Where(mark => !(print.isFace && mark.tint == Tint.White)))
                mark.tint = Dyed(mark.tint);
        return this;

        Tint Dyed(Tint old) => dyes.FirstOrDefault(dye => dye.From == old, (From: old, To: old)).To;
    }

    /// <summary>Marks the block as taken over from another thing, and replaces the pictures hidden under its plates.</summary>
    public Block Borrow(MarkRecipe[] hidden)
    {
        var places = Array.FindAll(prints, print => print.shell < 0 && Skins.ContainsKey(print.face));
        prints = [.. prints.Except(places)];
        foreach (var place in places) AddPrint(place, hidden);
        IsBorrowed = true;
        return this;
    }
}
