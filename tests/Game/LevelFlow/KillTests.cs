using Velkora.Game.Board;
using Velkora.Game.Events;
using Velkora.Game.LevelFlow;

namespace Velkora.Game.Tests.LevelFlow;

/// <summary>Kills the game between any two writes. Either both the cost and the goods must be saved by then, or neither.</summary>
public sealed class KillTests
{
    static PlayerStatus Player => PlayerStatus.Instance;
    static ScrewGameManager Board => ScrewGameManager.Instance!;
    static LifeObj Lives => Player.lifeInfo;
    static int Drills => BoosterStatus.Instance[ItemID.DrillBooster];

    [Fact]
    public void A_win_saves_the_level_the_streak_the_coins_and_the_events_progress_together()
    {
        var game = Start(level: 2, coins: 0);
        Player.SetLevel(60); // for the weekly leaderboard
        (Player.WinStreak, Player.LoseStreak) = (1, 1);
        using var kills = KillSnapshots.During(game, () =>
        {
            BoardPlay.Win(game);
            game.Tap("win_popup_button_continue");
            game.Until(() => !game.Shows<WinPopup>());
        });
        Assert.Equal(["60 1 0 0", "60 0 0 0", "61 2 45 1"], // in between, a level that was begun is lost
            kills.CollectFindings(() => $"{Player.Level} {Player.WinStreak} {Player.Coin} {WeeklyLeaderboardStatus.Instance.Score}"));
    }

    [Theory, InlineData(ItemID.MagnetBooster), InlineData(ItemID.HammerBooster)]
    public void A_booster_that_wins_the_level_is_used_up_before_the_win(ItemID booster)
    {
        var game = Start(level: 2, coins: 0);
        BoosterStatus.Instance[booster] = 1;
        BoardPlay.PlayByForce(game, left: 1);
        var box = Board.GetMatchingColorBox(Board.activeScrews[0].ScrewColor)!;
        using var kills = KillSnapshots.During(game, () =>
        {
            UIManager.Instance!.ButtonOf(booster).OnClickBoosterButton(); // a finger couldn't press it yet
            game.Run(0.5f);
            if (booster == ItemID.MagnetBooster) game.Tap(box.Look.Button);
            else Board.UseHammer(Board.activeLevelObjects[0]);
            game.Run(3);
        });
        Assert.Equal(["2 1", "2 0", "3 0"], kills.CollectFindings(() => $"{Player.Level} {BoosterStatus.Instance[booster]}"));
    }

    [Fact]
    public void A_level_that_is_given_up_costs_one_life()
    {
        var game = Start(level: 11, coins: 0);
        game.Lose();
        game.Runtime.Preferences.Set("IsPlaying", 1);
        using var kills = KillSnapshots.During(game, game.GiveUp);
        Assert.Equal(["2 1"], kills.CollectFindings(() => $"{Lives.Number} {Player.LoseStreak}"));
    }

    [Theory]
    [InlineData("refill", "820 5 1 0")]
    [InlineData("life for an ad", "1000 4 1 0")]
    [InlineData("pack of lives", "2000 5 1 1")]
    [InlineData("booster", "400 3 2 0")]
    [InlineData("daily offer", "1300 5 2 1")]
    [InlineData("starter pack", "3500 5 4 1")]
    public void Goods_and_their_price_are_saved_together(string item, string after)
    {
        var game = Start(level: 11, coins: 1000);
        using var kills = KillSnapshots.During(game, () =>
        {
            Buy(game, item);
            if (game.Store.PendingPurchase != null) game.Store.Buy();
            game.Run(2);
        });
        Assert.Equal(["1000 3 1 0", after], kills.CollectFindings(() => $"{Player.Coin} {Lives.Number} {Drills} {Player.IapCount}"));
    }

    static RunningGame Start(int level, int coins)
    {
        var game = RunningGame.Start(level, coins);
        Lives.ClearInfiniteTime();
        Lives.Number = 3;
        return game;
    }

    static void Buy(RunningGame game, string item)
    {
        if (item is "refill" or "life for an ad" or "pack of lives") MoreLivePopup.Open(isNoMoreLive: true);
        switch (item)
        {
            case "refill": game.Tap("lives_popup_button_refill"); break;
            case "pack of lives": MoreLivePopup.Existing!.refillPack.OnBuyClick(); break;
            case "life for an ad":
                game.Tap("lives_popup_button_onemore");
                game.Until(() => game.Ads.Rewarded.IsShowRequested);
                game.Ads.Rewarded.Watch();
                break;
            case "booster":
                BoosterBuyPopup.Open(ItemID.DrillBooster, 0, null);
                game.Tap("booster_popup_button_buy");
                break;
            case "daily offer":
                ShopPopup.Open("ingame_booster");
                ShopPopup.Existing!.shopHandler.dailyOffer.OnBuyClick();
                break;
            default:
                StarterPackPopup.Open();
                StarterPackPopup.Existing!.OnBuyButtonClicked();
                break;
        }
    }
}
