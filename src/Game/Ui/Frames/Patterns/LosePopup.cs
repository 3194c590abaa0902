namespace Velkora.Game.Ui;

/// <summary>Tells the player that they have lost, with their score.</summary>
public sealed class LosePopup : InstantiateSingletonPopup<LosePopup>
{
    public required Label yourScore;

    public static LosePopup Build()
    {
        var frame = new Dialog("info_popup_text_title_lose", PanelLook.Red);
        var showcase = frame.Body.AddShowcase("heart-broken", ShowcaseLook.Loss);
        var score = showcase.Rect.AddLabel("", Lettering.Display.On(PanelLook.Red.Edge), Place.Bottom(140, 40, 10, 40));
        frame.AddButton(ButtonLook.Green, "info_popup_button_retry", "again", ButtonSize.Large).Clicked.Add(frame.Close);
        return frame.Finish(new LosePopup { yourScore = score });
    }

    public void Show(int yourScore, bool overlay)
    {
        this.yourScore.Text = $"{yourScore}";
        Show(overlay);
    }
}
