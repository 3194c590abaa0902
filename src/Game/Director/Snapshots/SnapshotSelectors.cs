namespace Velkora.Game.Director;

/// <summary>The selectors under the names that are used for a copy of the board. They depend only on their arguments.</summary>
public static class SnapshotSelectors
{
    extension(ColorMap<Solution> solutions)
    {
        public MyColor? GetEasiestUnsolvableNextColorThreadSafe(ref int solutionDiff, int minDiff, int maxDiff) =>
            solutions.GetEasiestUnsolvableNextColor(ref solutionDiff, minDiff, maxDiff);

        public MyColor? GetEasiestUnsolvableNextColorThreadSafe2(int minLayer, int maxLayer, int minPre, int maxPre) =>
            solutions.GetEasiestUnsolvableNextColor2(minLayer, maxLayer, minPre, maxPre);

        public MyColor? GetHardestUnsolvableNextColorThreadSafe(ref int solDiff, int minDiff, int maxDiff) =>
            solutions.GetHardestUnsolvableNextColor(ref solDiff, minDiff, maxDiff);

        public MyColor? GetRealisticEasiestUnsolvableNextColorThreadSafe(ref int diff, int minDiff, int maxDiff, int near, int deepest) =>
            solutions.GetRealisticEasiestUnsolvableNextColor(ref diff, minDiff, maxDiff, near, deepest);

        public MyColor? GetRealisticHardestUnsolvableNextColorThreadSafe(ref int diff, int minDiff, int maxDiff, int near, int deepest) =>
            solutions.GetRealisticHardestUnsolvableNextColor(ref diff, minDiff, maxDiff, near, deepest);

        public MyColor? GetHardestColorThreadSafe2(ref int colorDiff, int minLayer, int maxLayer, int minPre, int maxPre) =>
            solutions.GetHardestColor2(ref colorDiff, minLayer, maxLayer, minPre, maxPre);

        public MyColor? GetHardestSolvableNextColorThreadSafe(
            ColorMap<int> activeColors, ref int diff, int minDiff, int maxDiff, AlgorithmCompromise compromise) =>
            solutions.GetHardestSolvableNextColor(activeColors, ref diff, minDiff, maxDiff, compromise);

        public MyColor? GetHardestSolvableNextColorThreadSafe2(
            ColorMap<int> activeColors, ref int diff, int minLayer, int maxLayer, int minPre, int maxPre, AlgorithmCompromise compromise) =>
            solutions.GetHardestSolvableNextColor2(activeColors, ref diff, minLayer, maxLayer, minPre, maxPre, compromise);

        public MyColor? ReleaseFreeSpotThreadSafe(ref int diff) => solutions.ReleaseFreeSpot(ref diff);
    }
}
