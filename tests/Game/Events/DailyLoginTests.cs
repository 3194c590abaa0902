using Velkora.Game.Board;
using Velkora.Game.Events;
using Velkora.Game.Tests.Home;

namespace Velkora.Game.Tests.Events;

public sealed class DailyLoginTests
{
    const string Claim = "dailypopup_text_tabtoclaim";

    static DailyLoginStatus Status => DailyLoginStatus.Instance;
    static DailyLoginPopup Popup => DailyLoginPopup.Existing!;
    static DailyRewardInfo Icon => HomePlay.Icon<DailyRewardInfo>();
    static PlayerStatus Player => PlayerStatus.Instance;
    static int FreeCoinsCounted => LifetimeTrackManager.Buffer.GoldEarnP.EarnFree["daily_reward_free_rwd"];

    [Theory]
    [InlineData(2, 1, 11, false, 2, 1)]
    [InlineData(2, 1, 30, true, 3, 1)]
    [InlineData(2, 2, 47, true, 3, 2)]
    [InlineData(2, 1, 48, false, 0, -1)]
    [InlineData(6, 5, 24, false, 6, 5)]
    [InlineData(6, 5, 48, false, 0, -1)]
    [InlineData(6, 6, 24, true, 0, -1)]
    [InlineData(2, 2, 365 * 24, false, 0, -1)]
    public void The_streak_continues_with_each_new_day_and_breaks_after_two(
        int day, int claimed, int hoursFromNoon, bool movesOn, int newDay, int newClaimed)
    {
        using var game = RunningGame.Start(level: 5);
        Assert.Equal((true, false), (Status.CheckOnStreak(), Status.CheckOnStreak()));
        (Status.StreakDayNum, Status.StreakDayClaimed, Status.SpecialHourPrizeClaimed) = (day, claimed, true);
        game.Restart(after: TimeSpan.FromHours(hoursFromNoon));
        Assert.Equal((movesOn, newDay, newClaimed), (Status.CheckOnStreak(), Status.StreakDayNum, Status.StreakDayClaimed));
        Assert.Equal(newDay == day, Status.SpecialHourPrizeClaimed);
    }

    [Theory]
    [InlineData(true, true, true, 1)]
    [InlineData(false, false, false, 1)]
    [InlineData(true, false, null, 0)]
    public void Playing_levels_keeps_the_streak_but_only_home_advances_it(bool? first, bool? second, bool? third, int dayAtHome)
    {
        using var game = RunningGame.Start(level: 6);
        game.GoHome();
        foreach (bool? isWon in new[] { first, second, third })
        {
            game.Restart(after: TimeSpan.FromHours(25));
            if (isWon == true) GameManager.Instance!.OnGameResult(isWon: true); // and the game is closed at once
            else if (isWon == false) UserAssistant.Instance!.OnLoseLevel();
            Assert.Equal(0, Status.StreakDayNum);
        }
        game.Restart(after: TimeSpan.FromHours(20));
        game.GoHome();
        Assert.Equal((dayAtHome, -1), (Status.StreakDayNum, Status.StreakDayClaimed));
    }

    [Theory]
    [InlineData(false, "10:05:30", false, "04:30", "nexgold", "10:10")]
    [InlineData(false, "10:09:10", false, "00:50", "rewardopen", "50")]
    [InlineData(false, "10:10:20", true, "00:00", "rewardgone", "40")]
    [InlineData(false, "10:11:00", false, "01:00:00", "nexgold", "11:11")]
    [InlineData(false, "23:40:00", false, "20:00", "nexgold", "00:00")]
    [InlineData(true, "13:59:00", true, null, "tabtoclaim", "")]
    [InlineData(true, "14:00:00", false, null, "nexgold", "20:00 - 22:00")]
    [InlineData(true, "23:00:00", false, null, "nexgold", "12:00 - 14:00")]
    public void The_golden_chest_can_be_claimed_in_certain_hours_or_for_one_minute_of_every_hour(
        bool hasHours, string now, bool isClaimable, string? clock, string headline, string timer)
    {
        List<TimeRange> hours = hasHours ? [new() { startTime = 12, endTime = 14 }, new() { startTime = 20, endTime = 22 }] : [];
        var chest = GoldenChestState.At(new DateTime(2026, 1, 1) + TimeSpan.Parse(now), hours);
        Assert.Equal((isClaimable, clock, headline, timer), (chest.IsClaimable, chest.Clock, chest.Headline.Split('_')[^1], chest.Timer));
    }

