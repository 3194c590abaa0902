namespace Velkora.Game.Ui.Frames.Patterns;

/// <summary>The least that a popup consists of. Copy it to begin a new one.</summary>
public sealed class TemplatePopup : InstantiateSingletonPopup<TemplatePopup>
{
    public static TemplatePopup Build()
    {
        var frame = new Dialog("designPopup_text_item_comingsoon");
        frame.AddButton(ButtonLook.Green, "info_popup_button_continue").Clicked.Add(frame.Close);
        return frame.Finish(new TemplatePopup());
    }

    /// <summary>Takes whatever the popup is about, shows it on its parts, and ends like this.</summary>
    public void Show(object? anyType1, object? anyType2, object? anyTypeN, bool overlay) => Show(overlay);
}
