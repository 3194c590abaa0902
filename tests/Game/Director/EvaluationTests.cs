using Velkora.Content.Levels;
using Velkora.Game.Director;

namespace Velkora.Game.Tests.Director;

public sealed class EvaluationTests
{
    [Theory]
    [InlineData("", "21100", 3)]
    [InlineData("Y", "1000", 2)]
    [InlineData("YG", "100", 1)]
    [InlineData("YGG", "00", 0)]
    public void Screws_move_closer_to_the_surface_as_the_ones_above_them_are_removed(string taken, string layers, int beforeDeepest)
    {
        var board = PaperBoard.Of("R/GG/Y B", "YG", taken);
        Assert.Equal((layers, beforeDeepest), (board.Layers(), board.Screws[0].Node.preScrews.Count));
    }

    /// <summary>Plate n is held by screw n, and lies over the screws that name it.</summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(1, 0, 0)]
    [InlineData(1, 2, 0)]
    public void Screws_that_block_each_other_in_a_ring_are_reported_and_released(int first, int second, int third)
    {
        var graph = new ScrewGraph { HeldPlates = [0, 1, 2, 3], Blockers = [[first], [second], [third], []] };
        var board = new PlainBoard(graph, new MyColor[4], new(seed: 1));
        var (log, errors) = (new Log(), new List<string>());
        log.Written += line => errors.Add(line.Text);
        var director = new BoxDirector(new(seed: 1), log) { difficulty = Difficulty.Normal };
        director.SetUp(board);
        foreach (var screw in board.Screws.Reverse())
        {
            director.GetSmartNextBoxColor();
            director.OnScrewRemoved(screw);
        }
        Assert.StartsWith("Circular dependency detected between screws: ", Assert.Single(errors));
    }

    /// <summary>Each colour in the order of entry, with its score, and with "!" if the free spots wouldn't be enough.</summary>
    [Theory]
    [InlineData("RRR YYY GGG", "", "R3 Y-100 G-100")]
    [InlineData("R RR/BB/BP", "", "B22 R205")]
    [InlineData("RRR BBB", "RRR", "R-3 B3")]
    [InlineData("RR R/P BBB", "RR", "B3 R9")]
    [InlineData("RRR/PP BBBB", "BBBB", "B-4 R32!")]
    [InlineData("RRR/YY BBBB", "BBBB", "B-4 Y-100 R32")]
    [InlineData("RRR/YYYY BBBB", "BBBB", "B-4 Y-100 R34!")]
    public void A_colour_scores_by_its_depth_and_by_what_is_in_its_way(string level, string taken, string expected)
    {
        var director = PaperBoard.Of(level, "YG", taken).Director;
        var solutions = director.GetGameState(director.activeScrews.InRemovalOrder()).Values;
        Assert.Equal(expected, string.Join(' ', solutions.Select(Say)));

        static string Say(Solution each) =>
            $"{PaperBoard.Say(each.color)}{each.difficultyScore}{(each.isValid && !each.isSolvable ? "!" : "")}";
    }

    [Fact]
    public void A_box_that_fills_on_the_way_can_save_a_colour()
    {
        var director = PaperBoard.Of("RRR/YYYP BBBB", "YG", "BBBB").Director;
        var (red, saved) = (director.activeScrews.FindAll(screw => screw.screwColor == MyColor.RED), new List<MyColor>());
        Assert.False(director.CanScrewsBeSolved(red, saveWithNextBox: true));
        Assert.True(director.CanScrewsBeSolved(red, saveWithNextBox: true, saved));
        Assert.Equal([MyColor.PURPLE], saved);
    }

    [Theory]
    [InlineData("YYY/P", "", 1, 1, 31, true, false)]
    [InlineData("YYY/PP BBB", "BBB", 1, 2, 32, false, false)]
    [InlineData("YYY/GG BBBB", "BBBB", 1, 2, 32, true, true)]
    [InlineData("YYY P", "Y", 0, 0, 2, true, true)]
    public void An_open_box_is_judged_by_the_screws_that_it_still_needs(
        string level, string taken, int layer, int pre, int diff, bool isSolvable, bool hasOuter)
    {
        var director = PaperBoard.Of(level, "YG", taken).Director;
        Assert.Equal(new(MyColor.YELLOW, layer, pre, diff, isSolvable), director.JudgeBoxes()[0]);
        Assert.Equal(hasOuter, director.HasOuterScrewInBox());
    }

