using Velkora.Game.Board;
using Velkora.Game.Events;
using Velkora.Game.Home;
using Velkora.Game.LevelFlow;
using Velkora.Game.Tests.Home;
using Velkora.Game.Tests.Player;
using static Velkora.Game.Events.EventStatus;

namespace Velkora.Game.Tests.Events;

public sealed class PiggyBankTests
{
    static PiggyBankStatus Bank => PiggyBankStatus.Instance;
    static PiggyBankPopup Popup => PiggyBankPopup.Existing!;
    static PiggyBankInfo Icon => HomePlay.Icon<PiggyBankInfo>();
    static WQTutorialManager Overlay => WQTutorialManager.Instance!;

    [Theory]
    [InlineData(299, 299, false, false, "+1,000", 0.498f)]
    [InlineData(300, 300, true, false, "+300", 0.5f)]
    [InlineData(999, 999, true, false, "+999", 0.999f)]
    [InlineData(1000, 1000, true, true, "+1,000", 1)]
    [InlineData(1200, 1000, true, true, "+1,000", 1)]
    public void A_bank_sells_from_300_coins_and_is_full_at_1000(int written, int held, bool isSold, bool isFull, string promise, float bar)
    {
        using var game = Holding(0);
        List<object> heard = [];
        MenuEvent.PiggyBankClaimable.Add(claimable => heard.Add(claimable));
        Bank.OnFullPiggyBank.Add(full => heard.Add((full, Bank.coinNum)));
        Bank.CoinNum = written;
        Assert.Equal([isSold, (isFull, 0)], heard);

        game.GoHome();
        Assert.Equal(($"{held:N0}", isFull, isSold && !isFull), (Icon.coinText.Text, Icon.fullText.Active, Icon.alertIcon!.Active));
        game.TapIcon<PiggyBankInfo>();
        game.Run(2.5f);
        Assert.Equal((promise, "1.65 USD"), (Popup.goldNumTxt.Text, Popup.originalPriceTxt.Text));
        Assert.Equal(bar, Popup.pigCoinProgress.NormValue, tolerance: 0.001f);
        game.Tap(Popup.breakPiggyBtn);
        Assert.Equal(isSold, game.Store.PendingPurchase != null);
    }

    [Theory]
    [InlineData("buys", 640, EventState.WaitingFinish, 0)]
    [InlineData("cancels", 0, EventState.Joined, 640)]
    [InlineData("buys after the end", 640, EventState.Finished, 0)]
    [InlineData("buys in the next round", 640, EventState.Joined, 50)]
    public void A_purchase_pays_what_the_bank_held_when_the_player_tapped(string player, int paid, EventState state, int left)
    {
        using var game = Holding(640);
        game.TapIcon<PiggyBankInfo>();
        game.Run(0.5f);
        game.Tap(Popup.breakPiggyBtn);
        if (player.StartsWith("buys ")) game.PassTime(TimeSpan.FromDays(7));
        if (player.EndsWith("round"))
        {
            game.GoHome();
            Bank.CoinNum += 50;
        }
        if (player == "cancels") game.Store.Cancel();
        else game.Store.Buy();
        game.Run(0.2f);
        Assert.Equal(left == 0 ? "Finished" : "", Icon.textFinishGroup.Active ? Icon.remainTimeTxt!.Text : "");
        Assert.Equal(state == EventState.Finished, Icon.alertIcon!.Active);
        game.Restart();
        Assert.Equal((paid, state, left), (PlayerStatus.Instance.Coin, Bank.state, Bank.CoinNum));
    }

    [Fact]
    public void A_win_adds_twice_its_coins_to_the_bank_and_the_icon_counts_them_up()
    {
        using var game = Holding(100);
        HomeManager.Instance!.StartLevel();
        game.Until(() => SceneLoader.Instance!.IsGameScene && UIManager.Instance!.UIShowCompleted);
        GameManager.Instance!.OnGameResult(isWon: true);
        game.Until(game.Shows<WinPopup>);
        var icon = EventManager.Instance!.events.OfType<PiggyBankInfo>().Single();
        List<string> counts = [];
        game.Until(() =>
        {
            counts.Add(icon.coinText.Text);
            return counts[^1] == "150";
        });
        Assert.Equal(("100 110 120 130 140 150", 150), (string.Join(' ', counts.Distinct()), Bank.CoinNum));
    }

