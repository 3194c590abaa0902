namespace Velkora.Content.Gallery;

/// <summary>The frames that no popup uses yet, with examples in them.</summary>
static class Frames
{
    public static void Offer(Stand stand)
    {
        var frame = new Dialog("info_popup_text_title_win", PanelLook.Orange, hasRays: true);
        frame.Body.AddScene("chest-gold-open", SceneLook.Offer, 370, 336);
        var large = frame.Body.AddRow(24, spreads: true);
        large.AddTile("coins-pile", "2,500");
        large.AddTile("heart-unlimited", "2 h");
        var small = frame.Body.AddRow(24, spreads: true);
        foreach (string booster in new[] { "drill", "magnet", "hammer", "broom" }) small.AddTile(booster, "x3");
        frame.AddButton(ButtonLook.Green, size: ButtonSize.Large).AddLabel("$2.99");
        frame.Panel.AddSeal("70%", "pause_popup_text_title");
        Show(frame);
    }

    public static void Settings(Stand stand)
    {
        var frame = new Dialog("pause_popup_text_title");
        foreach (string setting in new[] { "music", "sound", "vibration" })
        {
            var row = frame.Body.AddRow(34);
            row.AddPicture(setting, 104);
            row.AddText("loading_text_wait", Lettering.Plain(50));
            row.AddRoom();
            row.AddSwitch(setting != "vibration");
            frame.Body.AddRule();
        }
        var ways = frame.Body.AddRow(spreads: true);
        ways.AddButton(ButtonLook.Blue, "confirm_popup_button_no", "help");
        ways.AddButton(ButtonLook.Green, "confirm_popup_button_yes", "gift");
        Show(frame);
    }

    public static void List(Stand stand)
    {
        var frame = new ListDialog("prizespawn_popup_text_title_congratu");
        var list = frame.AddList(new ScrollView());
        for (int i = 1; i < 16; i++)
        {
            var row = list.Content.AddCard();
            row.AddFace("panda", i % 2 == 0 ? "silver" : "", 112);
            row.AddLabel("Bamboo", Lettering.Plain(44));
            row.AddRoom();
            row.AddButton(ButtonLook.Green, icon: "check", size: ButtonSize.Round(84));
            row.AddButton(ButtonLook.Red, icon: "close", size: ButtonSize.Round(84));
        }
        frame.AddButton(ButtonLook.Green, "info_popup_button_continue");
        Show(frame);
    }

    public static void Page(Stand stand)
    {
        var frame = new Page("level_button_home");
        frame.Body.AddTabs(null, "pause_popup_text_title", "info_popup_button_next", "confirm_popup_button_no");
        for (int i = 1; i < 8; i++)
        {
            var row = frame.Body.AddCard();
            if (i < 4) row.AddPicture($"medal-{i}", 104);
            else row.AddLabel($"{i}", Lettering.Heading).Object.Add(new Sizing { Width = 104 });
            row.AddFace("owl", "gold", 112);
            row.AddLabel("Mirabel", Lettering.Plain(44));
            row.AddRoom();
            row.AddScore("trophy", "4,820");
        }
        Show(frame);
    }

    public static void Result(Stand stand)
    {
        var frame = new Result("level_button_home", "info_popup_text_title_win");
        frame.Body.AddPicture("coin", 300);
        frame.Body.AddRoom();
        frame.Body.AddMultiplier("", ("x2", ButtonLook.Blue), ("x3", ButtonLook.Gold), ("x5", ButtonLook.Red), ("x3", ButtonLook.Gold), ("x2", ButtonLook.Blue)).At = 0.7f;
        frame.AddButton(ButtonLook.Green, "info_popup_button_next", "film", ButtonSize.Large);
        frame.Body.AddStepTrack("check", "check", "check", "drill", "chest-gold").Reached = 3;
        frame.AddButton(ButtonLook.Blue, "info_popup_button_continue");
        Show(frame);
    }

    public static void Notice(Stand stand)
    {
        var frame = new Notice("pause_popup_text_title", BandLook.SuperHard);
        frame.Body.AddPicture("super-hard", 500);
        Show(frame);
    }

    public static void Lesson(Stand stand)
    {
        stand.Ground.AddAdvice("tut_gamescene_drill_003", Place.On(Spot.Middle, 980, 232, y: 560));
        stand.Ground.AddRing(138);
        stand.Ground.AddHand(Place.Middle());
    }

    public static void Loading(Stand stand)
    {
        var cover = LoadingCover.Build();
        cover.ShowsProgress = true;
        stand.Add(cover.Object);
    }

    /// <summary>They start so late that the picture shows them on their way.</summary>
    public static void Coins(Stand stand)
    {
        stand.Ground.AddShape(new PageGround(Grounds.Win), Place.Fill());
        var counter = CoinInfo.Build(stand.Ground.Add(Place.View), Place.On(Spot.TopLeft, Counter.Width, Counter.Height, 90, 54));
        var spawner = SpawnerManager.Instance!.GetSpawnerInstance<CoinSpawner>();
        spawner.SetPosition(stand.Ground.Position);
        spawner.Runtime.Tweens.After(Photographer.Patience - 1.08f, () => spawner.SpawnCoin(250, counter), spawner);
    }

    static void Show(Frame frame) => frame.Finish(new TemplatePopup()).Show(null, null, null, overlay: true);
}
