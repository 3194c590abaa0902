namespace Velkora.Game.Director;

// The choices that the strategies make in each period. A hard box often needs room, so a free spot is released first.
partial class BoxChoice
{
    public MyColor? EasyPick() => solutions.GetHardestSolvableNextColor(board.activeColors, ref score, 0, 10, AlgorithmCompromise.Harder);

    /// <summary>Alternates between boxes that score above 10 and those that don't.</summary>
    /// <param name="patience">The number of easy choices after which it tries a harder one.</param>
    public MyColor? AlternateAt10(int patience)
    {
        if (!board.LastStepHasEasy(3, 10)) return EasyPick();
        var pick = HardestWithin(new(1, 2, 3), evenIfTight: true);
        if (score > 10) return pick;
        if (NeedsRoom(easySteps: 3, 10, spots: 5)) return Release() ?? pick;
        return board.LastStepHasHard(patience, 10) ? pick : HardestWithin(new(1, 2, 2), evenIfTight: false) ?? pick;
    }

    /// <param name="rest">The limits after three hard choices.</param>
    /// <param name="push">The limits after five easy ones.</param>
    public MyColor? AlternateAt20(BoxLimits rest, BoxLimits first, BoxLimits push)
    {
        if (!board.LastStepHasEasy(3, 20)) return HardestWithin(rest, evenIfTight: true);
        var pick = HardestWithin(first, evenIfTight: true);
        if (score > 20) return pick;
        if (NeedsRoom(easySteps: 2, 20, spots: 3) || NeedsRoom(easySteps: 3, 20, spots: 4)) return Release() ?? pick;
        return board.LastStepHasHard(5, 20) ? pick : HardestWithin(push, evenIfTight: false) ?? pick;
    }

    /// <summary>Chooses one of the last boxes. While an open box can be filled, the new one may be a trap.</summary>
    public MyColor? FinalPick(BoxLimits limits, Func<MyColor?> trap)
    {
        var pick = HardestWithin(limits, evenIfTight: false);
        int highest = HighestScore(layer: 2, pre: 4);
        if (FallsShort(20, highest) && NeedsRoom(easySteps: 1, 20, spots: 3)) return Release();
        if (FallsShort(100, highest) && NeedsRoom(easySteps: 3, 100, spots: 4)) return Release();
        return CanFillABox ? trap() : pick;
    }

    /// <summary>Picks the easiest colour that can't be filled, or else the hardest one that can.</summary>
    public MyColor? Trap() => EasiestUnsolvable(shallowest: 1) ?? HardestSolvable();

    public MyColor? SuperHardOpening() => HardestWithin(new(1, 3, 3), evenIfTight: true);

    public MyColor? SuperHardMiddle()
    {
        var pick = SuperHardOpening();
        int highest = HighestScore(layer: 1, pre: board.RealisticMaxPre(3, 2, positive: true) + 1);
        if (score > 10) return pick;
        if (!board.LastStepHasHard(3, 10)) return HardestWithin(new(1, 4, 2), evenIfTight: false) ?? pick;
        return highest > 10 && NeedsRoom(easySteps: 5, 10, spots: 2) ? Release() ?? pick : pick;
    }

    public MyColor? SuperHardLate()
    {
        bool hasEasyBox = openBoxes.Exists(box => box is { solvable: true } and ({ maxLayer: < 2 } or { maxLayer: 2, preCount: < 4 }));
        if (hasEasyBox && EasiestOrHardestUnsolvable(shallowest: 1) is { } trap) return trap;

        var pick = HardestWithin(new(1, 5, 1), evenIfTight: true);
        int highest = HighestScore(layer: 1, pre: board.RealisticMaxPre(5, 1, positive: true) + 1);
        var harder = score <= 20 && !board.LastStepHasHard(3, 20) ? HardestWithin(new(2, 3, 1), evenIfTight: false) : null;
        bool releases = FallsShort(20, highest) && (NeedsRoom(easySteps: 3, 20, spots: 2) || NeedsRoom(easySteps: 5, 20, spots: 3));
        return (releases ? Release() : harder) ?? pick;
    }

    public MyColor? SuperHardTrap() => EasiestOrHardestUnsolvable(shallowest: 2) ?? HardestSolvable();

    MyColor? EasiestOrHardestUnsolvable(int shallowest) =>
        board.Random.Range(0, 1) == 1 ? HardestUnsolvable() : EasiestUnsolvable(shallowest);

    /// <summary>Whether the pick scores no higher than the threshold, although another colour would.</summary>
    bool FallsShort(int threshold, int highest) => score <= threshold && highest > threshold;

    /// <summary>Whether the given number of choices in a row were easy, while no more than the given number of spots are free.</summary>
    bool NeedsRoom(int easySteps, int threshold, int spots) =>
        HasMercy && !board.LastStepHasHard(easySteps, threshold) && board.freeSpotLeft <= spots;
}