    [Fact]
    public void One_tap_claims_all_waiting_days_and_a_chest_closes_the_popup()
    {
        using var game = RunningGame.Start(level: 6, coins: 0);
        game.GoHome();
        (Status.StreakDayNum, Status.StreakDayClaimed, Status.SpecialHourPrizeClaimed) = (4, 0, true);
        game.TapIcon<DailyRewardInfo>();
        game.Run(0.5f);
        game.Tap(Popup.dailyItems[1].claimBtn!);
        game.TapThroughPrizes();
        int[] boosters = [.. Enumerable.Range(0, 4).Select(kind => BoosterStatus.Instance[ItemID.DrillBooster + kind])];
        Assert.Equal([2, 2, 2, 2], boosters);
        Assert.Equal((150, 4, false, false), (Player.Coin, Status.StreakDayClaimed, game.Shows<DailyLoginPopup>(), Icon.alertIcon.Active));
        Assert.Equal(150, FreeCoinsCounted);
    }

    [Fact]
    public void The_bubble_of_a_chest_keeps_its_size_when_tapped_again_and_closes_with_the_popup()
    {
        using var game = RunningGame.Start(level: 6);
        game.GoHome();
        game.TapIcon<DailyRewardInfo>();
        game.Run(0.5f);
        var chest = Popup.dailyItems[2].prizeValue.chestButton!;
        game.Tap(chest);
        game.Run(0.5f);
        var size = ChestPopup.Existing!.bg.Size;
        game.Tap(chest);
        game.Run(0.5f);
        Assert.Equal(size, ChestPopup.Existing!.bg.Size);
        game.Press(Key.Escape); // closes the bubble
        game.Press(Key.Escape);
        game.Run(1);
        game.TapIcon<DailyRewardInfo>();
        game.Run(1);
        Assert.Null(ChestPopup.Existing);
    }

    [Fact]
    public void A_day_that_begins_while_the_popup_is_open_can_be_claimed_next()
    {
        using var game = RunningGame.Start(level: 6, coins: 0);
        game.GoHome();
        game.TapIcon<DailyRewardInfo>();
        game.Run(0.5f);
        game.PassTime(TimeSpan.FromHours(13));
        game.Tap(Claim);
        game.DoubleClick(game.AwaitButton(Claim)); // the second click doesn't close the popup
        game.Tap("dailypopup_text_tabtocontinue");
        Assert.Equal((100, 2, false), (Player.Coin, BoosterStatus.Instance[ItemID.DrillBooster], game.Shows<DailyLoginPopup>()));
    }

    /// <param name="shown">The number on the icon, followed by "!" if it has a red dot.</param>
    /// <param name="after">The same after the tap.</param>
    [Theory]
    [InlineData(2, 1, 10, "3!", "3")]
    [InlineData(2, 2, 10, "3", "3")]
    [InlineData(2, 2, 13, "4!", "4")]
    [InlineData(2, 0, 13, "4!", "4")]
    [InlineData(2, 2, 49, "1!", "1!")] // the golden chest is still unclaimed
    [InlineData(6, 5, 49, "7!", "1!")]
    [InlineData(6, 5, 13, "7!", "1!")]
    [InlineData(6, 6, 10, "7", "7")]
    [InlineData(6, 6, 13, "1!", "1")]
    public void A_player_at_home_sees_which_day_a_tap_will_claim(int day, int claimed, int hoursFromNoon, string shown, string after)
    {
        using var game = RunningGame.Start(level: 6);
        game.GoHome();
        (Status.StreakDayNum, Status.StreakDayClaimed) = (day, claimed);
        game.PassTime(TimeSpan.FromHours(hoursFromNoon));
        Assert.Equal(shown, Read());

        game.TapIcon<DailyRewardInfo>();
        game.Until(game.Shows<DailyLoginPopup>);
        Assert.Equal(shown, $"{Status.StreakDayNum + 1}{(Status.HasReward ? "!" : "")}");
        game.Tap(shown.EndsWith('!') ? Claim : "dailypopup_text_tabtocontinue");
        Assert.Equal(after, Read());

        static string Read() => Icon.title_text.replaceValueFirst + (Icon.alertIcon.Active ? "!" : "");
    }

