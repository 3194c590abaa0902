namespace Velkora.Game.Events;

/// <summary>Where the game asks every event of the registry. An event answers those that concern it.</summary>
partial class EventStatus
{
    /// <summary>Orders the popups that events show after a lost level.</summary>
    public virtual int LosePopupPriority => 0;

    /// <summary>An ended event that holds one isn't started anew.</summary>
    public virtual bool HasPrizeUnclaim => false;

    /// <summary>No player who has dropped out waits so long for the next try.</summary>
    public virtual TimeSpan MaxRejoinWait => TimeSpan.FromDays(1);

    /// <summary>What its icon counts up on the win screen.</summary>
    public virtual IconAnimationRule? WinAnimation => null;

    /// <summary>The popup that it would like to show between the win screen and the next scene.</summary>
    public virtual ExclusivePopupRule? WinPopup => null;

    /// <summary>The icons are being set up. An event that has none starts its rounds here.</summary>
    public virtual void CheckEventStart() { }

    /// <summary>Its own step among those that greet the player at home, if one is due.</summary>
    public virtual SeqAction? CreateGreeting() => null;

    public virtual void OnStartGame() { }

    /// <summary>Takes its share of a won level. All events have done so before the first hears <see cref="OnWinLevel"/>.</summary>
    public virtual void ApplyWin(Result result) { }

    public virtual void OnWinLevel(Result result) { }

    public virtual void OnLoseLevel() { }

    /// <summary>After a won level, the way leads home instead of to the next one.</summary>
    public virtual bool ShouldGoBackMainMenu() => UserAssistant.IsUnlockDue(this);

    /// <summary>Shows its popup after a lost level, if it has one.</summary>
    public virtual IEnumerator? IE_ShowLosePopupFlow() => null;

    public virtual void OnPauseApplication(bool isPaused) { }

    public virtual void OnResumeApplication() { }

    /// <summary>The hour, in UTC, and the words with which a notification announces a round.</summary>
    public virtual int NotiHour() => 20;

    public virtual string NotiTitle() => LocalizationManager.Instance.GetLocalizedValue("notification_event_title", NotiName());

    public virtual string NotiContent() => Text("notification_event_body");

    /// <summary>The text of one of these keys, picked by chance.</summary>
    protected static string Text(params string[] keys) => LocalizationManager.Instance.GetLocalizedValue(Runtime.Current.Random.Pick(keys));

    protected virtual string NotiName() => ToString();

    /// <summary>Runs before the listeners hear of the change.</summary>
    protected internal virtual void OnStateChanged() { }

    protected internal virtual void OnTimerTick(string time) { }

    /// <summary>The round has run out, and the state is still as it was.</summary>
    protected internal virtual void OnTimerOut() { }
}
