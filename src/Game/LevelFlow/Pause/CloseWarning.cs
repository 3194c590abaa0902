using Velkora.Game.Board;

namespace Velkora.Game.LevelFlow;

/// <summary>
/// Who closes the window in the midst of a level is warned like one who leaves it by the pause, also when all they have done is to
/// use a booster. The game ends once they have confirmed the loss, or close the window again.
/// </summary>
sealed class CloseWarning : Component
{
    /// <summary>Whoever double-clicks the window's cross has closed it once.</summary>
    static readonly TimeSpan doubleClick = TimeSpan.FromSeconds(1);

    TimeSpan warnedAt;

    static bool IsWarning => BasePopup.IsShowed<WarningQuitPopup>() || BasePopup.IsShowed<QuitPopup>();

    /// <summary>The offer to play on has its answer, and settles what becomes of the level as soon as it has gone.</summary>
    static bool IsAnswered => ContinuePopup.Existing is { isShowed: false, Object.Active: true };

    /// <summary>Without a data folder nothing is kept, so nothing is lost.</summary>
    bool IsLossDue => SceneLoader.IsLevelAtStake && Runtime.DataFolder != null && ScrewGameManager.Instance != null && !IsAnswered;

    /// <summary>An ad, the store or a notice would hide the warning.</summary>
    bool IsCovered => Runtime.Pointers.At(new Vector2(Runtime.Screen.Width, Runtime.Screen.Height) / 2)
        .Any(hit => hit.Object.GetAbove<Canvas>() is ILayer { Order: >= ScreenOrder.Tutorial });

    protected override void OnCreate() => Runtime.Application.AsksBeforeClosing = Ask;

    /// <summary>Whether the game goes on for now.</summary>
    bool Ask()
    {
        if (!IsLossDue || IsCovered) return false;
        if (!IsWarning)
        {
            warnedAt = Runtime.Device.Uptime;
            PopupManager.CreateNewInstance<WarningQuitPopup>(PopupID.WarningQuitPopup)?.ShowPopup(close: End);
            if (Runtime.Clock.Scale > 0) StartRoutine(StandStill());
        }
        else if (Runtime.Device.Uptime - warnedAt >= doubleClick) End();
        return IsWarning;
    }

    /// <summary>It costs at once what the warning has named: unlimited lives may be over by the next start.</summary>
    void End()
    {
        var board = ScrewGameManager.Instance!;
        if (SceneLoader.IsLevelAtStake) // whoever confirms and closes the window at once comes here twice
            LostLevel.Book(board.IsGameEnd ? GameResult.Lose : GameResult.Quit);
        board.Abandon();
        Runtime.Application.Quit();
    }

    static IEnumerator StandStill()
    {
        GameManager.Instance!.StandStill();
        while (IsWarning) yield return null;
        if (!BasePopup.IsShowed<PausePopup>()) GameManager.Instance.OnResume(); // a quick hand has paused by now
    }
}
