namespace Velkora.Game.Board;

// Warnings that explain the free spots to a new player: once when the first spot is taken, and three times when only one is left.
public sealed partial class UIManager
{
    const string earlyWarningText = "Careful! You lose when there is no empty hole left", keyEarlyWarning = "warning_gamescene_early";
    const string warningText = "Careful! Only one hole left before you lose", keyLastWarning = "warning_gamescene_last";

    /// <summary>The opacity of a booster's button while the booster would have no effect.</summary>
    const float IdleAlpha = 0.21f;

    Routine? warningRoutine;

    /// <summary>The red glow around the free spots.</summary>
    public required Animator warningObj { get; init; }

    /// <summary>True except in the first level, while the player is busy with a booster, and after the end of the level.</summary>
    static bool MayWarn => PlayerStatus.Instance.Level > 1 && !Board.IsGameEnd && TutorialManager.Instance is { IsBusy: false };

    public static bool IsWarning(string? key) => key is keyEarlyWarning or keyLastWarning;

    /// <param name="lessFree">Whether a screw has just taken a free spot.</param>
    public void OnFreeSpotChange(bool lessFree)
    {
        var player = PlayerStatus.Instance;
        bool early = !player.ShowedTutEarlyWarning;
        bool isEmpty = Board.freeSpotLeft == Board.freeSpots.Count; // the broom may take a screw that hasn't landed yet
        bool isDue = early ? lessFree && !isEmpty : Board.freeSpotLeft <= 1 && !player.ShowedTutWarning;
        if (isDue && MayWarn)
        {
            warningRoutine?.Stop();
            warningRoutine = StartRoutine(Warn(early));
        }
        ButtonOf(ItemID.BroomBooster).activeState.Alpha = isEmpty ? IdleAlpha : 1;
        ButtonOf(ItemID.DrillBooster).activeState.Alpha = Board.freeSpotsController.HasMore ? 1 : IdleAlpha;
    }

    IEnumerator Warn(bool early)
    {
        var (text, key) = early ? (earlyWarningText, keyEarlyWarning) : (warningText, keyLastWarning);
        if (early) PlayerStatus.Instance.EarlyWarningShowed++;
        else PlayerStatus.Instance.WarningShowed++;
        foreach (var spot in Board.freeSpots)
        {
            if (spot.IsFree) spot.ActiveWarning();
            else spot.DisableWarning();
        }
        warningObj.Play("warning_idle");
        TutorialManager.Instance!.ShowTutText(text, key, showHigh: true);
        yield return WaitWhileWarningApplies(seconds: 3, early);

        foreach (var spot in Board.freeSpots) spot.DisableWarning();
        warningObj.Play("warning_off");
        yield return WaitWhileWarningApplies(seconds: 5, early);

        TutorialManager.Instance.HideTut(key);
    }

    /// <summary>Waits for the given time, but ends early when the warning is no longer true.</summary>
    IEnumerator WaitWhileWarningApplies(float seconds, bool early)
    {
        for (double end = Runtime.Clock.Time + seconds; Runtime.Clock.Time < end && StillApplies(early);) yield return null;
    }

    static bool StillApplies(bool early) => !Board.IsGameEnd && (early || Board.freeSpotLeft < 2);
}
