namespace Velkora.Game.App;

/// <summary>Gives a text the colours and outlines of another style, but keeps its size and line height.</summary>
public static class TMPMaterialStyleUtility
{
    public static void ApplyStyleToCurrentFont(Label? text, TextStyle? styleSource)
    {
        if (text != null && styleSource != null) text.Style = CopyStyleProperties(text.Style, styleSource);
    }

    public static TextStyle CopyStyleProperties(TextStyle target, TextStyle source) =>
        source with { Size = target.Size, LineHeight = target.LineHeight };
}
