namespace Velkora.Game.Events;

partial class PiggyBankPopup
{
    const float BarHeight = 64;

    static readonly ShowcaseLook showcaseLook = new(Color.Hex("#FFC4DE"), Color.Hex("#D9C2FF"), Color.White);

    public static PiggyBankPopup Build()
    {
        var frame = new Dialog("piggybank_popup_text_title");
        var upper = AddPart(frame.Body, spacing: 0);
        var showcase = upper.AddShowcase("piggy-bank", showcaseLook, height: 590);
        showcase.Picture.Object.Active = false;
        var pig = Pig.Build(showcase.Rect, 0, y: -72);
        var front = showcase.Rect.Add(Place.Fill(), "Front").Object.Add<Canvas>().Rect;
        var gold = front.AddRow(18, place: Place.Bottom(116, bottom: 58));
        gold.AddPicture("coin", 108);
        var time = front.AddPill("", "clock", 60, Place.On(Spot.Bottom, 130, 60, y: -30));

        var scale = upper.Add(new Sizing { Height = 270 });
        var progress = ((RectTransform)scale.Transform).AddProgress(new ProgressControl(), BarHeight, Place.Top(BarHeight, 62, 140, 62));
        var bar = progress.Get<Bar>()!;
        progress.valueTxt = null;
        bar.Object.Add<Canvas>();
        bar.Slider.Changed.Add(share => pig.FillLevel = share);

        var lower = AddPart(frame.Body, spacing: 36);
        var description = lower.AddBodyText("piggybank_popup_text_descript");
        var buy = lower.AddButton(ButtonLook.Green, size: ButtonSize.Large);
        var face = (RectTransform)buy.Face().Transform;
        var states = frame.Root.Object.Add<StateChangeManager>();
        states.When("Full").Call(() => pig.IsFull = true);
        states.When("NotFull").Call(() => pig.IsFull = false);
        states.When("Claimable").Call(() => buy.Face().Look = ButtonLook.Green);
        states.When("Unclaimable").Call(() => buy.Face().Look = ButtonLook.Disabled);

        var popup = new PiggyBankPopup
        {
            stateChange = states,
            breakPiggyBtn = buy,
            originalPriceTxt = face.AddStruckPrice("", Lettering.White(54)),
            discountPriceTxt = buy.AddLabel(),
            goldNumTxt = gold.AddWord("", Lettering.Display.On(Palette.GoldEdge) with { Size = 108, FillLow = Palette.GoldLow }),
            claimableTxt = AddBarMark(bar, marks[1]),
            capacityTxt = AddBarMark(bar, marks[2]),
            currentCoinNumTxt = [AddMarker(bar)],
            pigCoinProgress = progress,
            prizeSpawner = front.AddClaimSpawner(Place.Middle(300, 200, y: -60)),
            pig = pig,
            upperPart = upper,
            lowerPart = lower,
            txtDescriptChangeL = description.Get<LocalizedText>(),
            remainTimePrefixStr = "Ends in ",
        };
        buy.Clicked.Add(popup.OnBreakPiggyBank);
        return frame.Finish(popup.WithTimeLabel(time));
    }

    static RectTransform AddPart(RectTransform body, float spacing) =>
        (RectTransform)body.Add(new Column { Spacing = spacing, Stretches = true }).Transform;

    /// <summary>Adds a mark to the bar, with the number of coins that it stands for.</summary>
    static Label AddBarMark(Bar bar, float share)
    {
        var mark = bar.Slider.Rect.Add(Place.Middle() with { AnchorMin = new(share, 0.5f), AnchorMax = new(share, 0.5f) }, "Post");
        if (share < 1) mark.AddShape(new Plate(Color.White, 4), Place.Middle(8, BarHeight + 12));
        var row = mark.AddRow(8, place: Place.Middle(200, 52, x: share < 1 ? 0 : -66, y: 76));
        row.AddPicture("coin", 48);
        return row.AddWord("", Lettering.Plain(40));
    }

    /// <summary>Adds a coin count that moves along with the end of the filled part.</summary>
    static Label AddMarker(Bar bar)
    {
        var knob = bar.Slider.Knob = bar.Slider.Rect.Add(Place.On(Spot.Left, 0, 0), "Marker");
        var tip = knob.AddShape(new Plate(Palette.Well, 4), Place.Middle(26, 26, y: -50)).Rect;
        tip.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.PI / 4);
        return knob.AddPill(height: 54, place: Place.Middle(130, 54, y: -76));
    }
}
