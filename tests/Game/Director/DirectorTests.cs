using Velkora.Content.Levels;
using Velkora.Game.Board;
using Velkora.Game.Director;
using Velkora.Game.Tests.Board;

namespace Velkora.Game.Tests.Director;

/// <summary>Tests the director in the running game.</summary>
public sealed class DirectorTests
{
    const int HardLevel = 12;

    static ScrewSmartBoxGenerator Generator => ScrewSmartBoxGenerator.Instance!;
    static ScrewGameManager Board => ScrewGameManager.Instance!;

    [Fact]
    public void The_director_chooses_the_boxes_of_an_ordinary_level_and_records_the_win()
    {
        using var game = RunningGame.Start(level: 2);
        Assert.Equal(Board.AllBoxesColor().Cast<MyColor?>(), Generator.Director.StepsDiff.Select(step => step.solutions[^1].solutionColor));
        Play(game, Bots.Careful, until: () => Board.IsGameEnd);
        Assert.InRange(Generator.Director.StepsDiff.Count(step => step.solutions[^1].solutionColor != null), 5, Board.initialScrewCnt / 3);
        var attempt = PipelineDataManager.Instance[2]!.PipelineData!;
        Assert.Equal((true, Difficulty.EarlyLevel, 0), (attempt.IsWon, attempt.difficulty, Generator.GetActiveScrewsCount()));
    }

    [Fact]
    public void A_copy_of_the_board_can_be_played_out_while_the_board_stays_as_it_is()
    {
        using var game = new BoardGame("YY/R Y/RB GG/B RBG", "YG");
        game.Tap("B");
        var (copy, before) = (Generator.TakeSnapshot(), (game.State, Board.Layers()));
        for (int box = 0; box < 4; box++) Assert.True(copy.TrySolve([]));
        Assert.Equal((0, before), (copy.activeScrewCount, (game.State, Board.Layers())));
    }

    [Fact]
    public void A_hard_level_lets_the_player_win_at_the_third_try_and_just_looking_at_it_does_not_count()
    {
        using var game = RunningGame.Start(HardLevel);
        Play(game, Bots.Careful, until: () => Board.HasStarted);
        game.Leave();
        game.Restart();
        var met = new List<Difficulty> { Generator.Difficulty };
        for (int loss = 0; loss < 2; loss++)
        {
            Play(game, Bots.Careful, until: () => Board.screwLeftCnt < Board.initialScrewCnt * 0.75f);
            Play(game, Clumsy, until: () => Board.IsGameEnd);
            game.GiveUp();
            game.Restart();
            met.Add(Generator.Difficulty);
        }
        Assert.Equal([Difficulty.Hard, Difficulty.Normal, Difficulty.Win], met);
        Play(game, Bots.Careful, until: () => Board.IsGameEnd);
        Assert.Equal(HardLevel + 1, PlayerStatus.Instance.Level);
    }

    [Theory]
    [InlineData(Difficulty.Hard, false, 0, Difficulty.Easy, 0)]
    [InlineData(Difficulty.Hard, true, 0, Difficulty.Hard, 2)]
    [InlineData(Difficulty.Normal, true, 100, Difficulty.Easy, 2)]
    [InlineData(Difficulty.SuperHard, false, 100, Difficulty.SuperHard, 2)]
    public void A_booster_makes_the_level_easier(Difficulty before, bool isKnown, int chance, Difficulty after, int grace)
    {
        using var game = new BoardGame("RRR GGG", "RG", data: new() { isTesting = true, testDifficulty = before });
        PlayerStatus.Instance.FirstUseMagnet = isKnown;
        FirebaseRemote.allBoosterSaveConfig.cf = [new() { lv = 1, bv = [new() { bt = ItemID.MagnetBooster, vl = chance }] }];
        Project.OnBoosterUse.Invoke(ItemID.MagnetBooster);
        Assert.Equal((before, after, grace), (Generator.InitialDifficulty, Generator.Difficulty, Generator.Director.GracePeriod));
    }

    [Theory]
    [InlineData(LevelType.Hard, 0, 3, false)]
    [InlineData(LevelType.Hard, 0, 4, true)]
    [InlineData(LevelType.Hard, 1, 4, false)]
    [InlineData(LevelType.SuperHard, 1, 6, true)]
    [InlineData(LevelType.Normal, 0, 6, false)]
    public void A_player_who_used_a_lot_of_help_is_spared_a_forced_loss(LevelType type, int boxes, int boosters, bool isSpared)
    {
        using var game = new BoardGame("RRR GGG", data: new() { normalLevelType = type });
        Board.BuyBoxCount = boxes;
        for (int i = 0; i < boosters; i++) Project.OnBoosterUse.Invoke(ItemID.DrillBooster);
        Assert.Equal(!isSpared, Generator.Director.ReachLoseCon());
    }

