namespace Velkora.Content.Gallery;

// The frames that popups are built in, filled with examples.
static partial class UiExhibits
{
    static readonly (string Name, string Avatar, string Frame)[] players =
    [
        ("Mirabel", "owl", "gold"), ("Tobi K.", "bear", "silver"), ("Captain Nut", "fox", "season"), ("Sunny", "lion", "wood"),
        ("Okapi", "frog", ""), ("Lena & Max", "rabbit", "wood"), ("Driftwood", "koala", ""), ("Bamboo", "panda", "silver"),
    ];

    [Exhibit("frame-offer")]
    public static void OfferFrame(Stand stand)
    {
        stand.Start();
        var frame = new Dialog("", PanelLook.Orange, hasRays: true);
        frame.Body.AddShowcase("chest-gold-open", ShowcaseLook.Offer, 370, 336);
        var large = frame.Body.AddRow(24, spreads: true);
        large.AddTile("coins-pile", "2,500");
        large.AddTile("heart-unlimited", "2 hr");
        var small = frame.Body.AddRow(24, spreads: true);
        foreach (string booster in new[] { "drill", "magnet", "hammer", "broom" }) small.AddTile(booster, "x3");
        frame.AddButton(ButtonLook.Green, size: ButtonSize.Large).AddLabel("$2.99");
        frame.Panel.AddSeal("70%", "");
        Show(frame, "Starter pack", "OFF");
    }

    [Exhibit("frame-dialog")]
    public static void DialogFrame(Stand stand)
    {
        stand.Start();
        var frame = new Dialog();
        foreach (string setting in new[] { "music", "sound", "vibration" })
        {
            var row = frame.Body.AddRow(34);
            row.AddPicture(setting, 104);
            row.AddText("", Lettering.Plain(50));
            row.AddSpacer();
            row.AddSwitch(setting != "vibration");
            frame.Body.AddDivider();
        }
        var ways = frame.Body.AddRow(spreads: true);
        ways.AddButton(ButtonLook.Blue, icon: "help").AddText("");
        ways.AddButton(ButtonLook.Green, icon: "gift").AddText("");
        Show(frame, "Music", "Sound", "Vibration", "Help", "Redeem", "Settings");
    }

    [Exhibit("frame-list")]
    public static void ListFrame(Stand stand)
    {
        stand.Start();
        var frame = new ListDialog();
        var list = frame.AddList(new ScrollView());
        foreach (var (name, avatar, ring) in players)
        {
            var row = list.Content.AddCard();
            row.AddFramedAvatar(avatar, ring, 112);
            row.AddLabel(name, Lettering.Plain(44));
            row.AddSpacer();
            row.AddButton(ButtonLook.Green, icon: "check", size: ButtonSize.Round(84));
            row.AddButton(ButtonLook.Red, icon: "close", size: ButtonSize.Round(84));
        }
        frame.AddButton(ButtonLook.Green, "info_popup_button_continue");
        Show(frame, "Requests");
    }

    [Exhibit("frame-page")]
    public static void PageFrame(Stand stand)
    {
        stand.Start();
        var frame = new Page("");
        frame.Body.AddTabs(null, "", "", "");
        for (int i = 0; i < players.Length; i++)
        {
            var (name, avatar, ring) = players[i];
            var row = frame.Body.AddCard();
            if (i < 3) row.AddPicture($"medal-{i + 1}", 104);
            else row.AddLabel($"{i + 1}", Lettering.Heading).Object.Add(new Sizing { Width = 104 });
            row.AddFramedAvatar(avatar, ring, 112);
            row.AddLabel(name, Lettering.Plain(44));
            row.AddSpacer();
            row.AddScore("trophy", $"{4820 - 137 * i:N0}");
        }
        Show(frame, "Leaderboard", "World", "Country", "Friends");
    }

    [Exhibit("frame-celebration")]
    public static void CelebrationFrame(Stand stand)
    {
        stand.Start();
        var frame = new Celebration("prizespawn_popup_text_title_congratu", "win_popup_text_title");
        frame.Body.AddPicture("coin", 300);
        frame.Body.AddSpacer();
        var multiplier = frame.Body.AddMultiplier("",
            ("x2", ButtonLook.Blue), ("x3", ButtonLook.Gold), ("x5", ButtonLook.Red), ("x3", ButtonLook.Gold), ("x2", ButtonLook.Blue));
        multiplier.PointerPosition = 0.7f;
        frame.AddButton(ButtonLook.Green, icon: "film", size: ButtonSize.Large).AddText("");
        frame.Body.AddStepTrack("check", "check", "check", "drill", "chest-gold").StepsReached = 3;
        frame.AddButton(ButtonLook.Blue, "info_popup_button_continue");
        Show(frame, "Claim x3");
    }

    [Exhibit("frame-notice")]
    public static void NoticeFrame(Stand stand)
    {
        stand.Start();
        var frame = new Notice("", BandLook.SuperHard);
        frame.Body.AddPicture("super-hard", 500);
        Show(frame, "Super hard!");
    }

    static void Show(Frame frame, params ReadOnlySpan<string> words)
    {
        frame.Root.FillTexts(words);
        frame.Finish(new TemplatePopup()).Show(null, null, null, overlay: true);
    }
}
