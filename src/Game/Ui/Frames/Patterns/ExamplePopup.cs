namespace Velkora.Game.Ui;

/// <summary>A popup with a picture, a text that changes, and a button to continue.</summary>
public sealed class ExamplePopup : InstantiateSingletonPopup<ExamplePopup>
{
    public required Label content;

    public static ExamplePopup Build()
    {
        var frame = new Dialog("prizespawn_popup_text_title_congratu");
        frame.Body.AddShowcase("star");
        var content = frame.AddText();
        frame.AddButton(ButtonLook.Green, "info_popup_button_continue").Clicked.Add(frame.Close);
        return frame.Finish(new ExamplePopup { content = content });
    }

    public void Show(string content)
    {
        this.content.Text = content;
        Show(overlay: true);
    }
}