    [Fact]
    public void The_golden_chest_pays_once_a_day_in_the_player_s_local_time()
    {
        using var game = RunningGame.Start(level: 6, coins: 0, host => host.Device.UtcOffset = TimeSpan.FromHours(6));
        var home = game.GoHome();
        game.TapIcon<DailyRewardInfo>();
        game.DoubleClick(game.Await<DailyLoginPopup>().rewardInfoPopup.infoBtn!);
        Assert.True(Popup.rewardInfoPopup.infoPopup!.Active);
        List<int> coins = [];
        foreach (int hours in new[] { 0, 1, 1 })
        {
            if (!game.Shows<DailyLoginPopup>()) game.TapIcon<DailyRewardInfo>();
            game.PassTime(TimeSpan.FromHours(hours));
            game.Run(0.5f);
            game.Tap(Popup.rewardInfoPopup.Get<Button>()!);
            game.TapThroughPrizes();
            coins.Add(Player.Coin);
            Assert.Equal(Player.Coin, home.coinInfo.coinNum);
        }
        Assert.Equal([0, 50, 50], coins);
        Assert.Equal(50, FreeCoinsCounted);
        Assert.Equal(("19:00", true), (Popup.clockTimeTxt.Text, Popup.rewardInfoPopup.tickIcon.Active));
    }

    [Fact]
    public void The_dot_stays_until_the_golden_chest_is_claimed_too_and_tapping_its_text_claims_it()
    {
        using var game = RunningGame.Start(level: 6, coins: 0);
        game.GoHome();
        game.TapIcon<DailyRewardInfo>();
        game.Tap(Claim);
        game.Run(0.5f);
        game.Tap("dailypopup_text_tabtocontinue");
        game.Run(1);
        Assert.Equal((100, true), (Player.Coin, Icon.alertIcon.Active));
        game.TapIcon<DailyRewardInfo>();
        game.Run(0.5f);
        game.Tap(Popup.txtTopChangeL.Get<Label>()!);
        game.TapThroughPrizes();
        game.Run(1);
        Assert.Equal((150, false), (Player.Coin, Icon.alertIcon.Active));
    }

    [Theory]
    [InlineData(3, "daily_rewards_open", "true", false)]
    [InlineData(3, "daily_rewards_unlock_level", "3", true)]
    [InlineData(6, "daily_rewards_open", "false", false)]
    [InlineData(6, "daily_reward_open_day_max", "-1", false)]
    public void The_icon_appears_at_its_level_unless_the_server_hides_it(int level, string key, string value, bool shows)
    {
        using var game = AtHome.Start(level, (key, value));
        Assert.Equal(shows, Icon.Object.Active);
    }

    [Theory]
    [InlineData(7, 9)]
    [InlineData(6, 100)]
    public void Only_a_complete_week_from_the_server_replaces_the_prizes(int days, int firstPrize)
    {
        string week = string.Join(',', Enumerable.Repeat("""{"prizeID":0,"prizeNum":9}""", days));
        using var game = AtHome.Start(level: 6, ("DailyLoginConfig", $$"""{"rewards":[{{week}}]}"""));
        Assert.Equal(firstPrize, DailyLoginConfig.Instance.GetRewards()[0].prizeNum);
    }
}
