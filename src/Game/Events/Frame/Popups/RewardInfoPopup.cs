namespace Velkora.Game.Events;

/// <summary>A chest on a popup. It tells what it holds, and once it may be taken it can hardly wait for the tap.</summary>
public sealed class RewardInfoPopup : InfoPopupHandler
{
    public const string Idle = "ChestIdle", Rotate = "ChestRotate";

    PrizeData[] currentPrizes = [];
    string sourceID = "";

    public required ChestType look;
    public required SceneObject tickIcon;
    public required Animator chestAnimator;

    /// <summary>The slots for its prizes. What doesn't fit into them isn't shown.</summary>
    public List<SpawnPrize> prizes = [];

    public bool isClaimable { get; private set; }

    /// <summary>The chest is taken. What the listeners change is kept in one step with its prizes.</summary>
    public Event OnClaimSpecialRewards { get; } = new();

    /// <summary>Its button hears a tap before it does.</summary>
    public static RewardInfoPopup Build(RectTransform parent, ChestType look, Place place)
    {
        var root = parent.Add(place, new SingleTouchButton()).Rect;
        root.Object.Add<Canvas>();
        var glow = root.AddShape(new Halo(Color.White), Place.Fill(-60)).Object;
        glow.Active = false;
        string picture = look == ChestType.Golden ? "chest-gold" : "chest-wood";
        var chest = root.AddPicture(picture, 0, Place.Fill()).Object.Add<Canvas>().Rect;
        var tick = root.AddTick(76, Place.On(Spot.BottomRight, 76, 76, -6, 4)).Object;
        tick.Add<Canvas>();
        return root.Object.Add(new RewardInfoPopup
        {
            look = look,
            tickIcon = tick,
            chestAnimator = chest.Object.Add(new Animator(ChestMotions.Doze(Idle, chest, glow), ChestMotions.Fidget(Rotate, chest, glow))),
        });
    }

    /// <summary>For its builder: room for the prizes in this row.</summary>
    public void AddSlots(RectTransform row, ILook plate, float size)
    {
        for (int i = 0; i < PrizeRules.MaxInChest; i++)
        {
            var cell = row.AddShape(plate, Place.Middle(size * 1.3f, size * 1.6f));
            prizes.Add(cell.Object.Add(new SpawnPrize { prizeValue = cell.Rect.AddPrize(size) }));
        }
    }

    /// <summary>For its builder: a bubble with the prizes, which reaches to the left and points at the chest.</summary>
    public RectTransform AddBubble(RectTransform anchor, bool isBelow)
    {
        const float TipFromRight = 120, Away = 130;
        var corner = anchor.Add(Place.Middle(x: TipFromRight, y: isBelow ? Away : -Away), "Corner");
        var bubble = corner.AddShape(Plates.Bubble, Place.On(isBelow ? Spot.TopRight : Spot.BottomRight, 0, 0)).Rect;
        bubble.Object.Add(new Canvas { Order = ScreenOrder.Toasts - 1, TakesTouches = false });
        bubble.Object.Add(new Column { Spacing = 16, Padding = new(28) });
        bubble.Object.Add<SizeFitter>();
        AddSlots(bubble.AddRow(16), Plates.Fact, size: 118);
        var tip = bubble.Put(Place.Right(TipFromRight), new Sizing { IgnoresLayout = true });
        ((RectTransform)tip.Transform).AddTip(Plates.Bubble, tipAt: 0, pointsUp: isBelow);
        return bubble;
    }

    /// <summary>As the chest of the golden hour.</summary>
    public void SetInfo(PrizeItemData data, string sourceID) => SetInfo(data, sourceID, DailyLoginStatus.Instance.SpecialHourPrizeClaimed);

    public void SetInfo(PrizeItemData data, string sourceID, bool showTickIcon)
    {
        (this.sourceID, currentPrizes, tickIcon.Active) = (sourceID, data.ChestItemToPrizeData(), showTickIcon);
        UpdatePrizeSlots(data);
    }

    public void UpdatePrizeSlots(PrizeItemData data)
    {
        var contents = data.ChestItemToPrizeData();
        foreach (var (index, slot) in prizes.Index())
        {
            slot.Object.Active = index < contents.Length;
            if (slot.Object.Active) slot.SetData(contents[index]);
        }
    }

    public void SetClaimable(bool value)
    {
        if (isClaimable == value) return;
        isClaimable = value;
        infoBtn?.Object.Active = !value;
        chestAnimator.Speed = 1;
        chestAnimator.Play(value ? Rotate : Idle);
    }

    public override void OnPointerDown()
    {
        if (isClaimable) chestAnimator.Speed = 0;
    }

    public override void OnPointerUp() => chestAnimator.Speed = 1;

    public override void OnClick()
    {
        if (isClaimable) OnClaim();
    }

    /// <summary>Whichever popup it stands on, it counts as the day's chest of the golden hour.</summary>
    public void OnClaim()
    {
        if (currentPrizes.Length == 0) return;
        PrizePresenter.ShowChest(currentPrizes, look);
        DataPersistent.RunInTransaction(() =>
        {
            OnClaimSpecialRewards.SafeInvoke();
            LifetimeTrackManager.MappingChest(Invt.GetAllPrizeData(currentPrizes), EarnType.from_free, FreeSource.DailyReward);
            UserAssistant.ClaimPrizes(currentPrizes, sourceID);
            DailyLoginStatus.Instance.SpecialHourPrizeClaimed = true;
        });
        SetClaimable(false);
    }
}
