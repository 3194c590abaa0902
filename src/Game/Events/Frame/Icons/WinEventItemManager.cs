namespace Velkora.Game.Events;

/// <summary>The strip on the win screen with the icons of the events that the player is taking part in.</summary>
public sealed class WinEventItemManager : EventManager
{
    const string ShowClip = "WinEventsShow", HideClip = "WinEventsHide";
    const float Height = 200, Spacing = 60;

    /// <summary>How long the player has to look at the strip once it has appeared, in seconds.</summary>
    const float ViewingTime = 1;

    List<InfoBase> currentEventInfos = [];

    public Animator? animator;

    /// <summary>Icons that the win screen binds itself.</summary>
    public List<InfoBase> infoList = [];

    public bool IsEmpty => GetCurrentSideEventNumber() == 0;

    public static WinEventItemManager Build(RectTransform parent, Place? place = null)
    {
        _ = LiveOpsConfig.Instance; // loaded now, behind the loading screen, and not at the first win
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

    /// <summary>
    /// Returns whether to leave out an event's icon. The survival battle's is in <see cref="infoList"/>, and the boat race's only
    /// appears for players who have joined the battle.
    /// </summary>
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

    /// <summary>Shows the strip. Without an animator, <paramref name="onShowFinished"/> is never called.</summary>
    public void Show(Action? onShowFinished)
    {
        if (animator == null) return;
        if (animator.Play(ShowClip))
            Runtime.Tweens.After(animator.Current!.Length + ViewingTime, onShowFinished.SafeInvoke, this).InRealTime();
        else onShowFinished.SafeInvoke();
    }

    public void Hide() => animator?.Play(HideClip);

    public List<SeqAction> CheckClaimSequence(Result gameResult) =>
        new EventClaimSequenceBuilder(gameResult, currentEventInfos).BuildIconAnimations();

    /// <summary>Resets the animation, so that the strip starts out hidden when its popup is reused.</summary>
    protected override void OnDisable() => animator?.Rebind();
}
