namespace Velkora.Game.Ui;

public static class Fields
{
    /// <summary>Adds a text field. With many lines, the text starts at the top.</summary>
    /// <param name="hint">The key of the placeholder text.</param>
    public static TextField AddField(
        this RectTransform parent,
        string hint = "",
        string icon = "",
        float height = 104,
        float size = 40,
        bool isMultiline = false,
        Place? place = null)
    {
        var frame = parent.AddShape(Plates.Field, place ?? Place.Middle(0, height));
        var margin = new Edges(36, isMultiline ? 28 : 0);
        frame.Object.Add(new Row { Stretches = true, Spacing = 20, Padding = margin });
        frame.Object.Add(new Sizing { Height = height });
        if (icon != "") frame.Rect.AddPicture(icon, 64).Object.Add(new Sizing { Width = 64 });
        var field = frame.Rect.Add(new TextField
        {
            Style = Lettering.Plain(size),
            HintStyle = Lettering.Faint(size),
            IsMultiline = isMultiline,
            CaretColor = Palette.Focus,
            TouchMargin = margin, // a press beside the words counts, too
        });
        field.Object.Add(new LocalizedText { key = hint });
        field.Object.Add(new Sizing { GrowX = 1 });
        field.FocusChanged.Add(focused => frame.Look = focused ? Plates.FocusedField : Plates.Field);
        return field;
    }
}
