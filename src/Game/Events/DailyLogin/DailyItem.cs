namespace Velkora.Game.Events;

/// <summary>One day of the login streak, with its prize.</summary>
public sealed class DailyItem : WQItemBase
{
    /// <summary>Switches the look by the name of a <see cref="PrizeState"/>.</summary>
    public required StateChangeManager stateChange;

    public required PrizeValue prizeValue;
    public required LocalizedText txtDayChangeL;
    public required ClaimPrizeSpawner claimPrizeSpawner;

    /// <summary>Covers the whole day while its prize is waiting. Tapping it makes the popup claim every waiting day.</summary>
    public Button? claimBtn;

    public SceneObject? lightIcon;

    public DailyItemData dailyData { get; private set; } = new();

    public static DailyItem Build(RectTransform parent, Place place, float prizeSize)
    {
        var plate = parent.AddShape(Plates.Locked, place);
        var cell = plate.Rect;
        var light = cell.AddShape(new Halo(Color.White), Place.Middle(210, 210, y: 10));
        var day = cell.AddText("daily_popup_text_day", Lettering.Plain(36), Place.Top(48, 16, 12, 16));
        var prize = cell.AddPrize(prizeSize, Place.On(Spot.Top, prizeSize, prizeSize * Prizes.HeightToWidth, y: 68));
        prize.stateChangeManager!.When("Single").Show(prize.prizeNumTxts[0]).Call(() => prize.imageIcon!.Rect.Shift = default);
        prize.stateChangeManager.When("Multi").Hide(prize.prizeNumTxts[0]).Call(() => prize.imageIcon!.Rect.Shift = new(0, -16));
        var faded = prize.Object.Add<CanvasGroup>();
        prize.Object.Add<Canvas>();
        var hop = prize.Object.Add(new Animator(ChestMotions.Wiggle((RectTransform)prize.Transform)));
        var padlock = cell.AddLock(58);
        var tick = cell.AddTick(68, Place.On(Spot.BottomRight, 68, 68, -8, -8));
        var claim = cell.Add(Place.Fill(), new SingleTouchButton());
        claim.Object.Add<Canvas>();

        var states = cell.Object.Add<StateChangeManager>();
        states.When("Locked").Picture(plate, Plates.Locked).Show(padlock).Hide(tick, claim).Call(hop.Rebind);
        states.When("Unclaim").Picture(plate, Plates.Open).Show(claim).Hide(padlock, tick).Call(() => hop.Play(ChestMotions.Ready));
        states.When("Claimed").Picture(plate, Plates.Done).Show(tick).Hide(padlock, claim).Call(hop.Rebind).Call(() => faded.Alpha = 0.55f);
        states.When("Locked|Unclaim").Call(() => faded.Alpha = 1);
        return cell.Object.Add(new DailyItem
        {
            stateChange = states,
            prizeValue = prize,
            txtDayChangeL = day.Get<LocalizedText>()!,
            claimPrizeSpawner = cell.AddClaimSpawner(),
            claimBtn = claim,
            lightIcon = light.Object,
        });
    }

    /// <summary>Shows a day. If its prize is a chest, tapping it shows what's inside.</summary>
    public override void SetData(WQItemDataBase data)
    {
        base.SetData(data);
        dailyData = data.Cast<DailyItemData>();
        lightIcon?.Active = true;
        stateChange.ChangeState($"{dailyData.prizeState}");
        txtDayChangeL.Show(txtDayChangeL.key, $"{dailyData.dayNum}");
        prizeValue.SetData(dailyData);
    }

    public void OnChestClick() => prizeValue.OnChestClick();

    public void Locked() => stateChange.ChangeState(nameof(PrizeState.Locked));

    public void UnClaim() => stateChange.ChangeState(nameof(PrizeState.Unclaim));

    public void Claimed() => stateChange.ChangeState(nameof(PrizeState.Claimed));

    /// <summary>Pays the prize without checking that it is due. A chest needs the whole screen, so it closes the popup.</summary>
    public void OnClaimItem()
    {
        DailyLoginStatus.Instance.onPrizeClaimed.SafeInvoke();
        dailyData.prizeState = PrizeState.Claimed;
        Claimed();
        claimPrizeSpawner.SpawnPrizeClaimPopup(dailyData);
        var prizes = dailyData.GetAllPrizes();
        LifetimeTrackManager.MappingChest(Invt.GetAllPrizeData(prizes), EarnType.from_free, FreeSource.DailyReward);
        if (!dailyData.HasChest)
        {
            UserAssistant.ClaimPrizes(prizes, DailyLoginStatus.Source);
            return;
        }
        PrizePresenter.GiveChest(prizes, dailyData.IdToChestType(), DailyLoginStatus.Source);
        DailyLoginPopup.Existing?.Hide();
    }
}