    [Fact]
    public void Moves_are_compared_with_the_last_choice_and_poor_ones_add_up()
    {
        var board = PaperBoard.Of("Y Y/P Y/RR/N B", "YG");
        var director = board.Director;
        var rule = new DifficultyPunishConfig { d = Difficulty.Normal, mp = 1, bm = 0.5f, sm = 0.5f };
        director.difficultyConfig = new() { pc = new() { ep = true, cr = 3, df = [rule] } };
        director.StepsDiff.Add(new() { solutions = [new(MyColor.YELLOW, maxLayer: 1, preCount: 1, diff: 0, solvable: true)] });
        board.TakeAll("YPN");
        Assert.False(director.DeservesPunishment(Difficulty.Normal));
        board.TakeAll("B");
        Assert.Equal([MoveType.Good, MoveType.Sub, MoveType.Bad], director.recentMoves);
        Assert.Equal((true, false), (director.DeservesPunishment(Difficulty.Normal), director.DeservesPunishment(Difficulty.Easy)));
    }

    /// <summary>A hundred pieces with one screw each, of which this many are left.</summary>
    [Theory]
    [InlineData(Difficulty.Normal, 60, HardPatternType.Base, AlgorithmPeriod.FirstPeriod, false)]
    [InlineData(Difficulty.Normal, 40, HardPatternType.Base, AlgorithmPeriod.SecondPeriod, false)]
    [InlineData(Difficulty.Hard, 26, HardPatternType.Base, AlgorithmPeriod.ThirdPeriod, false)]
    [InlineData(Difficulty.Hard, 19, HardPatternType.Base, AlgorithmPeriod.FinalPeriod, true)]
    [InlineData(Difficulty.Easy, 12, HardPatternType.Base, AlgorithmPeriod.ForthPeriod, true)]
    [InlineData(Difficulty.Win, 5, HardPatternType.Base, AlgorithmPeriod.ForthPeriod, true)]
    [InlineData(Difficulty.SuperHard, 80, HardPatternType.Base, AlgorithmPeriod.SecondPeriod, false)]
    [InlineData(Difficulty.SuperHard, 61, HardPatternType.AlternatingHard, AlgorithmPeriod.ThirdPeriod, false)]
    [InlineData(Difficulty.SuperHard, 60, HardPatternType.AlternatingHard, AlgorithmPeriod.ThirdPeriod, true)]
    [InlineData(Difficulty.SuperHard, 50, HardPatternType.DynamicHard, AlgorithmPeriod.ForthPeriod, false)]
    public void The_period_and_the_start_of_a_forced_loss_depend_on_what_is_left(
        Difficulty difficulty, int left, HardPatternType pattern, AlgorithmPeriod period, bool turns)
    {
        var director = PaperBoard.Of(string.Join(' ', Enumerable.Repeat('Y', 100)), new('Y', 40), new('Y', 100 - left)).Director;
        (director.difficulty, director.difficultyConfig) = (difficulty, new() { hp = pattern });
        (director.PlannedProgress, director.GracePeriod) = (HardProgress._70, 2);
        Assert.Equal((period, turns, turns ? 0 : 2), (director.CurrentPeriod, director.ReachLoseCon(), director.GracePeriod));
        director.IsExempt = () => true;
        Assert.False(director.ReachLoseCon());
    }

    [Theory]
    [InlineData("YY", 30, false)]
    [InlineData("YYYY", 10, false)]
    [InlineData("YYYY", 30, true)]
    public void A_player_who_stalls_in_the_middle_of_a_level_gets_easy_boxes(string taken, int pause, bool isHelped)
    {
        var board = PaperBoard.Of("Y Y Y Y Y Y Y Y Y Y", "YYY", taken);
        board.Director.difficultyConfig = new() { es = true, st = 20 };
        board.Director.OnScrewRemoved(board.Screws[0], pause);
        Assert.Equal(isHelped, board.Director.GracePeriod is 3 or 4);
    }
}
