using Velkora.Game.Home;
using Velkora.Game.LevelFlow;
using Velkora.Services.Analytics;
using Velkora.Services.Links;

namespace Velkora.Game.Tests.Home;

public sealed class SettingsTests : IDisposable
{
    const string Codes = """
        {"list":[
          {"c":"Fifty","p":[{"itemID":0,"number":50}]},
          {"c":"TODAY","e":"01-01-2026"}, {"c":"OLD","e":"31-12-2025"}, {"c":"ODD","e":"2025-12-31"},
          {"c":"A,B","p":[{"itemID":0,"number":50}]},
          {"c":"JUMP","r":true,"l":2}, {"c":"HEART","p":[{"itemID":8,"number":1}]}
        ]}
        """;

    readonly RunningGame game = RunningGame.Start(level: 3, coins: 100);

    static RecordingLinks Links => (RecordingLinks)ExternalServices.Instance.Links;
    static List<string> Opened => Links.Opened;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Switches_and_a_saved_language_survive_a_restart()
    {
        SettingPopup.Open();
        var settings = game.Await<SettingPopup>();
        foreach (var each in new[] { settings.switchMusic, settings.switchSound, settings.switchSound, settings.switchVibration })
        {
            game.Tap(each.Button);
            game.Run(0.4f);
        }
        ChooseGerman(andThen: popup => popup.btnClose!);
        Assert.Equal("English", settings.txtLanguage.Text);
        ChooseGerman(andThen: popup => popup.btnSave);

        game.Restart();
        game.Press(Key.Escape);
        Assert.Equal([false, true, false], AreOn(game.Await<PausePopup>()));
        game.Press(Key.Escape);
        SettingPopup.Open();
        settings = game.Await<SettingPopup>();
        Assert.Equal([false, true, false], AreOn(settings));
        Assert.Equal((0f, 1f), (AudioAssistant.Instance!.musicVolume, AudioAssistant.Instance.soundVolume));
        Assert.Equal("Deutsch", settings.txtLanguage.Text);
        Assert.Contains("Einstellungen", settings.Object.AllBelow<Label>().Select(label => label.Text));

        static IEnumerable<bool> AreOn(BasePopup popup) =>
            popup.Object.AllBelow<Switch>().Select(each => ((SwitchLook)each.Face.Look).Share == 1);

        void ChooseGerman(Func<SettingLanguagePopup, Button> andThen)
        {
            game.Tap(settings.btnLanguage);
            var popup = game.Await<SettingLanguagePopup>();
            game.Tap(popup.languageOptionList.Single(option => option.language == LanguageSetting.German).cell.Button);
            game.Tap(andThen(popup));
            game.Await<SettingPopup>();
        }
    }

    [Fact]
    public void Help_opens_an_email_that_says_who_is_asking()
    {
        SettingPopup.Open();
        game.Tap("setting_popup_button_help");
        var mail = System.Web.HttpUtility.ParseQueryString(new Uri(Opened.Single()).Query);
        Assert.Equal("Help Request - Velkora 3D", mail["subject"]);
        string id = PlayerStatus.Instance.Id;
        Assert.Matches($"^App Version: .+\nID: {id}\nDevice Model: .+\nOS: .+\n-{{16}}\nI need help with...$", mail["body"]);
    }

    [Fact]
    public void Without_an_email_program_the_address_stays_on_the_screen_until_it_is_closed()
    {
        Links.HasProgram = false;
        SettingPopup.Open();
        game.Tap("setting_popup_button_help");
        game.Run(5);
        Assert.EndsWith(" help@velkora.example", game.Await<InfoPopup>().content.Text);
        game.Tap("info_popup_button_continue");
        game.Await<SettingPopup>();
    }

