namespace Velkora.Game.Events;

/// <summary>The win screen's strip with the icons of the events that the player takes part in.</summary>
public sealed class WinEventItemManager : EventManager
{
    const string ShowClip = "WinEventsShow", HideClip = "WinEventsHide";
    const float Height = 200, Spacing = 60;

    /// <summary>The seconds in which the player can take the strip in, once it is there.</summary>
    const float ViewingTime = 1;

    List<InfoBase> currentEventInfos = [];

    public Animator? animator;

    /// <summary>Icons that the win screen binds itself.</summary>
    public List<InfoBase> infoList = [];

    public bool IsEmpty => GetCurrentSideEventNumber() == 0;

    public static WinEventItemManager Build(RectTransform parent, Place? place = null)
    {
        _ = LiveOpsConfig.Instance; // is read while the strip is built, under the loading cover, and not at the first win
        var root = parent.Put(place ?? Place.Middle(Screen.UnitsWide, Height), new Canvas()).Rect;
        var group = root.Object.Add(new CanvasGroup { Alpha = 0 });
        var strip = root.AddRow(0, place: Place.Fill());
        var (left, right) = (AddHalf(strip), AddHalf(strip));
        var icons = AddIcons(left, right, row => row.Type.IsAssignableTo(typeof(InfoBase)));
        var show = new Clip(ShowClip, 0.3f)
            .Fade(group, Ease.Linear, (0, 0), (0.2f, 1))
            .Shift(root, Ease.OutBack, (0, new(0, -80)), (0.3f, Vector2.Zero));
        var hide = new Clip(HideClip, 0.15f).Fade(group, Ease.Linear, (0, 1), (0.15f, 0));
        return root.Object.Add(new WinEventItemManager
        {
            events = icons,
            infoList = [.. icons.OfType<SurvivalBattleInfo>()],
            leftEventHolder = left,
            rightEventHolder = right,
            animator = root.Object.Add(new Animator(show, hide)),
        });

        static RectTransform AddHalf(RectTransform strip) => (RectTransform)strip.Add(new Row { Spacing = Spacing }).Transform;
    }

    /// <summary>The battle's icon comes through <see cref="infoList"/>, and the race is only for those who are in the battle.</summary>
    public static bool ShouldSkipEvent(EventStatus status) => status.originalID switch
    {
        LiveOpsID.Lava => true,
        LiveOpsID.Boat_Race => !EventRegistry.GetAllStatuses().Any(each => each is { originalID: LiveOpsID.Lava, HasJoined: true }),
        _ => false,
    };

    public void SetEventData(List<EventStatus> ongoingEvents)
    {
        foreach (var icon in events) icon.Object.Active = false;
        currentEventInfos = [];
        foreach (var status in ongoingEvents)
            if (!ShouldSkipEvent(status)) AddEvent(status);
        CheckEventPosition();
    }

    public void AddEvent(EventStatus status)
    {
        var type = EventRegistry.Get(status.GetType())?.infoType;
        if (Array.Find(events, icon => icon.GetType() == type) is not { } found) return;
        found.SetStatus(status);
        currentEventInfos.Add(found);
    }

    public void CheckEventPosition()
    {
        uiPositioner.BalanceEventDistribution();
        bool hasTwoHalves = HasIcons(leftEventHolder) && HasIcons(rightEventHolder);
        leftEventHolder.Parent!.Object.Get<Row>()!.Spacing = hasTwoHalves ? Spacing : 0;

        static bool HasIcons(Transform half) => EventUIPositioner.GetActiveEvents(half).Count > 0;
    }

    /// <summary>Without an animator nobody is called.</summary>
    public void Show(Action? onShowFinished)
    {
        if (animator == null) return;
        if (animator.Play(ShowClip)) Runtime.Tweens.After(animator.Current!.Length + ViewingTime, onShowFinished.SafeInvoke, this).InRealTime();
        else onShowFinished.SafeInvoke();
    }

    public void Hide() => animator?.Play(HideClip);

    public List<SeqAction> CheckClaimSequence(Result gameResult) =>
        new EventClaimSequenceBuilder(gameResult, currentEventInfos).BuildIconAnimations();

    /// <summary>It is out of sight until it is shown, also when its popup is used again.</summary>
    protected override void OnDisable() => animator?.Rebind();
}
