using Velkora.Game.Board;

namespace Velkora.Game.LevelFlow;

/// <summary>
/// Who closes the window in the midst of a level is warned like one who leaves it by the pause, also when all they have done is to
/// use a booster. The game ends once they have confirmed the loss, or close the window again.
/// </summary>
sealed class CloseWarning : Component, ILateUpdate
{
    /// <summary>Whoever double-clicks the window's cross has closed it once.</summary>
    static readonly TimeSpan doubleClick = TimeSpan.FromSeconds(1);

    TimeSpan warnedAt;

    /// <summary>The ad or the store that the warning stands above.</summary>
    Component? screenBelow;

    /// <summary>The warning is there, perhaps on its way out.</summary>
    static bool IsWarning => BasePopup.IsShowed<WarningQuitPopup>() || BasePopup.IsShowed<QuitPopup>();

    /// <summary>It has no answer yet.</summary>
    static bool IsAsking => WarningQuitPopup.Existing is { isShowed: true } || QuitPopup.Existing is { isShowed: true };

    /// <summary>The offer to play on has its answer, and settles what becomes of the level as soon as it has gone.</summary>
    static bool IsAnswered => ContinuePopup.Existing is { isShowed: false, Object.Active: true };

    /// <summary>Without a data folder nothing is kept, so nothing is lost.</summary>
    bool IsLossDue => SceneLoader.IsLevelAtStake && Runtime.DataFolder != null && ScrewGameManager.Instance != null && !IsAnswered;

    /// <summary>A notice would hide the warning. An ad or the store makes room for it.</summary>
    bool IsCovered => Runtime.Pointers.At(new Vector2(Runtime.Screen.Width, Runtime.Screen.Height) / 2)
        .Select(hit => ((ILayer)hit.Object.GetAbove<Canvas>()!).Order)
        .Any(order => order is >= ScreenOrder.Tutorial and not (ScreenOrder.Ad or ScreenOrder.Store));

    public void LateUpdate() => PlaceScreenBelow();

    protected override void OnCreate() => Runtime.Application.AsksBeforeClosing = OnCloseRequested;

    /// <summary>Whether the game goes on for now.</summary>
    bool OnCloseRequested()
    {
        if (!IsLossDue || IsCovered) return false;
        if (!IsWarning)
        {
            warnedAt = Runtime.Device.Uptime;
            screenBelow = (Component?)Runtime.Scenes.Find<HouseAdScreen>() ?? Runtime.Scenes.Find<TestStoreScreen>();
            PopupManager.CreateNewInstance<WarningQuitPopup>(PopupID.WarningQuitPopup)?.ShowPopup(close: End, isRescue: screenBelow != null);
            PlaceScreenBelow(); // a key of this very frame is for the warning
            if (Runtime.Clock.Scale > 0) StartRoutine(FreezeWhileWarning());
        }
        else if (IsAsking && Runtime.Device.Uptime - warnedAt >= doubleClick) End();
        return IsWarning;
    }

    /// <summary>An ad runs on right below the warning, and over the popups that come back while that is leaving.</summary>
    void PlaceScreenBelow()
    {
        if (screenBelow == null) return;
        int usualOrder = screenBelow is HouseAdScreen ? ScreenOrder.Ad : ScreenOrder.Store;
        screenBelow.Get<Canvas>()!.Order = IsWarning ? PopupManager.Instance!.OrderBelowNewest : usualOrder;
        if (!IsWarning) screenBelow = null;
    }

    /// <summary>It costs at once what the warning has named: unlimited lives may be over by the next start.</summary>
    void End()
    {
        var board = ScrewGameManager.Instance!;
        if (SceneLoader.IsLevelAtStake) // whoever confirms and closes the window at once comes here twice
            LostLevel.RecordLoss(board.IsGameEnd ? GameResult.Lose : GameResult.Quit);
        board.Abandon();
        Runtime.Application.Quit();
    }

    static IEnumerator FreezeWhileWarning()
    {
        GameManager.Instance!.FreezeTime();
        while (IsWarning) yield return null;
        if (!BasePopup.IsShowed<PausePopup>()) GameManager.Instance.OnResume(); // a quick hand has paused by now
    }
}
