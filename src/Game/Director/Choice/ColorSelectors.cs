using static Velkora.Game.Director.AlgorithmCompromise;

namespace Velkora.Game.Director;

/// <summary>
/// Ways to pick a colour from the solutions of a board. All ranges are inclusive, and a tie goes to the first solution. The score
/// of the pick is reported through a ref parameter. If there is no pick, it stays unchanged unless the selector says otherwise.
/// </summary>
public static class ColorSelectors
{
    /// <summary>The score up to which a colour takes no effort.</summary>
    const int Trivial = 10;

    extension(ColorMap<Solution> solutions)
    {
        public MyColor? GetEasiestUnsolvableNextColor(ref int solutionDiff, int minDiff, int maxDiff) =>
            Report(Easiest(Unsolvable(solutions, minDiff, maxDiff)), ref solutionDiff);

        /// <summary>Picks the easiest colour that can't be filled, by layers and blockers. It doesn't report a score.</summary>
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

        /// <summary>Picks the hardest colour, solvable or not. A score below 0 counts as no pick, and is reported as -1.</summary>
        public MyColor? GetHardestColor(ref int colorDiff) => ReportUnlessNegative(Hardest(solutions.Values), ref colorDiff);

        public MyColor? GetHardestColor2(ref int colorDiff, int minLayer, int maxLayer, int minPre, int maxPre) =>
            ReportUnlessNegative(
                Hardest(solutions.Values.Where(each => each.IsSolutionInRange(minLayer, maxLayer, minPre, maxPre))), ref colorDiff);

        /// <summary>Picks the easiest colour that takes a screw out of the free spots.</summary>
        public MyColor? ReleaseFreeSpot(ref int diff) =>
            Report(Easiest(Solvable(solutions).Where(each => each.takeFromFree > 0)), ref diff);

        public MyColor? GetHardestSolvableNextColor(
            ColorMap<int> activeColors, ref int diff, int minDiff, int maxDiff, AlgorithmCompromise compromise) =>
            Report(HardestSolvable(solutions, activeColors, Band.OfScores(minDiff, maxDiff), compromise), ref diff);

        /// <summary>Picks the hardest colour that can be filled, by layers and blockers. If there is none, it reports -100.</summary>
        public MyColor? GetHardestSolvableNextColor2(
            ColorMap<int> activeColors, ref int diff, int minLayer, int maxLayer, int minPre, int maxPre, AlgorithmCompromise compromise)
        {
            diff = Solution.Unassigned;
            var band = Band.OfDepths(minLayer, maxLayer, minPre, maxPre);
            return Report(HardestSolvable(solutions, activeColors, band, compromise), ref diff);
        }

        /// <summary>Picks the easiest solvable colour. Reports if it had to accept an easier or a harder one than requested.</summary>
        public MyColor? GetEasiestSolvableNextColor(ref AlgorithmCompromise compromise, int minDiff, int maxDiff)
        {
            var kept = Band.OfScores(minDiff, maxDiff).Keep(Solvable(solutions), ref compromise);
            return (compromise == Easier ? Hardest(kept) : Easiest(kept))?.color;
        }

        /// <summary>
        /// Picks the hardest colour whose box the player can fill. This may take help from new boxes, which arrive as others are filled.
        /// </summary>
        public MyColor? GetHardestSolvableWithHelpNextColor(BoardState board, int minDiff, int maxDiff) =>
            Hardest(Valid(solutions).Where(Band.OfScores(minDiff, maxDiff).Inside)
                .Where(each => board.CanScrewsBeSolved(each.screws, saveWithNextBox: true, boxesToSave: [])))?.color;
    }

    /// <summary>Returns the valid solutions, or none at all if no colour scores 0 or more.</summary>
    static IEnumerable<Solution> Valid(ColorMap<Solution> solutions) =>
        solutions.Values.Any(each => each.difficultyScore >= 0) ? solutions.Values.Where(each => each.isValid) : [];

    static List<Solution> Solvable(ColorMap<Solution> solutions) => [.. Valid(solutions).Where(each => each.isSolvable)];

    static List<Solution> Unsolvable(ColorMap<Solution> solutions, int minDiff, int maxDiff) =>
        [.. Valid(solutions).Where(each => !each.isSolvable).Where(Band.OfScores(minDiff, maxDiff).Inside)];

    /// <summary>Returns the solutions with a screw closest to the surface.</summary>
    static List<Solution> Nearest(List<Solution> solutions, int shallowest, int deepest)
    {
        for (int layer = 0; layer <= shallowest; layer++)
            if (solutions.FindAll(each => each.IsRealistic(layer, deepest)) is { Count: > 0 } kept) return kept;
        return [];
    }

    /// <summary>
    /// Picks the hardest colour that can be filled. If even that takes no effort, picks the one with the most screws left instead.
    /// </summary>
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

    /// <summary>The range of difficulty that is wanted, and what lies on either side of it.</summary>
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

        /// <summary>
        /// Returns the solutions inside the range. If there are none and a compromise is allowed, returns those on its side, or else all
        /// of them. The compromise is then changed to say where they lie.
        /// </summary>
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
