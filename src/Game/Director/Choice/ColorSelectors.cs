using static Velkora.Game.Director.AlgorithmCompromise;

namespace Velkora.Game.Director;

/// <summary>
/// Ways to pick one colour out of the solutions of a board. All ranges include their ends, and a tie goes to the first solution.
/// The score of the pick is reported; without a pick the figure stays as it was, unless a selector says otherwise.
/// </summary>
public static class ColorSelectors
{
    /// <summary>Up to this score a colour is no work at all.</summary>
    const int Trivial = 10;

    extension(ColorMap<Solution> solutions)
    {
        public MyColor? GetEasiestUnsolvableNextColor(ref int solutionDiff, int minDiff, int maxDiff) =>
            Report(Easiest(Unsolvable(solutions, minDiff, maxDiff)), ref solutionDiff);

        /// <summary>Reports no score.</summary>
        public MyColor? GetEasiestUnsolvableNextColor2(int minLayer, int maxLayer, int minPre, int maxPre) =>
            Easiest(Valid(solutions).Where(each => !each.isSolvable && each.IsSolutionInRange(minLayer, maxLayer, minPre, maxPre)))?.color;

        public MyColor? GetHardestUnsolvableNextColor(ref int solDiff, int minDiff, int maxDiff) =>
            Report(Hardest(Unsolvable(solutions, minDiff, maxDiff)), ref solDiff);

        public MyColor? GetRealisticEasiestUnsolvableNextColor(
            ref int diff, int minDiff, int maxDiff, int realisticMinThreshold, int realisticMaxThreshold) =>
            Report(Easiest(Nearest(Unsolvable(solutions, minDiff, maxDiff), realisticMinThreshold, realisticMaxThreshold)), ref diff);

        public MyColor? GetRealisticHardestUnsolvableNextColor(
            ref int diff, int minDiff, int maxDiff, int realisticMinThreshold, int realisticMaxThreshold) =>
            Report(Hardest(Nearest(Unsolvable(solutions, minDiff, maxDiff), realisticMinThreshold, realisticMaxThreshold)), ref diff);

        /// <summary>Solvable or not. A pick below 0 is none, and reported as -1.</summary>
        public MyColor? GetHardestColor(ref int colorDiff) => ReportUnlessNegative(Hardest(solutions.Values), ref colorDiff);

        public MyColor? GetHardestColor2(ref int colorDiff, int minLayer, int maxLayer, int minPre, int maxPre) =>
            ReportUnlessNegative(
                Hardest(solutions.Values.Where(each => each.IsSolutionInRange(minLayer, maxLayer, minPre, maxPre))), ref colorDiff);

        /// <summary>The easiest colour that takes a screw out of the free spots.</summary>
        public MyColor? ReleaseFreeSpot(ref int diff) =>
            Report(Easiest(Solvable(solutions).Where(each => each.takeFromFree > 0)), ref diff);

        public MyColor? GetHardestSolvableNextColor(
            ColorMap<int> activeColors, ref int diff, int minDiff, int maxDiff, AlgorithmCompromise compromise) =>
            Report(HardestSolvable(solutions, activeColors, Band.OfScores(minDiff, maxDiff), compromise), ref diff);

        /// <summary>Without a pick it reports -100.</summary>
        public MyColor? GetHardestSolvableNextColor2(
            ColorMap<int> activeColors, ref int diff, int minLayer, int maxLayer, int minPre, int maxPre, AlgorithmCompromise compromise)
        {
            diff = Solution.Unassigned;
            var band = Band.OfDepths(minLayer, maxLayer, minPre, maxPre);
            return Report(HardestSolvable(solutions, activeColors, band, compromise), ref diff);
        }

        /// <summary>Reports to which side it had to give way.</summary>
        public MyColor? GetEasiestSolvableNextColor(ref AlgorithmCompromise compromise, int minDiff, int maxDiff)
        {
            var kept = Band.OfScores(minDiff, maxDiff).Keep(Solvable(solutions), ref compromise);
            return (compromise == Easier ? Hardest(kept) : Easiest(kept))?.color;
        }

