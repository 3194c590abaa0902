using Velkora.Harness;
using Velkora.Game.Board;
using Velkora.Game.LevelFlow;
using static Velkora.Tests.RealMouse;
using static Velkora.Tests.Scenarios;

namespace Velkora.Tests;

/// <summary>
/// A player who uses the real mouse to lose again and again, and to try every way of playing on. What they own is set up for them, and
/// so are boxes that no screw fits.
/// </summary>
static class LoseScenario
{
    public const string Command = "lose";
    public const int Level = 10;

    const string Retry = "info_popup_button_retry";

    static ScrewGameManager Board => ScrewGameManager.Instance!;
    static PlayerStatus Status => PlayerStatus.Instance;
    static LifeObj Lives => Status.lifeInfo;
    static List<BasePopup> Popups => PopupManager.Instance!.popupStacks;

    public static IEnumerator Play()
    {
        BoosterStatus.Instance.GetBoosterData(ItemID.DrillBooster).UnlockShowed = true;
        BoosterStatus.Instance[ItemID.DrillBooster] = 0;
        Project.OnBoosterButtonNeedRefresh.Invoke();
        yield return BuyDrill();

        Lives.ClearInfiniteTime();
        Status.SetCoin("Scenario", 1200);
        yield return PlayOn("ad", () => WatchAd("price_button_free"));
        yield return PlayOn("coins", () => Press("continue_popup_button_playon"));

        yield return Refill("coins", () => Press("lives_popup_button_refill"));
        yield return Refill("ad", () => WatchAd("lives_popup_button_onemore"));
        yield return Refill("pack", () => Buy(MoreLivePopup.Existing!.refillPack.btnBuy));
    }

    static IEnumerator BuyDrill()
    {
        var board = Board;
        yield return Press(() => UIManager.Instance!.ButtonOf(ItemID.DrillBooster).Button);
        yield return Press("booster_popup_button_buy");
        while (ShopPopup.Existing is not { DoneShow: true }) yield return null;
        while (!BoardPlay.IsInReach(FewestCoins())) yield return Mouse(new(270, 600), "click 5 sleep 0.3");
        yield return Buy(FewestCoins()!);
        yield return Press(() => ShopPopup.Existing.btnClose);
        yield return Press("booster_popup_button_buy");
        Report($"drills {BoosterStatus.Instance[ItemID.DrillBooster]} coins {Status.Coin} {(Board == board ? "same" : "other")} board");

        static Button? FewestCoins() => ShopPopup.Existing!.Object.AllBelow<CoinItem>()
            .FirstOrDefault(item => item.data is CoinItemData { packID: ItemID.com_qorvex_coin_1 })?.costTM.Object.GetAbove<Button>();
    }

    static IEnumerator PlayOn(string way, Func<IEnumerator> pay)
    {
        yield return Lose();
        yield return pay();
        while (Board.IsGameEnd) yield return null;
        Report($"on by {way} with {Status.Coin}");
    }

    static IEnumerator Refill(string way, Func<IEnumerator> pay)
    {
        Lives.Number = 1;
        yield return Lose();
        while (Popups is [ContinuePopup offer]) yield return Press(() => offer.btnClose);
        yield return Press(Retry);
        int left = Lives.Number;
        yield return pay();
        yield return Press(Retry);
        while (ScrewGameManager.Instance is not { IsGameEnd: false }) yield return null;
        while (UIManager.Instance is not { UIShowCompleted: true }) yield return null;
        Report($"lives {left} to {Lives.Number} by {way} with {Status.Coin}");
    }

    static IEnumerator Lose()
    {
        yield return Wait.Seconds(3); // for the broom, or the new box
        BoardPlay.GetStuck();
        for (int turns = 0; !Board.IsGameEnd;)
        {
            int before = Board.screwLeftCnt;
            if (BoardPlay.FindFreeScrew() is { } screw) yield return Click(screw);
            if (Board.screwLeftCnt == before) yield return Drag(++turns % 5 == 0 ? new(0, 150) : new(180, 0));
        }
        while (Popups is not [ContinuePopup { DoneShow: true }]) yield return null;
    }

    static IEnumerator WatchAd(string key)
    {
        yield return Press(key);
        yield return Press(() => Runtime.Current.Scenes.Find<HouseAdScreen>()?.Close);
    }

    static IEnumerator Buy(Button price)
    {
        yield return Press(() => price);
        yield return Press("teststore_button_buy");
    }

    static IEnumerator Press(string key) => Press(() => BoardPlay.FindButton(key));

    /// <summary>Presses a button, once it is there and has come to rest.</summary>
    static IEnumerator Press(Func<Button?> find)
    {
        while (!BoardPlay.IsInReach(find())) yield return null;
        yield return Wait.RealSeconds(0.5f);
        yield return Click(find()!.WindowCenter);
        yield return Wait.RealSeconds(0.3f);
    }
}