    [Fact]
    public void A_win_whose_popup_never_appeared_adds_its_coins_at_the_next_start()
    {
        using var game = Holding(100);
        UserAssistant.StoreUnreportedWin(new(coin: 50) { type = LevelMark.Hard }, screws: 90);
        game.Restart();
        game.UntilOnline();
        Assert.Equal(200, Bank.CoinNum);
    }

    [Fact]
    public void A_full_bank_is_full_on_a_new_device_too()
    {
        using var game = Holding(1000);
        game.UntilOnline();
        game.Run(1);
        game.Restart(arrange: CloudSaveTests.KeepOnlyTheAccount);
        game.UntilOnline();
        game.GoHome();
        Assert.Equal((1000, true), (Bank.CoinNum, Icon.fullText.Active));
    }

    [Theory]
    [InlineData(3, "true", false)]
    [InlineData(4, "true", true)]
    [InlineData(5, "true", true)]
    [InlineData(6, "true", false)]
    [InlineData(4, "false", false)]
    public void The_tutorial_appears_once_at_its_level_or_the_next_and_leaves_nothing_behind(int level, string isOn, bool isShown)
    {
        using var game = AtHome.Launch(("enable_show_tut_piggy", isOn));
        PlayerStatus.Instance.SetLevel(level);
        var home = game.GoHome();
        game.Run(0.5f);
        Assert.Equal((isShown, isShown, !isShown),
            (PlayerStatus.Instance.ShowTutPiggyBank, Bank.HasJoined, BoardPlay.IsInReach(home.Play())));
        if (!isShown) return;

        List<string> said = [];
        foreach (var (target, wait) in new[] { (home.Play(), 0.6f), (Icon.Get<Button>()!, 0.4f), (home.Play(), 0.6f), (home.Play(), 0.6f) })
        {
            game.Tap(target);
            game.Run(wait);
            said.Add(Overlay.txtDialog.Get<LocalizedText>()!.key[^1..]);
        }
        game.Tap(Popup.breakPiggyBtn);
        game.Press(Key.Escape);
        game.Run(1);
        Assert.Equal("1 2 2 3", string.Join(' ', said));
        Assert.True(Icon.Transform.Parent == home.eventManager.leftEventHolder && BoardPlay.IsInReach(Icon.Get<Button>()!));
        Assert.True(BoardPlay.IsInReach(game.GoHome().Play()));
    }

    [Fact]
    public void The_tutorial_s_hand_stays_on_the_icon_in_a_window_that_gets_taller()
    {
        using var game = RunningGame.Start(level: 4, lessons: true);
        game.GoHome();
        game.Run(0.5f);
        game.Host.Resize(400, 900);
        game.Run(0.1f);
        Assert.True(Vector3.Distance(Icon.Transform.Position, Overlay.hand.Position) < 0.01f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_change_of_scenes_ends_the_tutorial(bool isInPopup)
    {
        using var game = RunningGame.Start(level: 4, lessons: true);
        Assert.True(Bank.ShouldGoBackMainMenu());
        game.GoHome();
        game.Run(0.5f);
        if (isInPopup) game.TapIcon<PiggyBankInfo>();
        game.Run(0.5f);
        var home = game.GoHome();
        game.Run(1);
        Assert.True(BoardPlay.IsInReach(home.Play()) && !Overlay.dialogRect.Object.Active && !Overlay.mask.Object.Active);
    }

    [Fact]
    public void A_player_who_continues_before_the_tutorial_starts_gets_it_at_the_next_visit()
    {
        using var game = RunningGame.Start(level: 4, lessons: true);
        SceneLoader.Instance!.LoadScene(SceneName.MenuScene);
        game.Until(() => HomeManager.Existing is { IsShowing: true });
        game.Tap(HomeManager.Instance!.Play());
        game.Until(() => SceneLoader.Instance.IsGameScene && UIManager.Existing is { UIShowCompleted: true });
        Assert.True(BoardPlay.IsInReach(UIManager.Instance!.pauseButton));
        game.GoHome();
        game.Run(0.5f);
        Assert.True(Overlay.dialogRect.Object.IsLive);
    }

    static RunningGame Holding(int coins)
    {
        var game = RunningGame.Start(level: 7, coins: 0);
        Bank.UnLockEvent();
        game.GoHome();
        Bank.CoinNum = coins;
        return game;
    }
}
