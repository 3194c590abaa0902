using Velkora.Game.Board;
using Velkora.Game.Director;
using Velkora.Game.Events;
using Velkora.Game.LevelFlow;

namespace Velkora.Game.Tests.LevelFlow;

public sealed class LevelEndTests() : LosingGame(level: 2)
{
    const string Leave = "pause_popup_button_leave";

    /// <summary>The coins for winning the level, and for two wins in a row.</summary>
    const int Prize = 25 + 20;

    /// <summary>The player has won one level before. The result is counted after the game has been started twice more.</summary>
    [Theory]
    // The lives and the minutes of unlimited lives that are lost, the wins and losses in a row, and the coins gained.
    [InlineData("won", false, 0, 0, 2, 0, Prize)]
    [InlineData("won", true, 0, 0, 2, 0, Prize)]
    [InlineData("given up", false, 1, 0, 0, 1, 0)]
    [InlineData("given up", true, 0, 0, 0, 1, 0)]
    [InlineData("left before the first screw", false, 0, 0, 1, 0, 0)]
    [InlineData("left before the first screw", true, 0, 0, 1, 0, 0)]
    [InlineData("left", false, 1, 0, 0, 1, 0)]
    [InlineData("left", true, 0, 5, 0, 1, 0)]
    [InlineData("closed before the first screw", false, 0, 0, 1, 0, 0)]
    [InlineData("closed", false, 1, 0, 0, 1, 0)]
    [InlineData("closed", true, 0, 5, 0, 1, 0)]
    [InlineData("closed at the offer to play on", false, 1, 0, 0, 1, 0)]
    [InlineData("closed at the last question", false, 1, 0, 0, 1, 0)]
    public void A_level_counts_once_when_it_is(string end, bool isUnlimited, int lives, int minutes, int wins, int losses, int coins)
    {
        if (isUnlimited) Lives.AddInfiniteTime(3600);
        var until = Lives.InfEndTime;
        Player.WinStreak = 1;
        End(end);
        game.Restart();
        game.Restart();
        Assert.Equal((lives, minutes), (Lives.MaxLife - Lives.number, (int)(until - Lives.InfEndTime).TotalMinutes));
        Assert.Equal((wins, losses, coins), (Player.WinStreak, Player.LoseStreak, Player.Coin - Purse));
    }

    [Theory]
    [InlineData("given up", true)]
    [InlineData("left", true)]
    [InlineData("closed at the offer to play on", false)]
    public void Closing_the_game_costs_one_life_and_after_a_fall_the_battle(string end, bool hasFallen)
    {
        game.JoinBattle(stages: 2);
        game.Blunder();
        if (end == "left") DoubleClick(AskToQuit().continueBtn);
        else game.Lose();
        while (end == "given up" && game.Shows<ContinuePopup>()) game.Press(Key.Escape);
        if (hasFallen)
        {
            game.Until(game.Shows<SurvivalBattlePopup>);
            Assert.Equal((4, true), (game.OnDisk<PlayerStatus>().lifeInfo.number, game.OnDisk<SurvivalBattleStatus>().IsWaitRejoin));
        }
        game.Restart();
        Assert.Equal((4, 1, hasFallen), (Lives.Number, Player.LoseStreak, SurvivalBattleStatus.Instance.IsWaitRejoin));

        static QuitPopup AskToQuit()
        {
            QuitPopup.Instance!.Show(isRetry: false);
            return QuitPopup.Instance;
        }
    }

    [Fact]
    public void Leaving_a_level_shows_every_warning_and_a_last_question_and_each_can_be_closed()
    {
        game.JoinBattle();
        Player.WinStreak = 3;
        game.Blunder();
        game.Press(Key.Escape);
        Assert.Equal(["Pause WarningQuit", "Pause", "Pause WarningQuit", "Pause WarningQuit", "Pause Quit", "Pause"],
            [Go(), Back(), Go(), Go(), Go(), Back()]);
        Assert.Equal((0f, 1f), (game.Runtime.Clock.Scale, PausePopup.Existing!.Get<CanvasGroup>()!.Alpha));
        Assert.Equal((5, 3), (Lives.Number, Player.WinStreak));

        string Go() => After(() => game.DoubleClick(game.AwaitButton(Leave)));
        string Back() => After(() => game.Press(Key.Escape));

        string After(Action action)
        {
            action();
            game.Run(0.7f);
            return Popups;
        }
    }

