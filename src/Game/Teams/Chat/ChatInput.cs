using Velkora.Protocol;

namespace Velkora.Game.Teams;

/// <summary>The text field for a new message, with a button to send it. While it is open, it replaces the chat's buttons.</summary>
public sealed class ChatInput : Component, ISelect
{
    public required TextField Field { get; init; }
    public required Button Send { get; init; }
    public required SceneObject Replaced { get; init; }

    /// <summary>Raised when the player sends the message, with Enter or with the button.</summary>
    public Event Submitted { get; } = new();

    /// <summary>Raised when the player turns to something else, with the text left in the field.</summary>
    public Event<string> Abandoned { get; } = new();

    public bool IsOpen => Object.Active;

    public static ChatInput Build(RectTransform bar, Place place, SceneObject replaced)
    {
        var row = bar.AddRow(30, place: place);
        row.Object.Active = false;
        row.Object.Add<TouchArea>();
        var field = row.AddField("chat_text_hint", height: 116, size: 42);
        field.MaxLength = MessageEntry.MaxTextLength;
        field.Transform.Parent!.Object.Get<Sizing>()!.GrowX = 1;
        var send = row.AddButton(ButtonLook.Green, icon: "send", size: ButtonSize.Square);
        return row.Object.Add(new ChatInput { Field = field, Send = send, Replaced = replaced });
    }

    public void Open(string words = "")
    {
        (Field.Text, Object.Active, Replaced.Active) = (words, true, false);
        Field.Focus();
    }

    public void Close() => (Field.Text, Object.Active, Replaced.Active) = ("", false, true);

    /// <summary>Puts the focus back in the text field, so that a tap on the button or next to the text doesn't take it away.</summary>
    public void OnSelect() => Field.Focus();

    protected override void OnCreate()
    {
        Listen(Field.Submitted, _ => Submitted.Invoke());
        Listen(Send.Clicked, Submitted.Invoke);
        Listen(Field.FocusChanged, hasFocus =>
        {
            if (!hasFocus && IsOpen && Runtime.Pointers.Selected != Object) Abandoned.Invoke(Field.Text);
        });
    }
}
