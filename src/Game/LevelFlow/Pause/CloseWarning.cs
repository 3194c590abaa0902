using Velkora.Game.Board;

namespace Velkora.Game.LevelFlow;

/// <summary>
/// Who closes the window in the midst of a level is warned like one who leaves it by the pause: the level stands still, and the
/// game ends only once they have confirmed the loss, or close the window again.
/// </summary>
sealed class CloseWarning : Component
{
    /// <summary>Whoever double-clicks the window's cross has closed it once.</summary>
    static readonly TimeSpan doubleClick = TimeSpan.FromSeconds(1);

    TimeSpan asked;

    static bool IsOpen => BasePopup.IsShowed<WarningQuitPopup>() || BasePopup.IsShowed<QuitPopup>();

    /// <summary>
    /// The next start would take the level as lost. Without a data folder it knows of none; and who has no free spot left is being
    /// told already what there is to lose.
    /// </summary>
    bool IsLossDue =>
        SceneLoader.IsLevelAtStake && Runtime.DataFolder != null && ScrewGameManager.Instance is { IsGameEnd: false };

    /// <summary>An ad, the store or a notice lies over all popups.</summary>
    bool IsCovered => Runtime.Pointers.At(new Vector2(Runtime.Screen.Width, Runtime.Screen.Height) / 2)
        .Any(hit => ((ILayer)hit.Object.GetAbove<Canvas>()!).Order >= ScreenOrder.Tutorial);

    protected override void OnCreate() => Runtime.Application.AsksBeforeClosing = Ask;

    bool Ask()
    {
        if (IsOpen) return Runtime.Device.Uptime - asked < doubleClick;
        if (!IsLossDue || IsCovered) return false;
        asked = Runtime.Device.Uptime;
        if (Runtime.Clock.Scale > 0) StartRoutine(StandStill());
        PopupManager.CreateNewInstance<WarningQuitPopup>(PopupID.WarningQuitPopup)?.ShowPopup(close: Runtime.Application.Quit);
        return IsOpen;
    }

    static IEnumerator StandStill()
    {
        GameManager.Instance!.StandStill();
        do yield return null;
        while (IsOpen);
        GameManager.Instance.OnResume();
    }
}
