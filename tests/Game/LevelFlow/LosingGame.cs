using Velkora.Game.Board;
using Velkora.Services.Analytics;

namespace Velkora.Game.Tests.LevelFlow;

/// <summary>A player in a level, with plenty of coins and five lives, but without unlimited lives.</summary>
public abstract class LosingGame : IDisposable
{
    protected const int Purse = 5000;

    protected readonly RunningGame game;

    protected LosingGame(int level = 11, Action<HeadlessHost>? arrange = null)
    {
        game = RunningGame.Start(level, Purse, arrange);
        Lives.ClearInfiniteTime();
    }

    protected static ScrewGameManager Board => ScrewGameManager.Instance!;
    protected static PlayerStatus Player => PlayerStatus.Instance;
    protected static LifeObj Lives => Player.lifeInfo;

    /// <summary>The player's drills, brooms, magnets and hammers.</summary>
    protected static string Boosters =>
        string.Concat(Enumerable.Range((int)ItemID.DrillBooster, 4).Select(id => BoosterStatus.Instance[(ItemID)id]));

    /// <summary>The open popups, from the bottom up.</summary>
    protected static string Popups => string.Join(' ', PopupManager.Instance!.popupStacks.Select(popup => popup.GetType().Name[..^5]));

    protected static List<(string Name, IReadOnlyList<AnalyticsParameter> Parameters)> Reports =>
        ((RecordingAnalytics)ExternalServices.Instance.Analytics).Events;

    public void Dispose() => game.Dispose();

    /// <summary>Clicks twice, before anything can move.</summary>
    protected void DoubleClick(Button button)
    {
        button.Clicked.Invoke();
        button.Clicked.Invoke();
        game.Run(1);
    }

    protected void WatchAd(string button)
    {
        game.Tap(button);
        game.Until(() => game.Ads.Rewarded.IsShowRequested);
        game.Ads.Rewarded.Watch();
        game.Run(1);
    }
}
