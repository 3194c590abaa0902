namespace Velkora.Game.Ui;

/// <summary>
/// The basic parts of the interface. Each is added as a child of a rectangle, whose layout positions it. A part that is given
/// a place other than the centre ignores the layout and stays there.
/// </summary>
public static class Basics
{
    /// <summary>Adds a localized text, looked up by its key.</summary>
    public static Label AddText(this RectTransform parent, string key, TextStyle? style = null, Place? place = null)
    {
        var label = parent.AddLabel("", style, place);
        label.Object.Add(new LocalizedText { key = key });
        return label;
    }

    /// <summary>Adds a text that is the same in every language: a number, a name, or something that code fills in.</summary>
    public static Label AddLabel(this RectTransform parent, string text = "", TextStyle? style = null, Place? place = null) =>
        parent.Put(place, new Label { Text = text, Style = style ?? Lettering.Body });

    /// <summary>Adds a number or a short word that always keeps its size. Whatever is around it makes room.</summary>
    public static Label AddWord(this RectTransform parent, string text, TextStyle style)
    {
        var label = parent.AddLabel(text, style);
        label.Fit = TextFit.Line;
        return label;
    }

    /// <summary>Adds a popup's message, wrapped over as many lines as it needs.</summary>
    public static Label AddBodyText(this RectTransform parent, string key, Place? place = null)
    {
        var text = parent.AddText(key, Lettering.Body, place);
        text.Fit = TextFit.WrapEvenly;
        return text;
    }

    /// <summary>Adds a picture by its name, such as "coin" for an icon, or "avatars/fox".</summary>
    public static Image AddPicture(this RectTransform parent, string name, float size, Place? place = null) =>
        parent.Put(place ?? Place.Middle(size, size), new Image { Picture = Art.Find(name) });

    /// <summary>Adds an empty image, for a picture that code fills in.</summary>
    public static Image AddImage(this RectTransform parent, float size, Place? place = null) =>
        parent.Put(place ?? Place.Middle(size, size), new Image());

    public static Shape AddShape(this RectTransform parent, ILook look, Place? place = null) =>
        parent.Put(place, new Shape { Look = look });

    /// <summary>Adds a row, which lays out its children side by side.</summary>
    /// <param name="spreads">Whether the children fill the whole width, each with an equal share.</param>
    public static RectTransform AddRow(this RectTransform parent, float spacing = 36, bool spreads = false, Place? place = null) =>
        (RectTransform)parent.Put(place, new Row { Spacing = spacing, DividesEvenly = spreads }).Transform;

    /// <summary>Adds a column, which lays out its children one below the other.</summary>
    /// <param name="alignment">Where children go that are narrower than the column.</param>
    public static RectTransform AddColumn(
        this RectTransform parent, float spacing = 14, Spot alignment = Spot.Middle, Place? place = null) =>
        (RectTransform)parent.Put(place, new Column { Spacing = spacing, Alignment = alignment }).Transform;

    /// <summary>Adds a gap that takes up the free space in a row or column, and so pushes whatever follows to its end.</summary>
    public static void AddSpacer(this RectTransform line)
    {
        bool isRow = line.Object.Get<Row>() != null;
        line.Add(isRow ? new Sizing { GrowX = 1 } : new Sizing { GrowY = 1 });
    }

    /// <summary>Returns the component that keeps the label in the player's language. Adds it if there is none.</summary>
    public static LocalizedText Localized(this Label label) => label.Get<LocalizedText>() ?? label.Object.Add<LocalizedText>();

    /// <summary>Sets a label's text, given as a text key or as the words themselves.</summary>
    public static void Write(this Label label, string text)
    {
        label.Text = text;
        var local = label.Localized();
        local.key = LocalizationManager.Instance.HasText(text) ? text : "";
        local.OnLanguageChange();
    }

    /// <summary>Sets a label's text. A label without any is hidden, and takes up no room.</summary>
    public static void ShowIfAny(this Label label, string? text) => (label.Text, label.Object.Active) = (text ?? "", text?.Length > 0);

    /// <summary>Adds a component on a new child object.</summary>
    internal static T Put<T>(this RectTransform parent, Place? place, T component) where T : Component
    {
        var at = place ?? Place.Middle();
        var put = parent.Add(at, component);
        bool isElsewhere = at != Place.Middle(at.Size.X, at.Size.Y);
        if (isElsewhere && parent.Object.Get<LayoutGroup>() != null) put.Object.Add(new Sizing { IgnoresLayout = true });
        return put;
    }
}
