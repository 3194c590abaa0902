using Velkora.Game.Home;

namespace Velkora.Game.Events;

// What the battle does before and after a level, and when it invites the player.
partial class SurvivalBattleStatus
{
    const int JoinPopupPriority = 100, WinPopupPriority = 200;

    /// <summary>The number of levels won or lost since the game was opened.</summary>
    public static int sessionPlayCount { get => Session.PlayCount; set => Session.PlayCount = value; }

    /// <summary>Whether a win has already led to the home screen for an invitation in this session.</summary>
    public static bool isGoBackMainMenuSession { get => Session.HasLedHome; set => Session.HasLedHome = value; }

    /// <summary>Whether to invite the player: only after two levels in this session, and not if the last win was a hard level.</summary>
    public bool CanShowStartPopup => IsStarting && winLevelMark == LevelMark.Normal && sessionPlayCount > 1;

    public override int LosePopupPriority => 100;

    public override ExclusivePopupRule WinPopup => new(
        WinPopupPriority,
        _ => HasJoined && IsAssetReady && !isActionWinAni && Connection.IsNetworkOpen,
        _ => new SurvivalBattleWinSeqAction(WinPopupPriority));

    static SessionState Session => Runtime.Current.Get<SessionState>();

    public override SeqAction? CreateGreeting() =>
        CanShowStartPopup && HomeManager.Existing != null ? new SurvivalBattleJoinSeqAction(JoinPopupPriority) : null;

    public override bool ShouldGoBackMainMenu()
    {
        if (!CanShowStartPopup || isGoBackMainMenuSession) return base.ShouldGoBackMainMenu();
        isGoBackMainMenuSession = true;
        return true;
    }

    public override void OnWinLevel(Result result)
    {
        WinLevelMark = result.type;
        SetAndSave(ref isStageOwed, HasJoined && Connection.IsNetworkOpen);
        sessionPlayCount++;
        if (IsUnlocked) Connection.Instance!.CheckNetworkOpen(); // the board relies on the last check, which may be an hour old
    }

    /// <summary>Called when the player leaves the win screen. If the board hasn't counted the win by now, it earns no stage.</summary>
    public void OnWinScreenLeft()
    {
        isActionWinAni = false;
        SetAndSave(ref isStageOwed, false);
    }

    /// <summary>Counts the last win of an earlier session, as the board would have done.</summary>
    public void CountPendingStage()
    {
        if (isStageOwed) Level++;
        OnWinScreenLeft();
    }

    /// <summary>Counts a level that was won in time, even if the player stayed on the win screen or closed the game there.</summary>
    protected internal override void OnTimerOut()
    {
        if (isStageOwed) Level++;
    }

    public override void OnLoseLevel()
    {
        shouldShowLosePopup = HasJoined;
        OnLose();
        sessionPlayCount++;
    }

    public override IEnumerator? IE_ShowLosePopupFlow()
    {
        if (!shouldShowLosePopup) return null;
        shouldShowLosePopup = false;
        return SurvivalBattlePopup.Play(SurvivalBattlePopup.State.Lose, "lose_screen");
    }

    public override void OnStartGame()
    {
        if (isPaused) OnLose();
    }

    public void OnPause() => IsPaused |= HasJoined;

    public void OnResume() => IsPaused &= !HasJoined;

    sealed class SessionState
    {
        public int PlayCount;
        public bool HasLedHome;
    }
}
