namespace Velkora.Game.LevelFlow;

/// <summary>What an <see cref="AdsButton"/> shows in this state alone.</summary>
public sealed record AdsButtonState(AdsState state, SceneObject obj);

/// <summary>
/// Asks for a rewarded ad at its placement, and shows whether one can be watched, or when. The reward comes as
/// <see cref="Project.OnRewardAdsSuccess"/>. Its clicks are its own: it removes all other listeners.
/// </summary>
public sealed class AdsButton : SingleTouchButton
{
    public AdLocation id;
    public List<AdsButtonState> adsButtonStates = [];
    public Label? txtCoolDown, txtRemainWatch, txtNextDay;

    /// <summary>How far the player is towards a reward that takes several views.</summary>
    public Bar? require;

    /// <summary>All that shows while the placement offers ads.</summary>
    public List<SceneObject> bgButtons = [];

    AdsData? entry;

    public Event OnEnableAds { get; } = new();
    public Event OnDisableAds { get; } = new();

    public AdsData data => entry ??= AdsDataManager.Instance[id];

    /// <summary>The placement has ads, now or later. Otherwise nothing of the button shows.</summary>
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
    /// <summary>A blue button with a film, this text and the views that are left. Without any, it counts down to the next.</summary>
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
