using Velkora.Game.Board;

namespace Velkora.Game.LevelFlow;

/// <summary>The level waits: the player can quieten the game, go on, or start the level anew.</summary>
public sealed class PausePopup : InstantiateSingletonPopup<PausePopup>
{
    public required Button continueBtn, restartBtn;
    public required Switch switchMusic, switchSound, switchVibration;

    public static PausePopup Build()
    {
        var frame = new Dialog("pause_popup_text_title");
        var switches = frame.Body.AddRow(spacing: 20, spreads: true);
        return frame.Finish(new PausePopup
        {
            switchMusic = AddSwitch("music", ButtonID.Music),
            switchSound = AddSwitch("sound", ButtonID.Sound),
            switchVibration = AddSwitch("vibration", ButtonID.None),
            continueBtn = frame.AddButton(ButtonLook.Green, "pause_popup_button_continue", size: ButtonSize.Large).CountedAs(ButtonID.Play),
            restartBtn = frame.AddButton(ButtonLook.Blue, "pause_popup_button_restart", icon: "again").CountedAs(ButtonID.Replay),
        });

        Switch AddSwitch(string icon, ButtonID id)
        {
            var card = switches.AddShape(Plates.Card).Rect;
            card.Object.Add(new Column { Spacing = 34, Padding = new(20, 24, 20, 34) });
            card.AddPicture(icon, 130);
            var made = card.AddSwitch();
            made.Button.btnID = id;
            return made;
        }
    }

    public void Show()
    {
        var settings = SettingOptions.Instance;
        switchMusic.IsChecked = settings.MusicOn;
        switchSound.IsChecked = settings.SoundOn;
        switchVibration.IsChecked = settings.VibrateOn;
        Show(overlay: true);
    }

    public override void Hide()
    {
        base.Hide();
        GameManager.Instance?.OnResume();
    }

    /// <summary>Asks first when it costs something.</summary>
    public void OnRestartClick()
    {
        if (ScrewGameManager.Instance!.IsBegun) AskToRestart();
        else Restart();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        continueBtn.Clicked.Add(Hide);
        restartBtn.Clicked.Add(OnRestartClick);
        switchMusic.Changed.Add(isOn => SettingOptions.Instance.MusicOn = isOn);
        switchSound.Changed.Add(isOn => SettingOptions.Instance.SoundOn = isOn);
        switchVibration.Changed.Add(isOn => SettingOptions.Instance.VibrateOn = isOn);
    }

    void AskToRestart()
    {
        if (PopupManager.CreateNewInstance<ConfirmPopup>(PopupID.ConfirmPopup) is not { } question) return;
        question.content.Get<LocalizedText>()!.replaceValueFirst = $"{UserAssistant.QuitCost / 60}";
        bool isTime = PlayerStatus.Instance.lifeInfo.isInfinite;
        string cost = isTime ? "confirm_popup_text_content_losetime" : "confirm_popup_text_content_loselife";
        question.Show("confirm_popup_text_title_restartlevel", cost, Restart);
    }

    void Restart()
    {
        Hide();
        GameManager.Instance!.Restart();
    }
}
