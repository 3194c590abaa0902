namespace Velkora.Game.LevelFlow;

/// <summary>Explains why the level is lost, if the player asks.</summary>
public sealed class LoseReasonHandler : Component
{
    public required Label loseReasonText;

    /// <summary>Adds a button in the corner of a picture, and the bubble that it opens.</summary>
    public static LoseReasonHandler Build(RectTransform picture)
    {
        var button = picture.AddButton(ButtonLook.Blue, icon: "info", size: ButtonSize.Round(66), place: Place.At(22, 20, 66, 66));
        var bubble = picture.AddSideBubble(Place.Top(90, 122, 8, 36));
        bubble.Object.Add(new Canvas { TakesTouches = false }); // over the sparkles
        button.TrackedAs(ButtonID.Info).Object.Add(new InfoButton { button = button, infoPopup = bubble.Object });
        var reason = bubble.AddText("info_popup_text_content_lose", Lettering.Plain(42));
        return bubble.Object.Add(new LoseReasonHandler { loseReasonText = reason });
    }
}