    [Fact]
    public void A_level_can_bring_its_own_plan()
    {
        var own = new DifficultyAtLevelType { t = LevelType.Easy, tg = 4, d = [new() { ld = [new(Difficulty.SuperHard, default)] }] };
        var data = new LevelData { normalLevelType = LevelType.Easy, forcedDifficulty = true, ForceDifficultyAtTarget = [own] };
        using var game = new BoardGame("RRR GGG", data: data);
        Assert.Equal((Difficulty.SuperHard, 4, 4), (Generator.Difficulty, Generator.TargetRetry, PipelineDataManager.Instance[1]!.target));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Without_a_table_or_a_plan_the_board_chooses_boxes_by_counting_screws(bool hasTable)
    {
        using var game = RunningGame.Start(level: 2, arrange: _ =>
        {
            var table = DifficultyWithSegmentConfig.Instance.AllDifficultyWithSegmentConfig;
            if (hasTable) table.GetDifficultyConfigAtSegment(SegmentType.Normal)!.dl[0].d.ForEach(plans => plans.d.Clear());
            else table.ds.Clear();
        });
        Play(game, Bots.Careful, until: () => Board.IsGameEnd);
        Assert.Equal((Difficulty.None, 0), (Generator.Difficulty, Board.screwLeftCnt));
        Assert.Equal(!hasTable, game.Host.Messages().Exists(text => text.Contains("TargetRetry")));
    }

    [Fact]
    public void The_bot_plays_a_level_over_and_over_without_changing_the_player_s_progress()
    {
        using var game = RunningGame.Start(level: 5);
        int coins = PlayerStatus.Instance.Coin;
        ScrewBot.Instance!.ActiveBot(winCount: 3, SegmentType.Easy);
        game.Until(() => !ScrewBot.isActive, seconds: 90);
        game.Run(3);
        var player = PlayerStatus.Instance;
        Assert.Equal((5, coins, 0, SegmentType.Easy), (player.Level, player.Coin, player.FirstTryWin, player.DifficultySegment));
        Assert.Equal((1, 0), (game.Runtime.Clock.Scale, PopupManager.Instance!.popupStacks.Count));
        Assert.Contains("Average retry: 1, average win rate: 1", game.Host.Messages());
    }

    [Fact]
    public void Wins_at_the_first_and_the_third_try_average_two_tries()
    {
        var results = new Results();
        foreach (bool isWon in (bool[])[true, false, false, true]) results.Count(isWon);
        Assert.Equal((2, 0.667), (results.AverageRetry, Math.Round(results.AverageWinRate, 3)));
    }

    [Fact]
    public void The_game_bot_plays_level_after_level_until_it_is_stopped()
    {
        using var game = RunningGame.Start(level: 2);
        GameBot.Instance.ActiveBot();
        game.Until(() => PlayerStatus.Instance.Level == 4, seconds: 90);
        GameBot.Instance.DeActiveBot();
        game.Run(6);
        Assert.False(Board.HasStarted);
        Play(game, Bots.Careful, until: () => Board.IsGameEnd);
        Assert.Equal(5, PlayerStatus.Instance.Level);
    }

    [Fact]
    public void A_bot_can_be_stopped_at_home()
    {
        using var game = RunningGame.Start(level: 9);
        GameBot.Instance.ActiveBot();
        game.GoHome();
        GameBot.Instance.DeActiveBot();
        Assert.Equal((false, 1), (ScrewBot.isActive, game.Host.Runtime.Clock.Scale));
    }

    /// <summary>A bot that fills the free spots with as many colours as it can.</summary>
    static IBoardScrew Clumsy(IBoard board, RandomSource random) => Bots.Free(board).MinBy(screw =>
        (board.Boxes.Any(box => box.Room > 0 && box.Color == screw.Color), board.Spots.Count(spot => spot.Screw?.Color == screw.Color)))!;

    static void Play(RunningGame game, Bot bot, Func<bool> until) => game.Until(() =>
    {
        if (!until() && !Board.IsBoxRecycling && Board.screwLeftCnt > 0) ((Screw)bot(Board, game.Runtime.Random)).RemoveScrew();
        game.Run(0.1f);
        return until();
    }, seconds: 300);
}
