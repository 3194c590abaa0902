namespace Velkora.Game.Events;

/// <summary>A stage's prize in the Book of Treasure. There is nothing to claim: it is paid out when the stage is completed.</summary>
public sealed class BoTPrizeItem : PrizeItem
{
    /// <summary>An extra state, besides those of <see cref="PrizeState"/>, for the prize that comes next.</summary>
    public const string Next = "Next";

    /// <summary>Switches the look by the name of a <see cref="PrizeState"/>, or by <see cref="Next"/>.</summary>
    public required StateChangeManager stateChange;

    public static BoTPrizeItem Build(RectTransform row, Place place)
    {
        var plate = row.AddShape(Plates.Locked, place);
        var (card, end) = (plate.Rect, Place.On(Spot.Right, 88, 88, x: 40));
        var chest = card.Add(Place.Fill(), new SingleTouchButton { btnID = ButtonID.ShowChest });
        var icon = card.AddImage(152, Place.On(Spot.Left, 152, 152, x: 34));
        var amount = card.AddLabel("", Lettering.Outlined(60, 6, 5, 1.5f), Place.Fill(216, 20, 150, 20));
        amount.Alignment = Spot.Left;
        var (padlock, tick) = (card.AddLock(88, end), card.AddTick(88, end));
        var looks = card.Object.Add<StateChangeManager>();
        looks.When($"{PrizeState.Locked}").Picture(plate, Plates.Locked).Show(padlock).Hide(tick);
        looks.When($"{PrizeState.Claimed}").Picture(plate, Plates.Done).Show(tick).Hide(padlock);
        looks.When($"{PrizeState.Unclaim}|{Next}").Picture(plate, Plates.Open).Hide(padlock, tick);
        return card.Object.Add(new BoTPrizeItem
        {
            stateChange = looks,
            prizeValue = card.Object.Add(new PrizeValue { imageIcon = icon, prizeNumTxts = [amount] }),
            chestButton = chest,
            buttonScaler = chest.Object.Add(new ButtonScaler { TargetTrans = icon.Transform }),
            transChestView = icon.Transform,
        });
    }

    public override void SetData(PrizeItemData data, string sourceID)
    {
        base.SetData(data, sourceID);
        SwitchChestButton();
        Refresh();
    }

    public void Refresh() => stateChange.ChangeState($"{prizeData.prizeState}");
}
