using Velkora.Harness;
using Velkora.Game.Board;
using Velkora.Game.LevelFlow;
using static Velkora.Tests.RealMouse;
using static Velkora.Tests.Scenarios;

namespace Velkora.Tests;

/// <summary>What a player does with the real mouse after the first level: the ad, the coins, and a move in the next level.</summary>
static class WinScenario
{
    public const string Command = "win";

    static bool AreCoinsFlying => SpawnerManager.Instance!.IsSpawning;

    public static IEnumerator Collect()
    {
        int coins = PlayerStatus.Instance.Coin;
        while (WinPopup.Existing is not { DoneShow: true }) yield return null;
        var popup = WinPopup.Existing;
        yield return WatchAd(popup);
        Report($"shows {popup.txtCoin.Text}");

        yield return Click(popup.btnContinue.WindowCenter);
        Report(AreCoinsFlying ? "flying" : null);
        while (AreCoinsFlying) yield return null;
        Report($"paid {PlayerStatus.Instance.Coin - coins}");
        yield return PlayOn();
    }

    static IEnumerator WatchAd(WinPopup popup)
    {
        yield return Wait.Seconds(0.4f);
        yield return Click(popup.btnAds.WindowCenter);
        Report($"x{popup.pointerMovement.CurrentMultiplier}");
        HouseAdScreen? ad;
        while ((ad = Runtime.Current.Scenes.Find<HouseAdScreen>()) is not { Close.Object.Active: true }) yield return null;
        yield return Wait.RealSeconds(0.3f); // it only has its place once it has been painted
        yield return Click(ad.Close.WindowCenter);
        yield return Wait.Seconds(2.5f);
    }

    static IEnumerator PlayOn()
    {
        while (ScrewGameManager.Instance is not { IsGameEnd: false }) yield return null;
        while (UIManager.Instance is not { UIShowCompleted: true }) yield return null;
        Report($"level {PlayerStatus.Instance.Level}");
        yield return Wait.Seconds(1);
        while (!ScrewGameManager.Instance!.HasStarted)
            yield return BoardPlay.FindFreeScrew() is { } screw ? Click(screw) : Drag(new(180, 0));
        Report("played");
    }
}
