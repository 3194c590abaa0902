using Velkora.Game.Board;

namespace Velkora.Game.LevelFlow;

/// <summary>The final confirmation before the player leaves a level. It shows the cost, and then charges it.</summary>
public sealed class QuitPopup : InstantiateSingletonPopup<QuitPopup>
{
    const int Minutes = UserAssistant.QuitCost / 60;
    const string LifeKey = "confirm_popup_text_content_loselife", TimeKey = "confirm_popup_text_content_losetime";

    bool isRetry, isConfirmed;
    Action? close;

    public required Button continueBtn;
    public required LocalizedText localTimeText;

    /// <summary>What leaving costs: "InfLive" for minutes of unlimited lives, "OneLive" for a life.</summary>
    public required SwitchGOStateChange state;

    public static QuitPopup Build()
    {
        var frame = new Dialog("confirm_popup_text_title_leavelevel");
        var states = frame.Root.Object.Add<SwitchGOStateChange>();
        AddCost("OneLive", "heart-broken", LifeKey).Text = "-1";
        var time = AddCost("InfLive", "heart-unlimited", TimeKey);
        return frame.Finish(new QuitPopup
        {
            state = states,
            localTimeText = time.Get<LocalizedText>()!,
            continueBtn = frame.AddButton(ButtonLook.Red, "pause_popup_button_leave", size: ButtonSize.Large).TrackedAs(ButtonID.Confirm),
        });

        Label AddCost(string name, string picture, string key)
        {
            var showcase = frame.Body.AddShowcase(picture, ShowcaseLook.Loss, height: 440);
            showcase.Picture.Rect.Place = Place.On(Spot.Top, 320, 320, y: 14);
            var words = frame.AddText(key);
            words.Get<LocalizedText>()!.replaceValueFirst = $"{Minutes}";
            states.states.Add(new(name, showcase.Object, words.Object));
            var lettering = Lettering.Display.On(PanelLook.Red.Edge) with { Size = 104 };
            var cost = showcase.Rect.AddText("", lettering, Place.Bottom(140, 40, 4, 40));
            cost.Object.Add<Canvas>(); // over the rain
            return cost;
        }
    }

    /// <summary>Writes the cost of leaving the level into another popup's text.</summary>
    public static void WriteCost(LocalizedText text)
    {
        if (PlayerStatus.Instance.lifeInfo.isInfinite) text.Show(TimeKey, $"{Minutes}");
        else text.Show(LifeKey);
    }

    /// <param name="isRetry">Whether to restart the level instead of going home.</param>
    /// <param name="close">Records the loss and closes the game. If given, this replaces going home.</param>
    public void Show(bool isRetry, Action? close = null)
    {
        (this.isRetry, this.close, isConfirmed) = (isRetry, close, false);
        ShowCost();
        PrizeData.CheckTimeLocalize($"-{Minutes}m", localTimeText);
        Show(overlay: true);
        HideOthers();
    }

    public override void Hide()
    {
        if (isConfirmed) return;
        base.Hide();
        ShowOthers();
    }

    public void OnContinueBtnClick()
    {
        if (!isShowed || isConfirmed) return;
        isConfirmed = true;
        if (close != null)
        {
            close();
            return;
        }
        ScrewGameManager.Instance!.Abandon();
        LostLevel.RecordLossWithEvents(GameResult.Quit, () => Hide(Quit));
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        continueBtn.Clicked.Add(OnContinueBtnClick);
        Listen(AsynDateTime.Instance.OnTick, _ =>
        {
            if (isShowed && !isConfirmed) ShowCost(); // the unlimited lives may end while the player reads
        });
    }

    void ShowCost() => state.ChangeState(PlayerStatus.Instance.lifeInfo.isInfinite ? "InfLive" : "OneLive");

    void Quit()
    {
        if (!isRetry)
        {
            LostLevel.GoHome();
            return;
        }
        LostLevel.Retry();
        AudioAssistant.Instance!.PlayMusic(PlayerStatus.Instance.Level % 2 == 0 ? "GameMusic1" : "GameMusic2");
    }
}
