namespace Velkora.Game.Ui;

/// <summary>Changes the colour of labels.</summary>
public sealed class TextColorStateChange : GroupStateChange<TextColorState>;

public sealed record TextColorState(Label txt, Color color) : IStateEntry
{
    public Color color { get; private set; } = color;

    public void ApplyData() => txt.Tint = color;
    public void SaveData() => color = txt.Tint;
}
