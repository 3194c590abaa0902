namespace Velkora.Game.Ui;

/// <summary>Changes the fill and outline of labels. Their size stays the same.</summary>
public sealed class TextFontStateChange : GroupStateChange<TextFontState>;

public sealed record TextFontState(Label text, TextStyle font) : IStateEntry
{
    public TextStyle font { get; private set; } = font;

    public void ApplyData() => TMPMaterialStyleUtility.ApplyStyleToCurrentFont(text, font);
    public void SaveData() => font = text.Style;
}
