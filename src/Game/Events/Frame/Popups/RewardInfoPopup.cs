namespace Velkora.Game.Events;

/// <summary>A chest on a popup. It shows what's inside, and fidgets once it can be claimed.</summary>
public sealed class RewardInfoPopup : InfoPopupHandler
{
    public const string Idle = "ChestIdle", Rotate = "ChestRotate";

    PrizeData[] currentPrizes = [];
    string sourceID = "";

    public required ChestType look;
    public required SceneObject tickIcon;
    public required Animator chestAnimator;

    /// <summary>The slots for its prizes. Prizes that don't fit aren't shown.</summary>
    public List<SpawnPrize> prizes = [];

    public bool isClaimable { get; private set; }

    /// <summary>Raised when the chest is claimed. Whatever the listeners change is saved in the same transaction as the prizes.</summary>
    public Event OnClaimSpecialRewards { get; } = new();

    /// <summary>Builds a chest, with a button that handles a tap before the chest does.</summary>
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

    /// <summary>For use while building the popup: adds slots for the prizes to a row.</summary>
    public void AddSlots(RectTransform row, ILook plate, float size)
    {
        for (int i = 0; i < PrizeRules.MaxInChest; i++)
        {
            var cell = row.AddShape(plate, Place.Middle(size * 1.3f, size * 1.6f));
            prizes.Add(cell.Object.Add(new SpawnPrize { prizeValue = cell.Rect.AddPrize(size) }));
        }
    }

    /// <summary>For use while building the popup: adds a bubble with the prizes, which extends left and points at the chest.</summary>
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
        ((RectTransform)tip.Transform).AddTip(Plates.Bubble, tipX: 0, pointsUp: isBelow);
        return bubble;
    }

    /// <summary>Sets the prizes. The chest has a tick if the daily golden chest has been claimed.</summary>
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

    /// <summary>Claims the chest. Whichever popup it is on, this also marks the daily golden chest as claimed.</summary>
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
