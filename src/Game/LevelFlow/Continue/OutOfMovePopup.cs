namespace Velkora.Game.LevelFlow;

/// <summary>Says in passing that no move is left, and makes way for the offer to play on. The game makes that offer without it.</summary>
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
