namespace Velkora.Game.Events;

partial class DailyLoginPopup
{
    const float WeekWidth = 780, DayHeight = 250, LastDayHeight = 250, Gap = 28;
    const int Columns = 3;

    static readonly Color edge = PanelLook.Orange.Edge;

    public static DailyLoginPopup Build()
    {
        var frame = new Dialog("daily_popup_text_title", canClose: false);
        var plate = PanelLook.Orange.Card with { Radius = 44, Lip = PanelLook.Orange.Card.Lip with { Width = 11 }, Shadow = default };
        var card = frame.Body.AddShape(plate).Rect;
        card.Object.Add(new Sizing { Height = 244 });
        var golden = card.AddShape(plate with { Face = new(Palette.Gold, Palette.GoldLow), Shadow = Plates.Open.Shadow }, Place.Fill());
        golden.Rect.Add(Place.Right(260), "Glitter").AddSparkles();

        var words = card.Add(Place.Fill(), "Words").Object.Add<Canvas>().Rect;
        var time = words.AddLabel("", Lettering.Title.On(edge) with { Size = 84 }, Place.At(176, 34, 370, 110));
        time.Alignment = Spot.Left;
        var line = words.AddRow(12, place: Place.At(30, 164, 490, 56));
        line.Object.Get<Row>()!.Alignment = Spot.Left;
        var small = Lettering.Label.On(edge) with { Size = 36 };
        var chest = RewardInfoPopup.Build(card, ChestType.Golden, Place.On(Spot.Right, 200, 200, 24));
        golden.Rect.Add(Place.Fill(), new SingleTouchButton()).Clicked.Add(chest.OnClick); // the card says "Tap to claim!"

        var days = AddWeek(frame.Body);
        var claim = frame.AddButton(ButtonLook.Green, size: ButtonSize.Large);
        claim.Shortcut = Key.Escape;
        var popup = new DailyLoginPopup
        {
            dailyItems = days,
            claimButton = claim,
            txtClaimChangeL = claim.AddText("dailypopup_text_tabtocontinue").Get<LocalizedText>()!,
            rewardInfoPopup = chest,
            clockTimeTxt = time,
            txtTopChangeL = line.AddText("daily_popup_text_nexgold", small).Get<LocalizedText>()!,
            topTimer = line.AddWord("", small),
            txtSecondsChangeL = line.AddText("daily_popup_text_seconds", small).Get<LocalizedText>()!,
            extraRewardInfoTxt = AddInfo(chest),
            clockAnimator = AddClock(card),
            goldenLook = golden.Object,
        };
        foreach (var button in days.Select(day => day.claimBtn).Append(claim)) button?.Clicked.Add(popup.ClaimPrize);
        return frame.Finish(popup);
    }

    /// <summary>Adds two rows of three days, and the last day across the full width.</summary>
    static List<DailyItem> AddWeek(RectTransform body)
    {
        const float DayWidth = (WeekWidth - (Columns - 1) * Gap) / Columns, Down = DayHeight + Gap + 6;
        var week = (RectTransform)body.Add(new Sizing { Height = 2 * Down + LastDayHeight }).Transform;
        List<DailyItem> days = [];
        for (int day = 0; day < DailyLoginStatus.DayCount - 1; day++)
            days.Add(DailyItem.Build(week, Place.At(day % Columns * (DayWidth + Gap), day / Columns * Down, DayWidth, DayHeight), 128));
        return [.. days, DailyItem.Build(week, Place.Bottom(LastDayHeight), prizeSize: 138)];
    }

    static Animator AddClock(RectTransform card)
    {
        var clock = card.AddPicture("clock", 130, Place.At(28, 22, 130, 130)).Object.Add<Canvas>().Rect;
        var ticking = new Clip("Tick", 2) { Loops = true }.Turn(clock, Motions.Sine, (0, 0), (0.5f, 7), (1.5f, -7), (2, 0));
        var animator = clock.Object.Add(new Animator(ticking));
        animator.Play(ticking.Name);
        return animator;
    }

    /// <summary>Adds the chest's info button, and the bubble that it opens.</summary>
    static GroupText AddInfo(RewardInfoPopup chest)
    {
        var root = (RectTransform)chest.Transform;
        var corner = Place.On(Spot.TopLeft, 72, 72, -18, 0);
        chest.infoBtn = root.AddButton(ButtonLook.Blue, icon: "info", size: ButtonSize.Round(72), place: corner);
        chest.infoBtn.Object.Add<Canvas>();
        var bubble = chest.AddBubble(root, isBelow: true);
        chest.infoPopup = bubble.Object;
        bubble.Object.Active = false;
        var line = bubble.AddRow(8);
        return line.Object.Add(new GroupText { texts = [.. Enumerable.Range(0, 3).Select(_ => line.AddWord("", Lettering.Plain(34)))] });
    }
}