    [Fact]
    public void Every_code_shows_the_right_toast()
    {
        game.Restart(arrange: host => host.SetRemote("RedeemCodes", Codes));
        game.GoHome();
        foreach (var (typed, toast) in ((string, string)[])
        [
            ("  ", "enter_code"), ("nothing", "invalid"), ("a,b", "invalid"), ("old", "expired"), ("today", "success"), ("odd", "success"),
            (" fifty ", "success"), ("FIFTY", "already_used"), ("today", "already_used"), ("jump", "success"),
        ])
            Assert.Equal((typed, $"text_popup_redeem_{toast}"), (typed, Redeem(typed)));
        var player = PlayerStatus.Instance;
        Assert.Equal((150, 2, true, true), (player.Coin, player.Level, player.RemoveAds, player.SetRemoveAds));
        game.Until(() => HomeManager.Existing?.localTxtPlay.replaceValueFirst == "2");
        Assert.Equal("TODAY,ODD,Fifty,JUMP", game.Runtime.Preferences.GetText($"RedeemUsed_{player.Id}"));

        game.Restart();
        game.UntilOnline();
        Assert.Equal((150, 2), (PlayerStatus.Instance.Coin, PlayerStatus.Instance.Level)); // the cloud save agrees
    }

    [Fact]
    public void A_code_pays_once_on_the_screen_and_is_refused_after_a_restart()
    {
        game.UntilOnline();
        var counter = game.GoHome().coinInfo;
        Assert.Equal("text_popup_redeem_success", Redeem("welcome50", whileRewardFlies: () => Assert.InRange(counter.coinNum, 100, 150)));
        Assert.Equal((150, 0), (counter.coinNum, PopupManager.Instance!.CurrentPopupNumber));
        Redeem("toolbox");
        Assert.False(counter.StopUpdate);

        game.Restart();
        Assert.Equal(("text_popup_redeem_already_used", 150), (Redeem("WELCOME50"), PlayerStatus.Instance.Coin));
    }

    [Fact]
    public void Lives_from_a_code_count_once_they_have_landed()
    {
        game.Restart(arrange: host => host.SetRemote("RedeemCodes", Codes));
        PlayerStatus.Instance.lifeInfo.ClearInfiniteTime();
        var counter = game.GoHome().lifeInfo;
        List<bool> unlimited = [];
        Redeem("heart", whileRewardFlies: () => unlimited.Add(counter.infIcon.Active));
        Assert.Equal((true, 1), (unlimited[^1], unlimited.Count(isShown => isShown)));
    }

    [Theory]
    [InlineData(0, "Fine", "plsfillthestar", null)]
    [InlineData(3, "", "plsfilltheform", null)]
    [InlineData(3, " ", "feedbacksent", "3_ ", true)]
    [InlineData(4, "", "feedbacksent", "4_")]
    [InlineData(5, "", "feedbacksent", "5_", true)]
    public void Feedback_needs_stars_and_a_reason_for_few(int stars, string comment, string toast, string? sent, bool hasStore = false)
    {
        if (hasStore) AppSettings.Instance.storeUrl = "https://example.org/velkora";
        FeedbackPopup.Instance!.ShowPopup();
        var popup = game.Await<FeedbackPopup>();
        if (stars > 0) game.Tap(popup.stars[stars - 1].Get<Button>()!);
        popup.inputFeedback.Text = comment;
        game.Tap("feedback_popup_button_submit");

        var events = ((RecordingAnalytics)ExternalServices.Instance.Analytics).Events.Where(each => each.Name == "g_feedback");
        Assert.Equal(sent, events.SelectMany(each => each.Parameters).Where(each => each.Name == "feedback_text")
            .Select(each => $"{each.Value}").SingleOrDefault());
        Assert.Equal([$"text_popup_text_{toast}"], game.Toasts());
        Assert.Equal((sent == null, hasStore && stars > 3 ? 1 : 0), (popup.isShowed, Opened.Count));
    }

    [Fact]
    public void Home_asks_for_feedback_once()
    {
        game.Restart(arrange: host => host.SetRemote("feedback_show_level", 2));
        game.GoHome();
        game.Tap(game.Await<FeedbackPopup>().btnClose!);
        game.GoHome();
        game.Run(1);
        Assert.False(game.Shows<FeedbackPopup>());
    }

    /// <summary>Redeems a code, and returns the toast.</summary>
    string Redeem(string typed, Action? whileRewardFlies = null)
    {
        PopupManager.Instance!.CloseAllPopup(keepFirstAnim: false);
        SettingPopup.Open();
        game.Tap("setting_popup_button_redeem");
        game.Await<RedeemPopup>();
        game.Paste(typed);
        game.Press(Key.Enter);
        string toast = game.Toasts().Single();
        game.Until(() =>
        {
            whileRewardFlies?.Invoke();
            return !SpawnerManager.Instance!.IsSpawning;
        });
        return toast;
    }
}