    [Theory]
    [InlineData(false, SceneName.MenuScene)]
    [InlineData(true, SceneName.GameScene)]
    public void A_level_is_left_once_however_often_that_is_confirmed(bool isRetry, SceneName next)
    {
        var left = Board;
        game.Blunder();
        GameManager.Instance!.OnPause();
        QuitPopup.Instance!.Show(isRetry);
        DoubleClick(QuitPopup.Instance.continueBtn);
        Assert.Equal((4, 1, next, true, ""), (Lives.Number, Player.LoseStreak, SceneLoader.Instance!.curScene, left.IsDestroyed, Popups));
        Assert.Single(Reports, report => report.Name == "level_end");
    }

    [Fact]
    public void A_lost_level_marks_the_rewards_of_the_streak_that_it_has_ended()
    {
        (Player.WinStreak, Player.RewardWinStreakClaim) = (5, 2);
        game.Lose();
        game.GiveUp();
        var pictures = LevelFailedPopup.Existing!.winStreakPopup.Object.AllBelow<Image>();
        Assert.Equal(2, pictures.Count(image => image.Picture == Art.Find("warning")));
    }

    [Fact]
    public void Only_a_real_loss_advances_the_difficulty_plan_and_the_cost_of_an_earlier_run_never_does()
    {
        Assert.Equal([false, false, true], new[] { 81, 80, 79 }.Select(left => UserAssistant.IsTrueLoss(left, 100)));
        string before = Json.Write(PipelineDataManager.Instance);
        UserAssistant.OnPlayerLoseWhenPlaying();
        GameManager.ForceTrueLose = true;
        UserAssistant.TakeQuitCost();
        Assert.Equal(before, Json.Write(PipelineDataManager.Instance));
        UserAssistant.OnPlayerQuitWhenPlaying();
        Assert.NotEqual(before, Json.Write(PipelineDataManager.Instance));
    }

    [Theory]
    [InlineData(1, true, "high done")]
    [InlineData(1, false, "low done")]
    [InlineData(5, true, "high low done")]
    [InlineData(-3, true, "done")]
    public void Only_a_limited_number_of_events_show_their_popups_after_a_loss(int most, bool highFirst, string shown)
    {
        EventRegistry.Register(EventMetadata.Of<LowEvent>(LiveOpsID.Lava));
        EventRegistry.Register(EventMetadata.Of<HighEvent>(LiveOpsID.Lava_1));
        var told = game.Runtime.Get<List<string>>();
        game.Runtime.Clock.Scale = 0;
        UserAssistant.Instance!.OnLoseLevel(() => told.Add("done"), most, highFirst);
        game.Run(3);
        Assert.Equal(shown, string.Join(' ', told));
    }

    [Theory]
    [InlineData(LevelMark.Normal, 2)]
    [InlineData(LevelMark.Hard, 6)]
    [InlineData(LevelMark.SuperHard, 10)]
    public void The_keys_and_books_of_a_hard_level_count_several_times(LevelMark mark, int keys)
    {
        UserAssistant.Instance!.OnWinLevel(new Result { type = mark, keyCollected = 2, bookCollected = 1 });
        var kept = UserAssistant.Instance.GameResult!;
        Assert.Equal((keys, keys / 2 + Board.initialScrewCnt), (kept.keyCollected, kept.bookCollected));
    }

    void End(string end)
    {
        if (!end.EndsWith("first screw")) game.Blunder();
        if (end == "won") Win();
        if (end is "given up" or "closed at the offer to play on") game.Lose();
        if (end == "given up") game.GiveUp();
        if (end.StartsWith("left")) game.Leave();
        if (end == "closed at the last question") QuitPopup.Instance!.Show(isRetry: false);
    }

    void Win()
    {
        while (!Board.IsGameEnd)
        {
            Board.freeSpotStorage.DoClear();
            game.Blunder();
        }
        game.Run(6);
    }

    abstract class SadEvent(string name) : EventStatus(LiveOpsID.Lava)
    {
        public override IEnumerator IE_ShowLosePopupFlow()
        {
            yield return Wait.Seconds(1);
            Runtime.Current.Get<List<string>>().Add(name);
        }
    }

    sealed class LowEvent() : SadEvent("low");

    sealed class HighEvent() : SadEvent("high")
    {
        public override int LosePopupPriority => 100;
    }
}
