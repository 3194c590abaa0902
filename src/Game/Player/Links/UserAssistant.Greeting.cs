using Velkora.Game.Events;
using Velkora.Game.Home;

namespace Velkora.Game.Player;

// What the events show when the player returns to the home screen.
partial class UserAssistant
{
    /// <summary>
    /// The player's level when the game was started, or 0 once the home screen has greeted them. What unlocks at this level is still
    /// shown after it has been won, because the last run may have ended at the win popup, before the player got home.
    /// </summary>
    int startLevel;

    public static List<EventStatus> GetEventStatusList() => [.. EventRegistry.GetAllStatuses()];

    /// <summary>Returns the events that the player has joined, or still has a prize to collect from.</summary>
    public static List<EventStatus> GetOnGoingEvents() =>
        GetEventStatusList().FindAll(status => status.IsUnlocked && (status.HasJoined || status.IsClaimable || status.IsFinishAfterJoin));

    /// <summary>
    /// Returns whether to show the unlock of a feature now. If the player has already passed its level, the unlock is marked as shown
    /// instead.
    /// </summary>
    public static bool IsFeatureUnlocked(StatusBase status)
    {
        bool isDue = IsUnlockDue(status);
        if (!isDue && PlayerStatus.Instance.Level > status.unlockLevel) status.UnlockShowed = true;
        return isDue;
    }

    public static bool IsUnlockDue(StatusBase status) => !status.UnlockShowed
        && (status.unlockLevel == PlayerStatus.Instance.Level || status.unlockLevel == Instance!.startLevel);

    public void RememberStartLevel() => startLevel = PlayerStatus.Instance.Level;

    public static bool HasFeatureUnlocked() => GetEventStatusList().Exists(IsFeatureUnlocked);

    public static bool HasEventStart() => GetEventStatusList().Exists(IsRoundDue);

    /// <summary>Returns everything that the events show now, step by step. Also starts the piggy bank's tutorial alongside.</summary>
    public static List<SeqAction> CreateSequenceAction()
    {
        List<SeqAction> steps =
            [.. GetEventUnlockSequence(), .. GetStartEventSequences(), .. GetJoinableEventSequences(), .. GetCustomEventSequences()];
        Instance!.startLevel = 0;
        Instance.StartRoutine(CheckCustomTutorial());
        return steps;
    }

    public static List<SeqAction> GetEventUnlockSequence() => StepsOf(IsFeatureUnlocked, EventPopupSequenceBuilder.BuildUnlockSequence);

    public static List<SeqAction> GetStartEventSequences() => StepsOf(
        status => status.IsAssetReady && status.IsUnlocked && IsRoundDue(status) && status.CanStartLevel(),
        EventPopupSequenceBuilder.BuildStartSequence);

    public static List<SeqAction> GetJoinableEventSequences() => StepsOf(
        status => status is { IsAssetReady: true, IsStarting: true, JoinShowed: false } && status.IsUnlocked,
        EventPopupSequenceBuilder.BuildJoinSequence);

    public static List<SeqAction> GetCustomEventSequences() => StepsOf(_ => true, status => status.CreateGreeting());

    /// <summary>Opens the piggy bank and shows its tutorial, once, when the player is exactly this many levels past its unlock.</summary>
    public static IEnumerator CheckCustomTutorial(int levelsAfterUnlock = 0)
    {
        if (!PiggyBankStatus.IsTutorialDue(levelsAfterUnlock)) yield break;
        if (!PiggyBankStatus.Instance.IsStarted) PiggyBankStatus.Instance.StartFromCalendar();
        yield return null;
        // Players who have already left see it on their next visit, because its icon is out of reach on other pages.
        if (SceneLoader.Instance!.IsLoading || HomeManager.Existing?.menuItem.ShowingTab != MenuTabID.Home) yield break;
        PlayerStatus.Instance.ShowTutPiggyBank = true;
        yield return EventTutorial.ShowTutPiggyBankUnlock();
    }

    static bool IsRoundDue(EventStatus status) => status is { UnlockShowed: true, IsStarted: false, Calendar.active: true };

    static List<SeqAction> StepsOf(Func<EventStatus, bool> isDue, Func<EventStatus, SeqAction?> build) =>
        [.. GetEventStatusList().Where(isDue).Select(build).OfType<SeqAction>()];
}
