using Velkora.Game.Events;
using Velkora.Game.Home;
using Velkora.Game.LevelFlow;
using Velkora.Game.Tests.Home;

namespace Velkora.Game.Tests.Week;

// What the player does at home.
partial class Newcomer
{
    protected static HomeManager Home => HomeManager.Instance!;

    protected void AwaitHome() => game.Until(() => SceneLoader.Instance!.IsMenuScene && Home.IsShowing, what: "home");

    protected void Open(MenuTabID page)
    {
        AwaitHome();
        Tap(Home.Tab(page));
        game.Run(1);
    }

    protected void Play()
    {
        AwaitHome();
        Tap(Home.Play());
    }

    protected void TapIcon<TIcon>() where TIcon : Component
    {
        AwaitHome();
        Tap(HomePlay.Icon<TIcon>().Get<Button>()!);
    }

    /// <summary>Reads this many pages of a tutorial.</summary>
    protected void ReadTutorial(int pages)
    {
        for (int page = 0; page < pages; page++)
        {
            game.Until(() => WQTutorialManager.Instance!.dialogRect.Object.IsLive, what: $"page {page + 1} of the tutorial");
            game.Run(1.5f);
            game.Host.Tap(anywhere);
        }
    }

    /// <summary>Opens the prizes that are shown over the whole screen, and takes them.</summary>
    protected void TakePrizes(int coins)
    {
        game.Until(() =>
        {
            if (Show()?.chestState == ChestState.Spawned) game.Host.Tap(anywhere);
            return Show()?.SpawnedPrizes is [_, ..] prizes && prizes.All(prize => prize.IsOn);
        }, what: "prizes");
        if (coins > 0) purse.Earn(coins, Show()!);
        game.TapThroughPrizes();
        purse.Verify(game);

        static PrizeSpawner? Show() => SpawnerManager.Instance!.RunningSpawners.OfType<PrizeSpawner>().SingleOrDefault();
    }

    protected void ClaimLoginDay(int day, int coins)
    {
        TapIcon<DailyRewardInfo>();
        var waiting = Assert.Single(AwaitPopup<DailyLoginPopup>().dailyItems, item => item.claimBtn!.IsOn);
        Assert.Contains($"Day {day}", WordsOn(waiting));
        bool isChest = waiting.dailyData.HasChest;
        if (!isChest && coins > 0) purse.Earn(coins, waiting);
        Tap("dailypopup_text_tabtoclaim");
        game.Run(0.5f);
        if (isChest) TakePrizes(coins);
        else Tap("dailypopup_text_tabtocontinue");
    }

    protected void ClaimTask(string task, int coins)
    {
        TapIcon<DailyTaskInfo>();
        Tap(AwaitPopup<DailyTaskPopup>().taskItems.Single(row => row.taskDesc.Text == task).btnClaim);
        TakePrizes(coins);
        Close<DailyTaskPopup>();
    }

    protected void JoinBattle()
    {
        Tap("survivalstart_button_join", "start_popup_button_continue");
        var board = AwaitPopup<SurvivalBattlePopup>();
        Assert.Equal(("0/7", "100/100"), (board.txtLevel.Text, board.txtPlayerCount.Text));
        LeaveBattleBoard();
    }

    /// <summary>Collects a share of the battle's prize. Chance decides how many players have survived.</summary>
    protected void ShareBattlePrize(int coins)
    {
        var prize = AwaitPopup<SurvivalBattleClaimPopup>();
        int survivors = 1 + int.Parse(prize.txtDescriptChangeL.replaceValueFirst!);
        Assert.InRange(survivors, 5, 14);
        purse.Earn(coins / survivors, prize.txtCoinNum);
        Tap(prize.btnClaim);
    }

    protected void ClaimSeasonPrize(int stage, int coins)
    {
        TapIcon<SeasonPassInfo>();
        var track = AwaitPopup<SeasonPassPopup>().Object;
        game.AwaitButton("home_text_evntState_claim");
        var prize = track.AllBelow<SeasonPassPrizeItem>().Single(card => !card.isSeasonPassVip && card.prizeData.itemIndex == stage);
        purse.Earn(coins, prize);
        Tap(prize.Object.AllBelow<SingleTouchButton>(includeInactive: true).Single(button => button.btnID == ButtonID.ClaimFree));
        Close<SeasonPassPopup>();
    }

    protected void BuyInShop(ItemID product, string price, int coins)
    {
        var shelves = game.Runtime.Scenes.Find<ShopHandler>()!.Object;
        var row = shelves.AllBelow<CoinItem>().Single(row => row.data!.Cast<CoinItemData>().packID == product);
        purse.Earn(coins, row);
        Buy(row.Object.GetBelow<Button>()!, price);
        game.Run(1); // the shelves are being restocked
        purse.Verify(game);
    }

    protected MenuLeaderboard AwaitWeeklyLeaderboard()
    {
        AwaitHome();
        var page = (MenuLeaderboard)Home.menuItem.GetMenuPage(MenuTabID.Leaderboard)!;
        game.Until(() => page.IsPageActive && page.playerWeeklyRankManager.Datas.Count > 0, what: "the weekly board");
        return page;
    }

    protected void JoinLeague()
    {
        Play();
        Tap("league_popup_button_join");
        Close<RoyalLeagueLeaderboardPopup>();
    }
}
