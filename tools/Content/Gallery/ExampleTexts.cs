namespace Velkora.Content.Gallery;

/// <summary>What parts say that are shown without a screen of the game. No table holds these texts.</summary>
static class ExampleTexts
{
    /// <summary>Writes the words on the parts without a key, in the order of the tree.</summary>
    public static void FillTexts(this RectTransform place, params ReadOnlySpan<string> words)
    {
        int next = 0;
        foreach (var text in place.Object.AllBelow<LocalizedText>(includeInactive: true))
        {
            if (text.key != "") continue;
            if (text.Get<TextField>() is { } field) field.Hint = words[next++];
            else if (text.Get<Label>() is { Text: "" } label) label.Text = words[next++];
        }
    }
}
