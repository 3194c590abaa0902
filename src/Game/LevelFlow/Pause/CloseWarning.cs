using Velkora.Game.Board;

namespace Velkora.Game.LevelFlow;

/// <summary>
/// Warns players who would lose a level by closing the window. The pause menu warns only once a screw has been removed, but here a used
/// booster is enough. The game closes once the player confirms the loss or closes the window again.
/// </summary>
sealed class CloseWarning : Component, ILateUpdate
{
    /// <summary>Two clicks on the window's close button within this time count as one.</summary>
    static readonly TimeSpan doubleClick = TimeSpan.FromSeconds(1);

    TimeSpan warnedAt;

    /// <summary>The ad or store screen that is shown below the warning.</summary>
    Component? screenBelow;

    /// <summary>Whether the warning is on screen, including while it closes.</summary>
    static bool IsWarning => BasePopup.IsShowed<WarningQuitPopup>() || BasePopup.IsShowed<QuitPopup>();

    /// <summary>Whether the warning is still waiting for an answer.</summary>
    static bool IsAsking => WarningQuitPopup.Existing is { isShowed: true } || QuitPopup.Existing is { isShowed: true };

    /// <summary>Whether the player has answered the offer to continue, which will settle the level as soon as it has closed.</summary>
    static bool IsAnswered => ContinuePopup.Existing is { isShowed: false, Object.Active: true };

    /// <summary>
    /// Whether closing the game now would lose the level. Without a data folder nothing is saved, so nothing can be lost.
    /// </summary>
    bool IsLossDue => SceneLoader.IsLevelAtStake && Runtime.DataFolder != null && ScrewGameManager.Instance != null && !IsAnswered;

    /// <summary>
    /// Whether something above the popups, such as a notice, would hide the warning. Ads and the store don't count, because they are moved
    /// below the warning.
    /// </summary>
    bool IsCovered => Runtime.Pointers.At(new Vector2(Runtime.Screen.Width, Runtime.Screen.Height) / 2)
        .Select(hit => ((ILayer)hit.Object.GetAbove<Canvas>()!).Order)
        .Any(order => order is >= ScreenOrder.Tutorial and not (ScreenOrder.Ad or ScreenOrder.Store));

    public void LateUpdate() => PlaceScreenBelow();

    protected override void OnCreate() => Runtime.Application.AsksBeforeClosing = OnCloseRequested;

    /// <summary>Returns whether the game stays open for now.</summary>
    bool OnCloseRequested()
    {
        if (!IsLossDue || IsCovered) return false;
        if (!IsWarning)
        {
            warnedAt = Runtime.Device.Uptime;
            screenBelow = (Component?)Runtime.Scenes.Find<HouseAdScreen>() ?? Runtime.Scenes.Find<TestStoreScreen>();
            PopupManager.CreateNewInstance<WarningQuitPopup>(PopupID.WarningQuitPopup)
                ?.ShowPopup(close: QuitAndLoseLevel, isRescue: screenBelow != null);
            PlaceScreenBelow(); // a key pressed in this frame is meant for the warning
            if (Runtime.Clock.Scale > 0) StartRoutine(FreezeWhileWarning());
        }
        else if (IsAsking && Runtime.Device.Uptime - warnedAt >= doubleClick) QuitAndLoseLevel();
        return IsWarning;
    }

    /// <summary>Keeps the ad or the store directly below the warning, and above the popups that return while the warning closes.</summary>
    void PlaceScreenBelow()
    {
        if (screenBelow == null) return;
        int usualOrder = screenBelow is HouseAdScreen ? ScreenOrder.Ad : ScreenOrder.Store;
        screenBelow.Get<Canvas>()!.Order = IsWarning ? PopupManager.Instance!.OrderBelowNewest : usualOrder;
        if (!IsWarning) screenBelow = null;
    }

    /// <summary>
    /// Closes the game, and immediately charges the cost that the warning has shown: by the next start, unlimited lives may have run out.
    /// </summary>
    void QuitAndLoseLevel()
    {
        var board = ScrewGameManager.Instance!;
        if (SceneLoader.IsLevelAtStake) // players who confirm and also close the window get here twice
            LostLevel.RecordLoss(board.IsGameEnd ? GameResult.Lose : GameResult.Quit);
        board.Abandon();
        Runtime.Application.Quit();
    }

    static IEnumerator FreezeWhileWarning()
    {
        GameManager.Instance!.FreezeTime();
        while (IsWarning) yield return null;
        if (!BasePopup.IsShowed<PausePopup>()) GameManager.Instance.OnResume(); // the player may have paused by now
    }
}
