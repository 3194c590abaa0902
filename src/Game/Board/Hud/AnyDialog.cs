namespace Velkora.Game.Board;

/// <summary>A message over the board that has no popup of its own, with a button to continue.</summary>
public sealed class AnyDialog : Component
{
    Action? action;

    public required Label messageText { get; init; }

    public static AnyDialog Build()
    {
        var frame = new Dialog();
        frame.Root.Object.Get<Canvas>()!.Order = BoardOrder.Lessons;
        var dialog = frame.Root.Object.Add(new AnyDialog { messageText = frame.AddText() });
        frame.AddButton(ButtonLook.Green, "info_popup_button_continue").TrackedAs(ButtonID.Confirm).Clicked.Add(dialog.PerformAction);
        frame.CloseButton!.Clicked.Add(frame.Root.Object.Add<CloseSelfDialog>().CloseDialog);
        return dialog;
    }

    public void InitMessage(string message, Action? action) => (messageText.Text, this.action) = (message, action);

    public void PerformAction() => action?.Invoke();
}

/// <summary>Lets a button destroy the object that this component is on.</summary>
public sealed class CloseSelfDialog : Component
{
    public void CloseDialog() => Object.Destroy();
}
