namespace Velkora.Game.Events;

// The hooks that the game calls on every event in the registry. An event overrides those it needs.
partial class EventStatus
{
    /// <summary>The priority of the popup that the event shows after a lost level. Higher ones come first.</summary>
    public virtual int LosePopupPriority => 0;

    /// <summary>Whether the event holds an unclaimed prize. An event that has ended isn't restarted until it is claimed.</summary>
    public virtual bool HasPrizeUnclaim => false;

    /// <summary>An upper limit for the wait until a player who has dropped out can rejoin. A real wait is always shorter.</summary>
    public virtual TimeSpan MaxRejoinWait => TimeSpan.FromDays(1);

    /// <summary>The rule by which the event's icon counts up on the win screen, if any.</summary>
    public virtual IconAnimationRule? WinAnimation => null;

    /// <summary>The rule for the popup that the event wants to show between the win screen and the next scene, if any.</summary>
    public virtual ExclusivePopupRule? WinPopup => null;

    /// <summary>Called while the event icons are being set up. An event without an icon starts its rounds here.</summary>
    public virtual void CheckEventStart() { }

    /// <summary>Creates the event's own step in the greeting on the home screen, if one is due.</summary>
    public virtual SeqAction? CreateGreeting() => null;

    public virtual void OnStartGame() { }

    /// <summary>Takes the event's share of a won level. All events do this before any <see cref="OnWinLevel"/> is called.</summary>
    public virtual void ApplyWin(Result result) { }

    public virtual void OnWinLevel(Result result) { }

    public virtual void OnLoseLevel() { }

    /// <summary>Returns whether a won level should lead to the home screen instead of the next level.</summary>
    public virtual bool ShouldGoBackMainMenu() => UserAssistant.IsUnlockDue(this);

    /// <summary>Shows the event's popup after a lost level. Returns null if there is none.</summary>
    public virtual IEnumerator? IE_ShowLosePopupFlow() => null;

    public virtual void OnPauseApplication(bool isPaused) { }

    public virtual void OnResumeApplication() { }

    /// <summary>Returns the hour, in UTC, at which a notification announces a round.</summary>
    public virtual int NotiHour() => 20;

    public virtual string NotiTitle() => LocalizationManager.Instance.GetLocalizedValue("notification_event_title", NotiName());

    public virtual string NotiContent() => Text("notification_event_body");

    /// <summary>Returns the text for one of the keys, picked at random.</summary>
    protected static string Text(params string[] keys) => LocalizationManager.Instance.GetLocalizedValue(Runtime.Current.Random.Pick(keys));

    protected virtual string NotiName() => ToString();

    /// <summary>Called when the state has changed, before the listeners are notified.</summary>
    protected internal virtual void OnStateChanged() { }

    protected internal virtual void OnTimerTick(string time) { }

    /// <summary>Called when the round's time has run out, before the state changes.</summary>
    protected internal virtual void OnTimerOut() { }
}
