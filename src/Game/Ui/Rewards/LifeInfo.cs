namespace Velkora.Game.Ui;

/// <summary>The lives counter. It shows how many there are, and the time until the next one or until unlimited lives end.</summary>
public sealed partial class LifeInfo : FieldCleaner
{
    LifeObj? lifeStatus;

    // The end times to count down to while the counter is stopped.
    DateTime? lastRestoreEndTime, lastInfEndTime;

    public required Label lifeNumTxt, stateTxt;

    /// <summary>Shows words instead of the time.</summary>
    public required LocalizedText heartTxtChangeL;

    /// <summary>Shown while lives are unlimited.</summary>
    public required SceneObject infIcon;
    public SceneObject? lightIcon;

    /// <summary>Where flying lives land.</summary>
    public required Transform liveSpawnTarget;

    /// <summary>True while lives are flying to the counter, which then carries on as if they weren't there yet.</summary>
    public bool StopUpdate
    {
        get;
        set
        {
            field = value;
            lastRestoreEndTime = value && Lives.RestoreEndTime > AsynDateTime.GoogleNow ? Lives.RestoreEndTime : null;
            lastInfEndTime = value && Lives.isInfinite ? Lives.InfEndTime : null;
            if (!value) UpdateLife();
        }
    }

    LifeObj Lives => lifeStatus ?? PlayerStatus.Instance.lifeInfo;

    /// <summary>Builds a counter that shows the player's lives as soon as it starts.</summary>
    /// <param name="hasPlusButton">Whether there is a plus button, which leads to more lives.</param>
    public static LifeInfo Build(RectTransform parent, Place? place = null, bool hasPlusButton = true)
    {
        var counter = parent.AddCounter("heart", hasPlusButton: hasPlusButton, place: place);
        counter.Object.Add(new Canvas()); // it changes every second
        var heart = counter.Icon.Rect;
        var number = Lettering.Outlined(52, 6, 3, 1.5f).On(ButtonLook.Red.Edge);
        var info = counter.Object.Add(new LifeInfo
        {
            lifeNumTxt = heart.AddLabel("", number, Place.Middle(80, 70, y: -4)),
            infIcon = heart.AddPicture("heart-unlimited", 0, Place.Fill()).Object,
            stateTxt = counter.Text,
            heartTxtChangeL = counter.Text.Object.Add<LocalizedText>(),
            liveSpawnTarget = heart,
        });
        if (counter.PlusButton == null) return info;
        counter.PlusButton.TouchMargin = new(Counter.Width - 40, 14, 14, 14);
        counter.PlusButton.Clicked.Add(info.ShowLifePopup);
        return info;
    }

    public void SetInfo(LifeObj lives)
    {
        lifeStatus = lives;
        UpdateLife();
        Listen(lives.OnVariableChange, OnLivesChanged);
        Listen(lives.onInfTimeTick, OnUnlimitedTick);
        Listen(lives.onInfTimeOut, OnUnlimitedEnd);
        Listen(lives.onLifeRestoreTimeTick, OnRestoreTick);
        Listen(lives.onLifeRestoreTimeout, OnRestoreEnd);
    }

    public void UpdateLife()
    {
        double seconds = Lives.isInfinite ? Lives.infRemainTime : Lives.OneLiveRemainRestoreTime; // reading this may restore a life
        ShowCount(Lives.isInfinite);
        if (Lives.isInfinite || Lives.Number < Lives.MaxLife) TimeRemain(ClockUtil.SecondToString(seconds));
        else ShowFull();
    }

    public void SetFullLife() => Lives.SetFullLive();

    /// <summary>Adds the given number of seconds of unlimited lives, which have just landed.</summary>
    public void OnInfiniteLiveReceive(int infNumber)
    {
        PlayerStatus.Instance.lifeInfo.AddInfiniteTime(infNumber);
        ShowCount(isUnlimited: true);
    }

    protected override void OnStart()
    {
        if (lifeStatus == null) SetInfo(Lives);
    }

    void OnLivesChanged()
    {
        if (StopUpdate) return;
        ShowCount(Lives.isInfinite);
        PlayerStatus.Instance.ReportBalance();
    }

    void OnUnlimitedTick(string time)
    {
        if (StopUpdate && lastInfEndTime == null) return;
        ShowCount(isUnlimited: true);
        TimeRemain(lastInfEndTime is { } end ? ClockUtil.SecondToString(SecondsTo(end)) : time);
    }

    void OnUnlimitedEnd()
    {
        ShowUnlimited(false);
        if (Lives.Number >= Lives.MaxLife) OnRestoreEnd();
    }

    void OnRestoreTick(string time)
    {
        if (Lives.isInfinite || StopUpdate && lastRestoreEndTime == null) return;
        ShowCount(isUnlimited: false);
        if (lastRestoreEndTime is { } end) time = ClockUtil.SecondToString(SecondsTo(end) % LifeObj.OneLiveRestoreTime);
        if (time == "Full") ShowFull();
        else TimeRemain(time);
    }

    void OnRestoreEnd()
    {
        if (Lives.isInfinite) return;
        ShowCount(isUnlimited: false);
        ShowFull();
    }

    void ShowCount(bool isUnlimited)
    {
        ShowUnlimited(isUnlimited);
        lifeNumTxt.Text = $"{Lives.Number}";
    }

    void ShowUnlimited(bool isUnlimited)
    {
        (infIcon.Active, lifeNumTxt.Object.Active) = (isUnlimited, !isUnlimited);
        lightIcon?.Active = isUnlimited;
    }

    void ShowFull() => heartTxtChangeL.Show("home_text_state_full");

    void TimeRemain(string time) => stateTxt.WriteTime(time);

    static double SecondsTo(DateTime end) => Math.Max(0, (end - AsynDateTime.GoogleNow).TotalSeconds);
}
