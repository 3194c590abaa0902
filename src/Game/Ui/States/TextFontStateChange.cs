namespace Velkora.Game.Ui.States;

/// <summary>Changes the fill and the outline of texts, which keep their size.</summary>
public sealed class TextFontStateChange : GroupStateChange<TextFontState>;

public sealed record TextFontState(Label text, TextStyle font) : IStateEntry
{
    public TextStyle font { get; private set; } = font;

    public void ApplyData() => text.Style = font with { Size = text.Style.Size };
    public void SaveData() => font = text.Style;
}
