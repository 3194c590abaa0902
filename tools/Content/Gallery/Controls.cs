using Velkora.Game.Board;

namespace Velkora.Content.Gallery;

/// <summary>All parts that screens are made of, in each of their states.</summary>
static class Controls
{
    static readonly ButtonLook[] looks = [ButtonLook.Green, ButtonLook.Blue, ButtonLook.Red, ButtonLook.Plain, ButtonLook.Violet];

    public static void Buttons(Stand stand)
    {
        var page = Column(stand.AddPage(), 40);
        foreach (var size in new[] { ButtonSize.Large, ButtonSize.Medium, ButtonSize.Small }) Row(size);
        var pressed = Row(ButtonSize.Medium);
        foreach (var button in Row(ButtonSize.Medium)) button.IsInteractable = false;
        page.AddButton(ButtonLook.Green, "info_popup_button_retry", "heart", ButtonSize.Large);

        var icons = page.AddRow(30);
        icons.AddButton(ButtonLook.Violet, icon: "gear", size: ButtonSize.Square);
        icons.AddButton(ButtonLook.Blue, icon: "back", size: ButtonSize.Square);
        foreach (float size in new[] { 66f, 84, 104 }) icons.AddButton(ButtonLook.Green, icon: "plus", size: ButtonSize.Round(size));
        var booster = icons.AddButton(ButtonLook.Violet, icon: "drill", size: ButtonSize.Round(184));
        booster.Rect.AddBadge("3", Plates.Count, Place.On(Spot.BottomRight, 54, 54, -8, -10));
        stand.Press(pressed);

        List<Button> Row(ButtonSize size)
        {
            var row = page.AddRow(24, spreads: true);
            return [.. looks.Select(look => row.AddButton(look, "confirm_popup_button_yes", size: size with { Padding = 20 }))];
        }
    }

    public static void Others(Stand stand)
    {
        var view = stand.AddPage();
        var page = Column(view, 44);
        var lettering = page.AddRow(40);
        foreach (var style in new[] { Lettering.Display, Lettering.Title, Lettering.Heading, Lettering.Label }) lettering.AddLabel("Aa12", style);
        var plain = page.AddRow(60);
        plain.AddLabel("Aa12", Lettering.Body);
        plain.AddLabel("Aa12", Lettering.Faint(40));
        plain.AddLabel("Aa12", Lettering.Tiny);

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
        counters.AddCounter("heart", "12:45", hasMore: false);
        var switches = page.AddRow(60);
        switches.AddSwitch();
        switches.AddSwitch(true);
        switches.AddSlider(320).Value = 0.5f;

        var bars = page.AddRow(40, spreads: true);
        bars.AddBar().Show(62, 100);
        var steps = bars.AddBar(64);
        steps.Show(5, 5);
        steps.AddSteps(5);
        page.AddStepTrack("", "coin", "", "coins-pile", "", "drill").Reached = 3;
        page.AddTabs(null, "", "", "");
        var fields = page.AddRow(40, spreads: true);
        fields.AddField("", "search");
        var written = fields.AddField();
        written.Text = "Captain Nut";
        var bubble = view.AddBubble(Place.On(Spot.Bottom, 500, 240, y: 260), 120, pointsUp: true);
        foreach (string prize in new[] { "drill", "coins-pile", "heart-unlimited" }) bubble.AddTile(prize, "x2", Plates.Fact, 96);
        view.AddTabBar(("cart", ""), ("home", ""), ("podium", ""), ("people", "")).Chosen = 1;
        view.Say("World", "Country", "Friends", "Search a team", "Your name", "Shop", "Home", "Ranking", "Team");
        written.Focus();
    }

    public static void Cards(Stand stand)
    {
        var page = Column(stand.AddPage(), 40);
        foreach (var look in new[] { Plates.Card, Plates.Own })
        {
            var row = page.AddCard(look: look);
            row.AddPicture("medal-1", 104);
            row.AddFace("fox", "gold", 112);
            row.AddLabel("Captain Nut", look == Plates.Own ? Lettering.Label.On(ButtonLook.Green.Edge) : Lettering.Plain(44));
            row.AddRoom();
            row.AddScore("trophy", "3,115", look == Plates.Own);
        }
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
        page.AddMultiplier("crown", ("x1", ButtonLook.Blue), ("x5", ButtonLook.Green), ("x10", ButtonLook.Gold), ("x25", ButtonLook.Violet), ("x100", ButtonLook.Red)).At = 0.5f;
        page.Say("Members", "Trophies", "Place in the world", "OFF");
    }

    public static void Colors(Stand stand)
    {
        var page = stand.AddPage();
        var boxes = Grid(Place.Fill(0, 60, 0, 0), 2, new(500, 190));
        var screws = Grid(Place.Fill(0, 1380, 0, 0), 5, new(130));
        foreach (var color in Enum.GetValues<MyColor>())
        {
            var row = boxes.AddRow(16);
            row.AddShape(new BoxFace(color), Place.Middle(BoxLook.Width, BoxLook.Height));
            row.AddShape(new BoxLid(color), Place.Middle(BoxLook.Width, BoxLook.Height));
            screws.AddShape(new ScrewHead(ScrewColors.Of(color)));
        }

        RectTransform Grid(Place place, int columns, Vector2 cell) =>
            (RectTransform)page.Add(place, new Grid { Columns = columns, Cell = cell, Spacing = new(40, 60), Alignment = Spot.Top }).Transform;
    }

    static RectTransform Column(RectTransform view, float spacing)
    {
        var column = view.AddColumn(spacing, Spot.Top, Place.Fill(50, 50, 50, 0));
        column.Object.Get<Column>()!.Stretches = true;
        return column;
    }
}
