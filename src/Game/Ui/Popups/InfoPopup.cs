namespace Velkora.Game.Ui.Popups;

/// <summary>Tells the player something, with one way to go on.</summary>
public sealed class InfoPopup : InstantiateSingletonPopup<InfoPopup>
{
    /// <summary>What stands for the news, by the keys of their titles.</summary>
    static readonly Dictionary<string, (string Picture, SceneLook Ground)> pictures = new()
    {
        ["info_popup_text_title_lose"] = ("heart-broken", SceneLook.Loss),
        ["info_popup_text_title_nointernet"] = ("wifi-off", SceneLook.Calm),
        ["info_popup_text_title_systemmaintain"] = ("hammer", SceneLook.Calm),
        ["info_popup_text_title_update"] = ("gift", SceneLook.Calm),
        ["info_popup_text_title_win"] = ("star", SceneLook.Offer),
    };

    bool hideToHome;

    public required Shape ground;
    public required Image picture;
    public required Label title, content;
    public required LocalizedText localTitle, localContent;
    public required Button btnContinue;

    /// <summary>The player has read it and goes on.</summary>
    public Event OnClickContinue { get; private set; } = new();

    /// <summary>It was closed in any other way.</summary>
    public Event OnQuitAction { get; private set; } = new();

    public static InfoPopup Build()
    {
        var frame = new Dialog();
        var scene = frame.Body.AddScene("guide");
        var content = frame.AddText("");
        return frame.Finish(new InfoPopup
        {
            ground = scene.Object.Get<Shape>()!,
            picture = scene.Object.GetBelow<Image>()!,
            title = frame.Title,
            content = content,
            localTitle = frame.Title.Get<LocalizedText>()!,
            localContent = content.Get<LocalizedText>()!,
            btnContinue = frame.AddButton(ButtonLook.Green, "info_popup_button_continue", size: ButtonSize.Large),
        });
    }

    /// <param name="localTitle">The key of the title in the player's language; without one the title stays as it is given.</param>
    /// <param name="hideToHome">The home screen comes back when it closes.</param>
    /// <param name="localContinue">The key of the text on the button.</param>
    /// <param name="quitAction">Called when it is closed in any other way than by going on.</param>
    public void Show(string title, string content, string localTitle = "", string localContent = "", bool hideToHome = false,
        Action? continueAction = null, Action? quitAction = null, string localContinue = "info_popup_button_continue")
    {
        if (btnContinue.Object.GetBelow<LocalizedText>() is { } way)
        {
            way.key = localContinue;
            way.OnLanguageChange();
        }
        var (art, look) = pictures.GetValueOrDefault(localTitle, ("guide", SceneLook.Calm));
        (picture.Picture, ground.Look) = (Art.Find(art), look);
        (this.title.Text, this.content.Text, this.hideToHome) = (title, content, hideToHome);
        (this.localContent.key, this.localTitle.key) = (localContent, localTitle);
        this.localContent.OnLanguageChange();
        this.localTitle.OnLanguageChange();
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
        if (hideToHome) HomeManager.Instance?.PlayHomeInAnimation();
    }
}
