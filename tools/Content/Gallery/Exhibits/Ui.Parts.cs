namespace Velkora.Content.Gallery;

// All parts that screens are made of, in each of their states.
static partial class UiExhibits
{
    static readonly ButtonLook[] looks = [ButtonLook.Green, ButtonLook.Blue, ButtonLook.Red, ButtonLook.Plain, ButtonLook.Violet];

    [Exhibit("kit-buttons")]
    public static void Buttons(Stand stand)
    {
        var page = Column(stand.AddPage(), 40);
        foreach (var size in new[] { ButtonSize.Large, ButtonSize.Medium, ButtonSize.Small }) AddButtons(page, size);
        var pressed = AddButtons(page, ButtonSize.Medium);
        foreach (var button in AddButtons(page, ButtonSize.Medium)) button.IsInteractable = false;
        page.AddButton(ButtonLook.Green, "info_popup_button_retry", "heart", ButtonSize.Large);

        var icons = page.AddRow(30);
        icons.AddButton(ButtonLook.Violet, icon: "gear", size: ButtonSize.Square);
        icons.AddButton(ButtonLook.Blue, icon: "back", size: ButtonSize.Square);
        foreach (float size in new[] { 66f, 84, 104 }) icons.AddButton(ButtonLook.Green, icon: "plus", size: ButtonSize.Round(size));
        var booster = icons.AddButton(ButtonLook.Violet, icon: "drill", size: ButtonSize.Round(184));
        booster.Rect.AddBadge("3", Plates.Count, Place.On(Spot.BottomRight, 54, 54, -8, -10));
        stand.Hold(pressed);
    }

    [Exhibit("kit")]
    public static void Controls(Stand stand)
    {
        var view = stand.AddPage();
        var page = Column(view, 36);
        var lettering = page.AddRow(40);
        foreach (var style in new[] { Lettering.Display, Lettering.Title, Lettering.Heading, Lettering.Label })
            lettering.AddLabel("Aa12", style);
        var plain = page.AddRow(60);
        plain.AddLabel("Aa12", Lettering.Body);
        plain.AddLabel("Aa12", Lettering.Faint(40));
        plain.AddLabel("Aa12", Lettering.Tiny);
        AddButtons(page, ButtonSize.Medium);
        AddButtons(page, ButtonSize.Small);

        var marks = page.AddRow(34);
        marks.AddBadge("3", place: Place.Middle(54, 54));
        marks.AddBadge("24", Plates.Count, Place.Middle(54, 54));
        marks.AddDot(Place.Middle(38, 38));
        marks.AddPill("2d 4h");
        marks.AddPill("12:45", "clock", 64);
        marks.AddTick(place: Place.Middle(72, 72));
        marks.AddLock(place: Place.Middle(64, 64));

        var counters = page.AddRow(80);
        counters.AddCounter("coin", "12,450");
        counters.AddCounter("heart", "12:45", hasPlusButton: false);
        var switches = page.AddRow(60);
        switches.AddSwitch();
        switches.AddSwitch(true);

        var bars = page.AddRow(40, spreads: true);
        bars.AddBar().Show(62, 100);
        bars.AddBar(64).Show(5, 5);
        page.AddStepTrack("", "coin", "", "coins-pile", "", "drill").StepsReached = 3;
        page.AddTabs(null, "", "", "");
        var fields = page.AddRow(40, spreads: true);
        fields.AddField("", "search");
        var written = fields.AddField();
        written.Text = "Captain Nut";
        var bubble = view.AddBubble(Place.On(Spot.Bottom, 500, 240, y: 80), 120);
        foreach (string prize in new[] { "drill", "coins-pile", "heart-unlimited" }) bubble.AddTile(prize, "x2", Plates.Fact, 96);
        view.FillTexts("World", "Country", "Friends", "Search a team", "Your name");
        written.Focus();
    }

    [Exhibit("kit-cards")]
    public static void Cards(Stand stand)
    {
        var page = Column(stand.AddPage(), 40);
        var row = page.AddCard();
        row.AddPicture("medal-1", 104);
        row.AddFramedAvatar("fox", "gold", 112);
        row.AddLabel("Captain Nut", Lettering.Plain(44));
        row.AddSpacer();
        row.AddScore("trophy", "3,115");
        var tiles = page.AddRow(24, spreads: true);
        tiles.AddTile("coins-pile", "2,500");
        tiles.AddTile("drill", "x3", Plates.Open);
        tiles.AddTile("magnet", "x3", Plates.Done);
        tiles.AddTile("hammer", "x3", Plates.Locked);
        var cells = page.AddRow(24);
        foreach (string team in new[] { "team-01", "team-02", "team-03", "team-04" }) cells.AddCell(team, 170).IsChosen = team == "team-02";
        var facts = page.AddRow(18, spreads: true);
        facts.AddFact("", "36/50");
        facts.AddFact("", "91,075");
        page.AddFact("", "128", "podium");
        page.AddShowcase("gift", height: 260, size: 210).Rect.AddSeal("50%", "", Place.On(Spot.TopLeft, 180, 180, -20, -20));
        var talk = page.AddShape(SpeechBubble.Own);
        talk.Object.Add(new Column { Alignment = Spot.Left, Padding = new(30, 20), Spacing = 8 });
        talk.Rect.AddLabel("Captain Nut", Lettering.Plain(34) with { Fill = Color.Hex("#2F7F2A") });
        talk.Rect.AddLabel("Any time. Did you win?", Lettering.Plain(38));
        page.AddColumn().Object.Add(new Sizing { Height = 50 });
        var multiplier = page.AddMultiplier("crown", ("x1", ButtonLook.Blue), ("x5", ButtonLook.Green), ("x10", ButtonLook.Gold),
            ("x25", ButtonLook.Violet), ("x100", ButtonLook.Red));
        multiplier.PointerPosition = 0.5f;
        page.FillTexts("Members", "Trophies", "Place in the world", "OFF");
    }

    [Exhibit("kit-lesson")]
    public static void Lesson(Stand stand)
    {
        var layer = stand.AddLayer();
        var target = Place.Middle(184, 184, y: -100);
        var drill = layer.AddButton(ButtonLook.Violet, icon: "drill", size: ButtonSize.Round(184), place: target);
        layer.Add(Place.Fill(), new DimOverlay { Tint = Palette.Night.WithAlpha(0.6f), Holes = { (drill.Rect, 138) } });
        layer.AddRing(138, target);
        layer.AddHand(target);
        layer.AddAdvice("tut_gamescene_drill_003", Place.Middle(980, 232, y: 480));
    }

    static List<Button> AddButtons(RectTransform page, ButtonSize size)
    {
        var row = page.AddRow(24, spreads: true);
        return [.. looks.Select(look => row.AddButton(look, "confirm_popup_button_yes", size: size with { Padding = 20 }))];
    }

    static RectTransform Column(RectTransform view, float spacing)
    {
        var column = view.AddColumn(spacing, Spot.Top, Place.Fill(50, 50, 50, 0));
        column.Object.Get<Column>()!.Stretches = true;
        return column;
    }
}
