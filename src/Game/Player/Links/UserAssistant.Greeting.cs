using Velkora.Game.Events;
using Velkora.Game.Home;

namespace Velkora.Game.Player;

// What the events have to say when the player comes home.
partial class UserAssistant
{
    /// <summary>
    /// The player's level at the start of this run, until home has greeted them. What unlocks at it is still shown after it was won: the
    /// last run may have ended over the win popup, before that could lead home.
    /// </summary>
    int startLevel;

    public static List<EventStatus> GetEventStatusList() => [.. EventRegistry.GetAllStatuses()];

    /// <summary>Those in which the player takes part, or has something to fetch.</summary>
    public static List<EventStatus> GetOnGoingEvents() =>
        GetEventStatusList().FindAll(status => status.IsUnlocked && (status.HasJoined || status.IsClaimable || status.IsFinishAfterJoin));

    /// <summary>Whether its unlock is to be shown now. One whose level the player has passed is marked as shown instead.</summary>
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

    /// <summary>All steps that are due. The piggy bank's tutorial begins beside them.</summary>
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

    /// <summary>Opens the piggy bank and shows it, once, if the player stands so many levels after its unlock.</summary>
    public static IEnumerator CheckCustomTutorial(int levelsAfterUnlock = 0)
    {
        if (!PiggyBankStatus.IsTutorialDue(levelsAfterUnlock)) yield break;
        if (!PiggyBankStatus.Instance.IsStarted) PiggyBankStatus.Instance.StartFromCalendar();
        yield return null;
        // Who has left already sees it at the next visit, as on another page its icon would be out of reach.
        if (SceneLoader.Instance!.IsLoading || HomeManager.Existing?.menuItem.ShowingTab != MenuTabID.Home) yield break;
        PlayerStatus.Instance.ShowTutPiggyBank = true;
        yield return EventTutorial.ShowTutPiggyBankUnlock();
    }

    static bool IsRoundDue(EventStatus status) => status is { UnlockShowed: true, IsStarted: false, Calendar.active: true };

    static List<SeqAction> StepsOf(Func<EventStatus, bool> isDue, Func<EventStatus, SeqAction?> build) =>
        [.. GetEventStatusList().Where(isDue).Select(build).OfType<SeqAction>()];
}
