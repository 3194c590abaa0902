namespace Velkora.Game.LevelFlow;

/// <summary>An object that an <see cref="AdsButton"/> shows only in the given state.</summary>
public sealed record AdsButtonState(AdsState state, SceneObject obj);

/// <summary>
/// A button that plays a rewarded ad. It also shows whether an ad is available at its placement, or when the next one will be. The reward
/// arrives through <see cref="Project.OnRewardAdsSuccess"/>. The button manages its own clicks: it removes all other listeners.
/// </summary>
public sealed class AdsButton : SingleTouchButton
{
    public AdLocation id;
    public List<AdsButtonState> adsButtonStates = [];
    public Label? txtCoolDown, txtRemainWatch, txtNextDay;

    /// <summary>The progress towards a reward that takes several ads.</summary>
    public Bar? require;

    /// <summary>The parts that are visible while the placement offers ads.</summary>
    public List<SceneObject> bgButtons = [];

    AdsData? entry;

    public Event OnEnableAds { get; } = new();
    public Event OnDisableAds { get; } = new();

    public AdsData data => entry ??= AdsDataManager.Instance[id];

    /// <summary>Whether the placement offers ads, now or later. Otherwise the whole button is hidden.</summary>
    public bool OffersAds => (IsOn ? state : data.state) > AdsState.Disable;

    public bool Interactable { get => IsInteractable; set => IsInteractable = value; }

    public AdsState state
    {
        get;
        set
        {
            field = value;
            Draw();
        }
    }

    public void Refresh() => state = data.state;

    public void HardRefresh()
    {
        StopListening();
        entry = null;
        if (IsOn) data.OnStateChanged.Add(Refresh);
        Refresh();
    }

    public void WatchAds()
    {
        Interactable = false;
        AdsManager.Instance!.ShowVideoReward(id, null, () =>
        {
            if (!IsDestroyed) Interactable = true;
            Project.OnRewardAdsFail.SafeInvoke(id);
        });
    }

    public void NextShowOnTick(string time) => txtCoolDown?.WriteTime(time);
    public void NextDayOnTick(string time) => txtNextDay?.WriteTime(time);

    protected override void OnEnable()
    {
        base.OnEnable();
        Clicked.Clear();
        HardRefresh();
        if (OffersAds) WQAnalytic.offerAds(id);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        StopListening();
    }

    void StopListening()
    {
        entry?.NextShowOnTickEvent.Remove(NextShowOnTick);
        entry?.OnStateChanged.Remove(Refresh);
        AdsDataManager.Existing?.NewDayTimerOnTick.Remove(NextDayOnTick);
    }

    void Draw()
    {
        bool offersAds = state > AdsState.Disable;
        if (offersAds && data.adsParameter is { } rules) DrawViews(rules, data.WatchedToday);
        switch (state)
        {
            case AdsState.CanWatch:
                Clicked.Clear();
                Clicked.Add(WatchAds);
                break;
            case AdsState.MaxToday:
                NextDayOnTick(ClockUtil.SecondToString(AdsDataManager.Instance.NextDayRemainSeconds));
                AdsDataManager.Instance.NewDayTimerOnTick.AddOnce(NextDayOnTick);
                break;
            case AdsState.CoolDown:
                NextShowOnTick(ClockUtil.SecondToString(data.CoolDownRemainSeconds));
                data.NextShowOnTickEvent.AddOnce(NextShowOnTick);
                break;
        }
        TakesTouches = offersAds;
        foreach (var part in bgButtons) part.Active = offersAds;
        (offersAds ? OnEnableAds : OnDisableAds).SafeInvoke();
        foreach (var look in adsButtonStates) look.obj.Active = look.state == state;
        Interactable = state == AdsState.CanWatch;
    }

    void DrawViews(AdsParameter rules, int watched)
    {
        txtRemainWatch?.Text = $"{rules.MaxPerDay - watched}/{rules.MaxPerDay}";
        require?.Object.Active = rules.Require > 1;
        require?.Show(watched % rules.Require, rules.Require);
    }
}

public static class AdsButtons
{
    /// <summary>
    /// Adds a blue button with a film icon, this text and the number of ads left. If none can be watched now, it counts down to the next.
    /// </summary>
    public static AdsButton AddAdsButton(this RectTransform parent, AdLocation id, string key, Place? place = null)
    {
        var button = parent.AddCustomButton(new AdsButton { id = id, btnID = ButtonID.WatchRewardAs }, ButtonLook.Blue, place: place);
        ShowIn(AdsState.CanWatch, "film", () => button.AddText(key));
        button.txtCoolDown = ShowIn(AdsState.CoolDown, "clock", () => button.AddLabel());
        button.txtNextDay = ShowIn(AdsState.MaxToday, "calendar", () => button.AddLabel());

        var marks = button.Rect.Add(Place.Fill(), "Marks");
        marks.Object.Add(new Sizing { IgnoresLayout = true });
        button.txtRemainWatch = marks.AddBadge("", Plates.Count, Place.On(Spot.TopRight, 84, 54, 8, -22));
        button.require = marks.AddBar(40, Place.On(Spot.Bottom, 200, 40, y: -26));
        button.bgButtons = [button.Face().Object, marks.Object];
        if (button.IsOn) button.Refresh();
        return button;

        Label ShowIn(AdsState state, string icon, Func<Label> addLabel)
        {
            var (picture, label) = (button.AddPicture(icon), addLabel());
            button.adsButtonStates.AddRange(new(state, picture.Object), new(state, label.Object));
            return label;
        }
    }
}
