using Velkora.Game.Board;

namespace Velkora.Game.Director;

// Chooses boxes on a copy of the board, with the same evaluation, selectors and strategies as in play.
partial class ScrewSmartBoxGenerator
{
    public ScrewGameState TakeSnapshot()
    {
        IBoard live = board;
        return ScrewGameState.CloneFromGameState(
            live.Screws, live.Pieces, live.Boxes, live.Spots, live.Tray, Director.allScrewsCount, Director.allLevelObjectCount,
            Director.activeColors, Director.StepsDiff, Director.firstReachedLoseCon,
            (Director.firstPeriodThreshold, Director.secondPeriodThreshold, Director.thirdPeriodThreshold));
    }

    public static MyColor? GetNextColorThreadSafe(ScrewGameState state)
    {
        if (GetSmartNextColorThreadSafe(state) is { } color) return color;
        List<MyColor> waiting = [.. state.freeColors, .. state.storageColors];
        var reachable = state.GetScrewColorRealisticThreadSafe().Concat(waiting);
        return ColorRule.Next(state.boxes, state.activeScrews.Select(screw => screw.screwColor).Concat(waiting), reachable, state.Random);
    }

    /// <summary>Returns the director's choice for a copy of the board. It only makes one for the difficulties Normal and Hard.</summary>
    public static MyColor? GetSmartNextColorThreadSafe(ScrewGameState state) =>
        state.difficulty is Difficulty.Normal or Difficulty.Hard
            ? new BoxChoice(state, GetColorSolution(state), Strategy.Of(state.difficulty)!).Make()
            : null;

    public static ColorMap<Solution> GetColorSolution(ScrewGameState state) =>
        state.GetGameState(state.activeScrews = state.activeScrews.InRemovalOrder());
}
