using static Velkora.Game.Events.EventStatus;

namespace Velkora.Game.Events;

/// <summary>A popup that is bound to an event while it is open. It shows the remaining time, and follows the event's state.</summary>
public abstract class EventPopup<T> : InstantiateSingletonPopup<T>, IEventPopup where T : EventPopup<T>
{
    const string TutorialBlocker = "ShowEventTut";

    readonly EventCountdown countdown;

    /// <summary>The text in front of a bare time. If it isn't empty, the popup shows the time in a full sentence wherever it can.</summary>
    public string remainTimePrefixStr = "";

    /// <summary>The label for the remaining time. If null, the popup doesn't show it.</summary>
    public Label? remainTimeTxt;

    public Button? claimBtn, btnInfo;
    public LocalizedText? txtRemainTimeChangeL, txtDescriptChangeL, txtPlayButtonChangeL;

    protected EventPopup() => countdown = new(OnTickCallback, OnTimeOutCallback);

    /// <summary>The event that the popup was last opened for.</summary>
    public EventStatus? status { get; private set; }

    public virtual void ShowPopup(EventStatus status, Action? onShowComplete, Action? onHideComplete)
    {
        SetStatus(status);
        Show(overlay: true, onShowComplete, onHideComplete);
    }

    public void SetStatus(EventStatus status)
    {
        Unbind();
        this.status = status;
        status.JoinShowed = true;
        status.OnStateChange.Add(OnStateChange);
        claimBtn?.Clicked.Add(OnClaimPrize);
        btnInfo?.Clicked.Add(OnInfoClick);
        InitTimer();
        if (PopupManager.Instance!.CurrentPopupNumber > 0) HideOthers();
    }

    /// <summary>Closes the popup. If the round is over, this also records that the player has seen its end.</summary>
    public override void Hide()
    {
        base.Hide();
        if (PopupManager.Instance!.CurrentPopupNumber > 0) ShowOthers();
        if (status is { IsFinished: true, IsWaitingFinish: false, IsClaimable: false }) OnEventFinishedClose();
        Unbind();
    }

    /// <summary>Shows either the claim button or the close button, so that a waiting prize has to be claimed.</summary>
    public void ShowClaimButton(bool value)
    {
        claimBtn?.Object.Active = value;
        btnClose?.Object.Active = !value;
    }

    public void InitTimer()
    {
        countdown.Stop();
        if (remainTimeTxt == null || status == null) return;
        if (status.IsEarlyFinished || status.IsClaimable) txtRemainTimeChangeL?.Show(EventCountdown.Finished);
        else TimeRemain(countdown.Follow(status), start: status.IsWaitRejoin);
        remainTimeTxt.Transform.Parent!.Object.GetBelow<Animator>()?.Speed = status.IsEarlyFinished ? 0 : 1;
    }

    public void OnTickCallback(string text)
    {
        if (status is { IsWaitingFinish: false }) TimeRemain(text, start: status.IsWaitingRejoin);
    }

    public void OnTimeOutCallback() => InitTimer();

    /// <param name="start">Whether this is the time until the player can start, rather than until the end.</param>
    public void TimeRemain(string? data, bool start)
    {
        bool hasPrefix = remainTimePrefixStr != "";
        if (string.IsNullOrEmpty(data)) WQLogger.Log("EventPopup TimeRemain null Time Data");
        else if (ClockUtil.DaysOf(data) is var (days, hours))
        {
            string untilEnd = hasPrefix ? "start_popup_text_end_timeremain" : TimeTexts.DaysAndHours;
            txtRemainTimeChangeL?.Show(start ? "start_popup_text_start_timeremain" : untilEnd, days, hours);
        }
        else if (hasPrefix && txtRemainTimeChangeL != null)
            txtRemainTimeChangeL.Show(start ? "event_popup_text_startinhour" : "event_popup_text_timenedwithhour", data);
        else
        {
            remainTimeTxt?.Text = remainTimePrefixStr + data;
            txtRemainTimeChangeL?.Show(key: "");
        }
    }

    /// <summary>Plays the tutorial once the popup has opened, if the event is new to the player.</summary>
    public void CheckTutorial(TutID tutId)
    {
        if (WQTutorialManager.Instance is not { } tutorials || tutorials.IsTutorialDone(tutId) || status!.UnlockShowed) return;
        StartRoutine(Steps());

        IEnumerator Steps()
        {
            ClickPreventer.Instance!.Show(TutorialBlocker);
            try
            {
                while (!DoneShow) yield return null;
                tutorials.ShowTut(tutId);
                OnShowTutorial();
            }
            finally { ClickPreventer.Existing?.Hide(TutorialBlocker); }
        }
    }

    /// <summary>For use while building the popup: sets the label for the remaining time.</summary>
    public T WithTimeLabel(Label label)
    {
        (remainTimeTxt, txtRemainTimeChangeL) = (label, label.Get<LocalizedText>() ?? label.Object.Add<LocalizedText>());
        return (T)this;
    }

    protected virtual void OnEventFinishedClose() => status!.ChangeState(EventState.FinishChecked);

    protected virtual void OnStateChange(EventState state) { }

    protected virtual void OnInfoClick() { }

    protected virtual void OnShowTutorial() { }

    protected virtual void OnClaimPrize() => ShowClaimButton(false);

    /// <summary>Unsubscribes here too, because a scene change removes the popup without calling <see cref="Hide"/>.</summary>
    protected override void OnDisable()
    {
        Unbind();
        base.OnDisable();
    }

    void Unbind()
    {
        countdown.Stop();
        status?.OnStateChange.Remove(OnStateChange);
        claimBtn?.Clicked.Remove(OnClaimPrize);
        btnInfo?.Clicked.Remove(OnInfoClick);
    }
}