        /// <summary>Counts on the boxes that follow those which fill on the way.</summary>
        public MyColor? GetHardestSolvableWithHelpNextColor(BoardState board, int minDiff, int maxDiff) =>
            Hardest(Valid(solutions).Where(Band.OfScores(minDiff, maxDiff).Inside)
                .Where(each => board.CanScrewsBeSolved(each.screws, saveWithNextBox: true, boxesToSave: [])))?.color;
    }

    /// <summary>None at all, when no colour scores 0 or more.</summary>
    static IEnumerable<Solution> Valid(ColorMap<Solution> solutions) =>
        solutions.Values.Any(each => each.difficultyScore >= 0) ? solutions.Values.Where(each => each.isValid) : [];

    static List<Solution> Solvable(ColorMap<Solution> solutions) => [.. Valid(solutions).Where(each => each.isSolvable)];

    static List<Solution> Unsolvable(ColorMap<Solution> solutions, int minDiff, int maxDiff) =>
        [.. Valid(solutions).Where(each => !each.isSolvable).Where(Band.OfScores(minDiff, maxDiff).Inside)];

    /// <summary>Those that show a screw nearest to the surface.</summary>
    static List<Solution> Nearest(List<Solution> solutions, int shallowest, int deepest)
    {
        for (int layer = 0; layer <= shallowest; layer++)
            if (solutions.FindAll(each => each.IsRealistic(layer, deepest)) is { Count: > 0 } kept) return kept;
        return [];
    }

    /// <summary>Where even the pick is no work, the colour with the most screws left comes instead.</summary>
    static Solution? HardestSolvable(ColorMap<Solution> solutions, ColorMap<int> activeColors, Band band, AlgorithmCompromise compromise)
    {
        var kept = band.Keep(Solvable(solutions), ref compromise);
        var pick = compromise == Harder ? Easiest(kept) : Hardest(kept);
        return pick?.difficultyScore <= Trivial ? kept.MaxBy(each => activeColors.Of(each.color!.Value)) : pick;
    }

    static Solution? Easiest(IEnumerable<Solution> solutions) => solutions.MinBy(each => each.difficultyScore);
    static Solution? Hardest(IEnumerable<Solution> solutions) => solutions.MaxBy(each => each.difficultyScore);

    static MyColor? Report(Solution? pick, ref int score)
    {
        if (pick != null) score = pick.difficultyScore;
        return pick?.color;
    }

    static MyColor? ReportUnlessNegative(Solution? pick, ref int score)
    {
        if (pick is not { difficultyScore: < 0 }) return Report(pick, ref score);
        score = -1;
        return null;
    }

    /// <summary>How hard a colour is wanted, and what lies to either side of that.</summary>
    sealed record Band(Func<Solution, bool> Inside, Func<Solution, bool> Below, Func<Solution, bool> Above)
    {
        public static Band OfScores(int min, int max) => new(
            each => min <= each.difficultyScore && each.difficultyScore <= max,
            each => each.difficultyScore <= min,
            each => each.difficultyScore >= max);

        public static Band OfDepths(int minLayer, int maxLayer, int minPre, int maxPre) => new(
            each => each.IsSolutionInRange(minLayer, maxLayer, minPre, maxPre),
            each => each.IsSolutionInRange(0, maxLayer, 0, maxPre),
            each => each.maxLayerCount >= minLayer && each.preCount >= minPre);

        /// <summary>Those inside; else, with a compromise, those on its side, or all. It is then changed to say where they lie.</summary>
        public List<Solution> Keep(List<Solution> solutions, ref AlgorithmCompromise compromise)
        {
            if (solutions.Count == 0) return solutions;
            if (solutions.Any(Inside)) compromise = None;
            var kept = solutions.Where(compromise switch { Easier => Below, Harder => Above, _ => Inside }).ToList();
            if (kept.Count > 0 || compromise == None) return kept;
            compromise = compromise == Easier ? Harder : Easier;
            return solutions;
        }
    }
}
