namespace Velkora.Game.LevelFlow;

/// <summary>
/// Briefly announces that no moves are left, then opens the offer to continue. The game doesn't use it, and opens that offer directly.
/// </summary>
public sealed class OutOfMovePopup : InstantiateSingletonPopup<OutOfMovePopup>
{
    public static OutOfMovePopup Build()
    {
        var frame = new Notice("outofmove_popup_text_title");
        var box = frame.Body.AddBox(MyColor.BLUE, 500, down: 10);
        var screw = new ScrewHead(ScrewColors.Of(MyColor.BLUE));
        foreach (float x in new[] { -68, 0 }) box.AddShape(screw, Place.Middle(54, 54, x));
        return frame.Finish(new OutOfMovePopup());
    }

    public void Show() => Show(overlay: true, showCompletedCallback: () => Hide(ContinuePopup.Open));
}
