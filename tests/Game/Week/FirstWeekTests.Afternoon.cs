using Velkora.Game.Board;
using Velkora.Game.Events;
using Velkora.Game.Home;
using Velkora.Game.LevelFlow;
using Velkora.Game.Tests.Player;

namespace Velkora.Game.Tests.Week;

// The rest of Monday: levels 16 to 56.
partial class FirstWeekTests
{
    void Falls_in_a_battle_and_survives_the_next()
    {
        TapIcon<SurvivalBattleInfo>();
        JoinBattle();
        Play();
        RunOutOfSpace();
        GiveUp();
        LeaveBattleBoard();
        Close<LevelFailedPopup>();

        TapIcon<SurvivalBattleInfo>();
        Assert.False(AwaitPopup<SurvivalBattleJoinPopup>().btnJoin.IsOn);
        game.PassTime(TimeSpan.FromMinutes(15));
        JoinBattle();
        Play();
        WinUpTo(19);
        Close<StarterPackPopup>();
        Play();
        WinUpTo(23);
        ShareBattlePrize(coins: 2500);
    }

    void Meets_ads_the_season_and_the_shop()
    {
        WinUpTo(30);
        WatchAd();
        Close<RemoveAdsPopup>();

        WinUpTo(34);
        Close<SeasonPassPopup>();
        Play();

        WinUpTo(39);
        Tap(AwaitPopup<FeedbackPopup>().stars[4].Get<Button>()!);
        Tap("feedback_popup_button_submit");
        ClaimSeasonPrize(stage: 2, coins: 80);

        Open(MenuTabID.Shop);
        BuyInShop(ItemID.com_qorvex_coin_1, "0.99", coins: 500);
        BuyInShop(ItemID.com_qorvex_starterpack, "2.99", coins: 2500);
        BuyInShop(ItemID.com_qorvex_removeads_02, "4.99", coins: 1000);
        Assert.True(Me.RemoveAds && Lives.isInfinite);
        Open(MenuTabID.Home);
    }

    void Joins_a_team_and_creates_one()
    {
        Play();
        WinUpTo(43);
        new PlayerOptions().ClearLives();

        Open(MenuTabID.Team);
        JoinAnOpenTeam();
        Say("Hello, I am new here!");
        GiveALife(coins: 10);
        AskForALifeAndTakeIt();
        LeaveTeam();
        CreateTeam("Loose Screws", "One turn at a time", coins: 900);
        Open(MenuTabID.Home);
    }

    void Joins_the_weekly_leaderboard_and_gets_a_lost_save_back()
    {
        Play();
        WinUpTo(53);
        AwaitWeeklyLeaderboard();

        string save = Path.Combine(game.DataFolder, "game.db"), copy = Path.Combine(testFolder, "game.db");
        Restart(meanwhile: () => File.Copy(save, copy));
        WinUpTo(55);
        Restart(meanwhile: () => File.Copy(copy, save, overwrite: true));
        game.UntilOnline();
        AwaitLevel();
        Assert.Contains("Level 55", WordsOn(UIManager.Instance!.localLevelText));
    }

    void Plays_on_without_the_backend()
    {
        game.Backend.Stop();
        Win();
        Assert.Equal(55, game.ServerProgress.Level);

        game.Backend.Start();
        LeaveLevel();
        game.Until(() => game.ServerProgress == (56, purse.Coins), what: "the backend to hear of the win");
    }
}
