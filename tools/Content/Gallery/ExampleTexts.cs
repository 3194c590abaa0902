namespace Velkora.Content.Gallery;

/// <summary>Example texts for controls that are shown outside the game's own screens. No text file has these.</summary>
static class ExampleTexts
{
    /// <summary>
    /// Fills in the empty labels, and the hints of the text fields, that have no text key. The words are used up in tree order.
    /// </summary>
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
