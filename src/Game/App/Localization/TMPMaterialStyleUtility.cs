namespace Velkora.Game.App;

/// <summary>Dresses texts in the colours and lines of another style. Their font and size stay.</summary>
public static class TMPMaterialStyleUtility
{
    public static void ApplyStyleToCurrentFont(Label? text, TextStyle? styleSource)
    {
        if (text != null && styleSource != null) text.Style = CopyStyleProperties(text.Style, styleSource);
    }

    public static TextStyle CopyStyleProperties(TextStyle target, TextStyle source) =>
        source with { Size = target.Size, LineHeight = target.LineHeight };
}
