namespace Velkora.Game.Home;

/// <summary>The settings for music, sound and vibration, with buttons for the language, help and redeem codes.</summary>
public sealed class SettingPopup : InstantiateSingletonPopup<SettingPopup>
{
    public required Switch switchMusic, switchSound, switchVibration;
    public required Button btnLanguage, btnHelp, btnRedeem;
    public required Label txtLanguage, txtVersion, txtId;
    public required StateChangeManager stateManager;

    static SettingOptions Settings => SettingOptions.Instance;

    public static SettingPopup Build()
    {
        var frame = new Dialog("setting_popup_text_title");
        var body = frame.Body.Object.Get<Column>()!;
        (body.Spacing, body.Padding) = (30, new(40, 10, 40, 40));
        var lines = frame.Body.AddColumn(0);
        lines.Object.Get<Column>()!.Stretches = true;
        var music = AddLine(lines, "music", "setting_popup_text_music").AddSwitch();
        lines.AddDivider();
        var sound = AddLine(lines, "sound", "setting_popup_text_sound").AddSwitch();
        lines.AddDivider();
        var vibration = AddLine(lines, "vibration", "setting_popup_text_vibration").AddSwitch();
        var lastDivider = lines.AddDivider();
        var languageLine = AddLine(lines, "globe", "setting_popup_text_language");
        var language = languageLine.AddButton(ButtonLook.Plain, size: ButtonSize.Small);
        language.Get<Sizing>()!.Width = 310;
        (music.Button.btnID, sound.Button.btnID) = (ButtonID.Music, ButtonID.Sound);

        var states = frame.Root.Object.Add<StateChangeManager>();
        states.When("EnableLocalization").Show(lastDivider, languageLine.Object);
        states.When("DisableLocalization").Hide(lastDivider, languageLine.Object);
        var buttons = frame.Body.AddRow(30, spreads: true);
        var smallPrint = frame.Body.AddRow(20);
        smallPrint.Object.Get<Row>()!.Padding = new(10, 18, 10, 0);
        var version = smallPrint.AddWord("", Lettering.Faint(28));
        smallPrint.AddSpacer();
        return frame.Finish(new SettingPopup
        {
            switchMusic = music,
            switchSound = sound,
            switchVibration = vibration,
            btnLanguage = language,
            txtLanguage = language.AddLabel(),
            btnHelp = buttons.AddButton(ButtonLook.Blue, "setting_popup_button_help", "help"),
            btnRedeem = buttons.AddButton(ButtonLook.Green, "setting_popup_button_redeem", "gift"),
            txtVersion = version,
            txtId = smallPrint.AddLabel("", Lettering.Faint(28)),
            stateManager = states,
        });
    }

    public static void Open() => PopupManager.CreateNewInstance<SettingPopup>(PopupID.SettingPopup)!.Show();

    public void Show()
    {
        Show(overlay: true);
        switchMusic.IsChecked = Settings.MusicOn;
        switchSound.IsChecked = Settings.SoundOn;
        switchVibration.IsChecked = Settings.VibrateOn;
        stateManager.ChangeState(FirebaseRemote.GetEnableLocalization() ? "EnableLocalization" : "DisableLocalization");
        LanguageOption.ShowName(txtLanguage, (LanguageSetting)Math.Max(0, LocalizationManager.Instance.GetLanguage()));
        txtVersion.Localized().Show("setting_popup_text_version", AppSettings.Version);
        txtId.Text = $"ID: {PlayerStatus.Instance.Id}";
    }

    public void OnMusicChange() => switchMusic.IsChecked = Settings.MusicOn = !Settings.MusicOn;
    public void OnVibrateChange() => switchVibration.IsChecked = Settings.VibrateOn = !Settings.VibrateOn;

    public void OnSoundChange()
    {
        switchSound.IsChecked = Settings.SoundOn = !Settings.SoundOn;
        if (Settings.SoundOn) AudioAssistant.PlaySound("Select"); // the switch's own click came while sound was still off
    }

    public void OnLanguageClick() => Hide(() => PopupManager.CreateNewInstance<SettingLanguagePopup>(PopupID.SettingLanguagePopup)!.Show());

    public void OnRedeemClick() => PopupManager.CreateNewInstance<RedeemPopup>(PopupID.RedeemPopup)!.Show();

    protected override void OnCreate()
    {
        base.OnCreate();
        switchMusic.Changed.Add(_ => OnMusicChange());
        switchSound.Changed.Add(_ => OnSoundChange());
        switchVibration.Changed.Add(_ => OnVibrateChange());
        btnLanguage.Clicked.Add(OnLanguageClick);
        btnHelp.Clicked.Add(HelpMail.Open);
        btnRedeem.Clicked.Add(OnRedeemClick);
    }

    /// <summary>Adds a line with an icon and a text. Whatever is added to it next goes to its right end.</summary>
    static RectTransform AddLine(RectTransform lines, string icon, string key)
    {
        var line = lines.AddRow(28);
        line.Object.Add(new Sizing { Height = 144 });
        line.Object.Get<Row>()!.Padding = new(4, 0);
        line.AddPicture(icon, 104);
        line.AddText(key, Lettering.Plain(52));
        line.AddSpacer();
        return line;
    }
}
