namespace Velkora.Game.Ui;

/// <summary>A title, a text and two buttons. Copy it to start a new popup.</summary>
public sealed class TemplatePopup : InstantiateSingletonPopup<TemplatePopup>
{
    public static TemplatePopup Build()
    {
        var frame = new Dialog("confirm_popup_text_title_restartlevel");
        frame.AddText("confirm_popup_text_content_loselife");
        var buttons = frame.Body.AddRow(spreads: true);
        buttons.AddButton(ButtonLook.Plain, "confirm_popup_button_no").Clicked.Add(frame.Close);
        buttons.AddButton(ButtonLook.Green, "confirm_popup_button_yes").Clicked.Add(frame.Close);
        return frame.Finish(new TemplatePopup());
    }

    /// <summary>Shows the popup. A real one takes its data here, shows it on its parts, and then ends like this.</summary>
    public void Show(object? anyType1, object? anyType2, object? anyTypeN, bool overlay) => Show(overlay);
}
