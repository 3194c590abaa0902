using Velkora.Content.Levels;
using Velkora.Game.Director;

namespace Velkora.Game.Tests.Director;

public sealed class SolverTests : IDisposable
{
    readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(Difficulty.None, false)]
    [InlineData(Difficulty.Normal, false)]
    [InlineData(Difficulty.Hard, true)]
    public void The_solver_clears_a_copy_in_an_order_that_the_board_allows(Difficulty difficulty, bool isRandom)
    {
        var board = PaperBoard.Of("YY/R/G Y/RB GG/B RB", "YG");
        var (copy, answer, layers) = (CopyOf(board), new List<int>(), board.Layers());
        copy.difficulty = difficulty;
        for (int step = 0; step < 5; step++) Assert.True(isRandom ? copy.TrySolveRandom(answer) : copy.TrySolve(answer));
        Assert.Equal((0, 0, 5, layers), (copy.activeScrewCount, copy.activeLevelObjectCount, copy.freeSpotLeft, board.Layers()));
        Assert.Equal(difficulty != Difficulty.None, copy.StepsDiff.Count > 0);

        foreach (int id in answer.Where(id => id != ScrewGameState.FromFreeSpot)) board.Take(Bots.Free(board).Single(s => s.Index == id));
        Assert.True(board.IsWon);
    }

    [Theory]
    [InlineData("YYY/RR GGG/RP BBB", "BBB", null)]
    [InlineData("YY GG", "", "Not enough screw to put in box something is wrong")]
    public void The_solver_gives_up_when_no_box_can_be_filled(string level, string taken, string? error)
    {
        var answer = new List<int>();
        Assert.False(CopyOf(PaperBoard.Of(level, "YG", taken)).TrySolve(answer));
        Assert.Equal((0, error), (answer.Count, host.Messages().Distinct().SingleOrDefault()));
    }

    static ScrewGameState CopyOf(PlainBoard board) => ScrewGameState.CloneFromGameState(
        board.Screws, board.Pieces, board.Boxes, board.Spots, board.Tray, board.Screws.Count, board.Pieces.Count);
}
