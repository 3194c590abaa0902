namespace Velkora.Game.Ui;

/// <summary>Tells the player something, with a single button to continue.</summary>
public sealed class InfoPopup : InstantiateSingletonPopup<InfoPopup>
{
    /// <summary>The pictures for certain messages, by the keys of their titles.</summary>
    static readonly Dictionary<string, (string Picture, ShowcaseLook Look)> pictures = new()
    {
        ["info_popup_text_title_nointernet"] = ("wifi-off", ShowcaseLook.Calm),
        ["info_popup_text_title_systemmaintain"] = ("pages/car", ShowcaseLook.Meadow),
        ["info_popup_text_title_update"] = ("pages/car", ShowcaseLook.Meadow),
        ["setting_popup_button_help"] = ("mail", ShowcaseLook.Calm),
    };

    bool hideToHome;

    public required Showcase showcase;
    public required Label title, content;
    public required LocalizedText localTitle, localContent, localContinue;
    public required Button btnContinue;

    /// <summary>Raised when the player taps the button to continue.</summary>
    public Event OnClickContinue { get; private set; } = new();

    /// <summary>Raised when the popup is closed in any other way.</summary>
    public Event OnQuitAction { get; private set; } = new();

    public static InfoPopup Build()
    {
        var frame = new Dialog();
        var showcase = frame.Body.AddShowcase("guide");
        showcase.Picture.Rect.Place = Place.Middle(560, 320);
        var content = frame.AddText();
        var continueButton = frame.AddButton(ButtonLook.Green, size: ButtonSize.Large).TrackedAs(ButtonID.Confirm);
        return frame.Finish(new InfoPopup
        {
            showcase = showcase,
            title = frame.Title,
            content = content,
            localTitle = frame.Title.Get<LocalizedText>()!,
            localContent = content.Get<LocalizedText>()!,
            localContinue = continueButton.AddText("").Get<LocalizedText>()!,
            btnContinue = continueButton,
        });
    }

    /// <param name="localTitle">The key of the localized title. Without one, the title is shown as given.</param>
    /// <param name="hideToHome">Whether the home screen comes back when the popup closes.</param>
    /// <param name="localContinue">The key of the button's text.</param>
    /// <param name="quitAction">Called when the popup is closed in any way other than the button to continue.</param>
    public void Show(string title, string content, string localTitle = "", string localContent = "", bool hideToHome = false,
        Action? continueAction = null, Action? quitAction = null, string localContinue = "info_popup_button_continue")
    {
        var (art, look) = pictures.GetValueOrDefault(localTitle, ("guide", ShowcaseLook.Calm));
        showcase.Show(art, look);
        (this.title.Text, this.content.Text, this.hideToHome) = (title, content, hideToHome);
        (this.localContent.key, this.localTitle.key, this.localContinue.key) = (localContent, localTitle, localContinue);
        foreach (var text in new[] { this.localContent, this.localTitle, this.localContinue }) text.OnLanguageChange();
        (OnClickContinue, OnQuitAction) = (new(), new());
        Show(overlay: true);
        if (continueAction != null) OnClickContinue.Add(continueAction);
        if (quitAction != null) OnQuitAction.Add(quitAction);
    }

    public void HideCloseButton()
    {
        if (btnClose != null) btnClose.Object.Active = false;
    }

    public void OnContinueClick()
    {
        OnClickContinue.SafeInvoke();
        base.Hide();
        GoHome();
    }

    public override void Hide()
    {
        base.Hide();
        GoHome();
        OnQuitAction.SafeInvoke();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        btnContinue.Clicked.Add(OnContinueClick);
    }

    void GoHome()
    {
        if (hideToHome) SlideHomeIn();
    }
}
