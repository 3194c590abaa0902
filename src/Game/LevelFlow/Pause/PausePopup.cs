using Velkora.Game.Board;

namespace Velkora.Game.LevelFlow;

/// <summary>Pauses the level. From here, the player can mute the game, ask for help, continue or leave.</summary>
public sealed class PausePopup : InstantiateSingletonPopup<PausePopup>
{
    public required Button quitBtn, continueBtn, helpBtn;
    public required Switch stateMusic, stateSound, stateVibration;
    public required Label txtVersion, txtId;

    static SettingOptions Settings => SettingOptions.Instance;

    public static PausePopup Build()
    {
        var frame = new Dialog("pause_popup_text_title");
        var switches = frame.Body.AddRow(spacing: 20, spreads: true);
        var resume = frame.AddButton(ButtonLook.Green, "pause_popup_button_continue", size: ButtonSize.Large).TrackedAs(ButtonID.Play);
        var buttons = frame.Body.AddRow(spacing: 30, spreads: true);
        var foot = frame.Body.AddRow();
        var version = foot.AddWord("", Lettering.Faint(30));
        foot.AddSpacer();
        frame.Body.Object.Get<Column>()!.Padding = new(40, 40, 40, 34);
        return frame.Finish(new PausePopup
        {
            stateMusic = AddSwitch("music", ButtonID.Music),
            stateSound = AddSwitch("sound", ButtonID.Sound),
            stateVibration = AddSwitch("vibration", ButtonID.None),
            continueBtn = resume,
            helpBtn = buttons.AddButton(ButtonLook.Blue, "pause_popup_button_help").TrackedAs(ButtonID.Info),
            quitBtn = buttons.AddButton(ButtonLook.Red, "pause_popup_button_leave").TrackedAs(ButtonID.Menu),
            txtVersion = version,
            txtId = foot.AddLabel("", Lettering.Faint(30)),
        });

        Switch AddSwitch(string icon, ButtonID id)
        {
            var card = switches.AddShape(Plates.Card).Rect;
            card.Object.Add(new Column { Spacing = 34, Padding = new(20, 24, 20, 34) });
            card.AddPicture(icon, 130);
            var toggle = card.AddSwitch();
            toggle.Button.btnID = id;
            return toggle;
        }
    }

    public void Show()
    {
        stateMusic.IsChecked = Settings.MusicOn;
        stateSound.IsChecked = Settings.SoundOn;
        stateVibration.IsChecked = Settings.VibrateOn;
        txtVersion.Localized().Show("setting_popup_text_version", AppSettings.Version);
        txtId.Text = $"ID: {PlayerStatus.Instance.Id}";
        Show(overlay: true);
    }

    public override void Hide()
    {
        base.Hide();
        GameManager.Instance?.OnResume();
    }

    /// <summary>
    /// Leaves the level, after a warning if that costs something. It is free until a screw has been removed. Screws removed in a tutorial
    /// only count once its booster has been used.
    /// </summary>
    public void OnQuitClick()
    {
        if (!isShowed) return;
        if (ScrewGameManager.Instance!.HasStarted && SceneLoader.IsLevelAtStake)
            PopupManager.CreateNewInstance<WarningQuitPopup>(PopupID.WarningQuitPopup)?.ShowPopup();
        else LeaveForFree();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        continueBtn.Clicked.Add(Hide);
        quitBtn.Clicked.Add(OnQuitClick);
        helpBtn.Clicked.Add(HelpMail.Open);
        stateMusic.Changed.Add(OnMusicChange);
        stateSound.Changed.Add(OnSoundChange);
        stateVibration.Changed.Add(OnVibrateChange);
    }

    static void LeaveForFree()
    {
        ScrewGameManager.Instance!.Abandon(); // a hammer may be about to strike
        SceneLoader.IsLevelAtStake = false; // using a booster sets this, and the next start would take a life
        LostLevel.GoHome();
    }

    static void OnMusicChange(bool isOn) => Settings.MusicOn = isOn;
    static void OnVibrateChange(bool isOn) => Settings.VibrateOn = isOn;

    static void OnSoundChange(bool isOn)
    {
        Settings.SoundOn = isOn;
        if (isOn) AudioAssistant.PlaySound("Select"); // the switch's own click was still muted
    }
}
