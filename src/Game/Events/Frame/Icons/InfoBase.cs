using static Velkora.Game.Events.EventStatus;

namespace Velkora.Game.Events;

/// <summary>
/// An event's icon, on the home screen and on the win screen. It appears and disappears with the event's rounds, counts down their
/// time, and shows a red dot when something is waiting. To build one, start with a <see cref="HomeIcon"/>.
/// </summary>
public abstract class InfoBase : FieldCleaner, IEventIcon, IPointerClick
{
    public enum EventInfoState { Lock, Unlock }

    /// <summary>Offsets from the centre of an icon in the left column. In the right column they are mirrored.</summary>
    static readonly Vector3 alertPlace = new(75, 60, 0), spawnPlace = new(235, 0, 0);

    readonly EventCountdown countdown;

    public ParticleEmitter? collectParticle;
    public SceneObject? alertIcon;

    /// <summary>Where items start from when they fly to the icon.</summary>
    public Transform? spawnPosition;

    public Label? remainTimeTxt;
    public LocalizedText? remainTimeTxtChange;
    public Animator? animIcon;

    /// <summary>The time from one idle animation to the next, in seconds.</summary>
    public float repeatAnimRate = 5;

    /// <summary>Switches the look by the name of an <see cref="EventInfoState"/>.</summary>
    public BaseStateChange? eventState;

    /// <summary>If set, the icon appears, locked, some levels before its event unlocks.</summary>
    public EventLockHandler? lockHandler;

    protected InfoBase() => countdown = new(OnTickCallback, OnTimeOutCallback);

    public EventStatus? Status { get; private set; }

    /// <summary>Whether there is nothing left for the player to do in this round.</summary>
    bool IsDone => Status is { state: EventState.WaitingFinish or EventState.FinishChecked };

    public T? GetStatus<T>() where T : EventStatus => Status as T;

    public virtual void SetStatus(EventStatus status)
    {
        Unbind();
        Status = status;
        status.SetInfo(this);
        status.OnStateChange.Add(OnStateChange);
        if (status.IsUnlocked)
        {
            ChangeEventState(EventInfoState.Unlock);
            if (status.IsStarted && status.IsAssetReady && !IsDone) StartEvent();
            else EndEvent();
        }
        else if (lockHandler != null && PlayerStatus.Instance.Level >= status.unlockLevel - TeaserLevels)
        {
            ChangeEventState(EventInfoState.Lock);
            lockHandler.Hide();
            lockHandler.SetUnlockLevel(status.unlockLevel);
        }
        else EndEvent();
    }

    public virtual void StartEvent()
    {
        Object.Active = true;
        ShowAlert(false);
        InitTimer();
    }

    public virtual void EndEvent() => Object.Active = false;

    public virtual void ShowAlert(bool value) => alertIcon?.Active = value;

    public void ChangeEventState(EventInfoState look) => eventState?.ChangeState($"{look}");

    public virtual void ChangeSide(EventSide side)
    {
        var mirror = new Vector3(side == EventSide.Right ? -1 : 1, 1, 1);
        alertIcon?.Transform.LocalPosition = alertPlace * mirror;
        spawnPosition?.LocalPosition = spawnPlace * mirror;
        lockHandler?.SwitchSide(side);
    }

    public void OnPointerClick(Pointer pointer) => OnIconClick();

    public virtual void OnIconClick()
    {
        if (Status == null) WQLogger.Log("status is null");
        else if (Status.IsStarted || Status.IsFinished) ShowAlert(false);
    }

    /// <summary>Called when an item lands on the icon.</summary>
    public virtual void OnItemCollect() => EffectManager.Instance!.PlayClickEffect(Object, withParticle: Status is { collectable: true });

    /// <summary>Animates what a won level has earned. The win screen waits for <paramref name="onComplete"/>.</summary>
    public virtual void PlayResultAnimation(int number, Action? onComplete) => onComplete.SafeInvoke();

    public void InitTimer()
    {
        countdown.Stop();
        if (Status is not { } status) return;
        if (!status.IsEarlyFinished)
        {
            TimeRemain(countdown.Follow(status));
            return;
        }
        remainTimeTxtChange?.Show(status.IsClaimable ? EventCountdown.Claim : EventCountdown.Finished);
        ShowAlert(!IsDone);
    }

    public void TimeRemain(string? text)
    {
        if (string.IsNullOrEmpty(text)) WQLogger.Log("Info Base TimeRemain null data");
        else remainTimeTxt?.WriteTime(text);
    }

    /// <summary>Updates the text below the icon. Nothing can be claimed while offline, so it keeps showing the time.</summary>
    public void OnTickCallback(string? text)
    {
        if (string.IsNullOrEmpty(text)) WQLogger.Log("InfoBase - OnTickCallback null data");
        else if (remainTimeTxtChange == null || Status == null) return;
        else if (Status.IsFinished) remainTimeTxtChange.Show(EventCountdown.Finished);
        else if (Status.IsClaimable && Connection.Instance!.isConnected) remainTimeTxtChange.Show(EventCountdown.Claim);
        else TimeRemain(text);
    }

    public void OnTimeOutCallback() => InitTimer();

    public void OnTimeOut() => Status?.onTimeOut.SafeInvoke();

    protected virtual void OnStateChange(EventState state)
    {
        ShowAlert(Status!.state is EventState.Finished or EventState.FinishAfterJoin or EventState.Claimable);
        InitTimer();
    }

    /// <summary>Makes items fly from beside the icon to <paramref name="target"/>.</summary>
    /// <param name="realNumber">The total that the items stand for, or 0 if it is the same as <paramref name="count"/>.</param>
    protected void FlyIn(EventItemID item, int count, int realNumber, Transform target, Action onLanded, Action? onComplete)
    {
        if (IsDestroyed || spawnPosition == null)
        {
            onComplete.SafeInvoke();
            return;
        }
        var spawner = SpawnerManager.Instance!.GetSpawnerInstance<EventItemSpawner>();
        spawner.SetPositionAndTarget(spawnPosition.Position, target);
        spawner.SpawnEventItem(item, count, realNumber, scale: 0.8f, onLanded, onComplete);
    }

    protected virtual void PlayIconIdleAnimation() => animIcon?.Play(HomeIcon.Idle);

    /// <summary>Runs for as long as the icon is shown.</summary>
    protected virtual IEnumerator AnimationLoop()
    {
        yield return null;
    }

    protected override void OnEnable()
    {
        StartRoutine(RepeatIdle());
        StartRoutine(AnimationLoop());
    }

    protected override void OnDisable() => StopRoutines();

    protected override void OnDestroy()
    {
        Unbind();
        base.OnDestroy();
    }

    IEnumerator RepeatIdle()
    {
        yield return Wait.Seconds(Runtime.CosmeticRandom.Range(0f, 1f));
        while (true)
        {
            PlayIconIdleAnimation();
            yield return WaitForSecondsCache.Get(repeatAnimRate);
        }
    }

    void Unbind()
    {
        countdown.Stop();
        Status?.OnStateChange.Remove(OnStateChange);
        if (Status?.EventInfo == this) Status.SetInfo(null);
    }
}
