namespace Velkora.Game.Director;

/// <summary>
/// The record of one choice: how hard it was to fill each open box at the time and, as the last entry, the colour that was
/// chosen.
/// </summary>
public sealed class StepDiff
{
    public List<SolutionAtStep> solutions = [];

    public bool IsStepEasy(int threshold) => solutions.Exists(entry => entry.diff <= threshold);

    public bool IsStepEasy2(int maxLayer, int maxPre) =>
        solutions.Exists(entry => entry.solvable && entry.maxLayer <= maxLayer && entry.preCount <= maxPre);
}

public readonly record struct SolutionAtStep(MyColor? solutionColor, int maxLayer, int preCount, int diff, bool solvable)
{
    /// <summary>The entry for a choice that picked no colour.</summary>
    public static SolutionAtStep None => new(null, -1, -1, -1, false);

    public static SolutionAtStep Of(Solution chosen) =>
        new(chosen.color, chosen.maxLayerCount, chosen.preCount, chosen.difficultyScore, chosen.isSolvable);
}
