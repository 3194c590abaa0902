namespace Velkora.Game.Ui;

/// <summary>
/// What everything is made of. Each part is added below a rectangle, whose layout says where it goes; one that was given a
/// place elsewhere than in the middle stays there.
/// </summary>
public static class Basics
{
    /// <summary>A text that the tables of the languages have under this key.</summary>
    public static Label AddText(this RectTransform parent, string key, TextStyle? style = null, Place? place = null)
    {
        var label = parent.AddLabel("", style, place);
        label.Object.Add(new LocalizedText { key = key });
        return label;
    }

    /// <summary>Words that are the same in every language: numbers, names, what code fills in.</summary>
    public static Label AddLabel(this RectTransform parent, string text = "", TextStyle? style = null, Place? place = null) =>
        parent.Put(place, new Label { Text = text, Style = style ?? Lettering.Body });

    /// <summary>A number or a short word that always keeps its size; what is around it makes room.</summary>
    public static Label AddWord(this RectTransform parent, string text, TextStyle style)
    {
        var label = parent.AddLabel(text, style);
        label.Fit = TextFit.Line;
        return label;
    }

    /// <summary>What a popup has to say, in as many lines as it takes.</summary>
    public static Label AddBodyText(this RectTransform parent, string key, Place? place = null)
    {
        var text = parent.AddText(key, Lettering.Body, place);
        text.Fit = TextFit.WrapEvenly;
        return text;
    }

    /// <summary>A picture of the art, such as "coin" of the icons or "avatars/fox".</summary>
    public static Image AddPicture(this RectTransform parent, string name, float size, Place? place = null) =>
        parent.Put(place ?? Place.Middle(size, size), new Image { Picture = Art.Find(name) });

    /// <summary>Room for a picture that code fills in.</summary>
    public static Image AddImage(this RectTransform parent, float size, Place? place = null) =>
        parent.Put(place ?? Place.Middle(size, size), new Image());

    public static Shape AddShape(this RectTransform parent, ILook look, Place? place = null) =>
        parent.Put(place, new Shape { Look = look });

    /// <summary>Things side by side.</summary>
    /// <param name="spreads">They fill the whole width, each with the same share.</param>
    public static RectTransform AddRow(this RectTransform parent, float spacing = 36, bool spreads = false, Place? place = null) =>
        (RectTransform)parent.Put(place, new Row { Spacing = spacing, DividesEvenly = spreads }).Transform;

    /// <summary>Things below each other.</summary>
    /// <param name="alignment">Where those lie that are less wide.</param>
    public static RectTransform AddColumn(
        this RectTransform parent, float spacing = 14, Spot alignment = Spot.Middle, Place? place = null) =>
        (RectTransform)parent.Put(place, new Column { Spacing = spacing, Alignment = alignment }).Transform;

    /// <summary>Takes the room that is left over in a row or column, to push what follows to its end.</summary>
    public static void AddSpacer(this RectTransform line)
    {
        bool isRow = line.Object.Get<Row>() != null;
        line.Add(isRow ? new Sizing { GrowX = 1 } : new Sizing { GrowY = 1 });
    }

    /// <summary>What keeps the label in the player's language.</summary>
    public static LocalizedText Localized(this Label label) => label.Get<LocalizedText>() ?? label.Object.Add<LocalizedText>();

    /// <summary>Gives a label another text: a key, or else the words themselves.</summary>
    public static void Write(this Label label, string text)
    {
        label.Text = text;
        var local = label.Localized();
        local.key = LocalizationManager.Instance.HasText(text) ? text : "";
        local.OnLanguageChange();
    }

    /// <summary>Without words the label is switched off, and takes no room.</summary>
    public static void ShowIfAny(this Label label, string? text) => (label.Text, label.Object.Active) = (text ?? "", text?.Length > 0);

    /// <summary>Adds a component on an object of its own.</summary>
    internal static T Put<T>(this RectTransform parent, Place? place, T component) where T : Component
    {
        var at = place ?? Place.Middle();
        var put = parent.Add(at, component);
        bool isElsewhere = at != Place.Middle(at.Size.X, at.Size.Y);
        if (isElsewhere && parent.Object.Get<LayoutGroup>() != null) put.Object.Add(new Sizing { IgnoresLayout = true });
        return put;
    }
}
