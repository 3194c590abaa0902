using SkiaSharp;

namespace Velkora.Content;

/// <summary>
/// A label, with what surrounds it in English. In every other language, it must stay inside the same rectangles, and clear of the same
/// texts and pictures.
/// </summary>
sealed class TextPlace
{
    /// <summary>The empty margin inside the bounds of texts and pictures, in units.</summary>
    const float Margin = 6;

    readonly List<RectTransform> boxes;
    readonly List<Element> neighbours;

    /// <param name="elements">Everything on the label's screen, from back to front.</param>
    TextPlace(Label label, List<Element> elements)
    {
        Label = label;
        boxes = [.. Around(label).Where(IsInside)];
        int plate = elements.FindLastIndex(elements.IndexOf(label), IsPlateBelow);
        neighbours = [.. elements.Skip(plate + 1).Where(other => other != label && !Touches(other))];
    }

    public Label Label { get; }

    public static List<TextPlace> All(Runtime runtime) =>
    [
        .. from element in runtime.Scenes.Open.SelectMany(scene => scene.Roots).SelectMany(root => root.AllBelow<Element>())
           where element is Label { Text: not "" } or Graphic and not Shape { Look: Halo } && Shows(element)
           group element by Around(element).LastOrDefault() into together
           let all = together.ToList()
           from label in all.OfType<Label>()
           // Players' texts in other scripts are laid out only once, in the language of that moment.
           where !Fonts.NotInOwnFont(label.Text).Any()
           select new TextPlace(label, all),
    ];

    public string? Fault() =>
        !Label.IsOn ? null
        : !boxes.TrueForAll(IsInside) ? $"{NameOf(Label)} sticks out of its box"
        : neighbours.Find(other => other.IsOn && Touches(other)) is { } hit ? $"{NameOf(Label)} overlaps {NameOf(hit)}"
        : null;

    /// <summary>
    /// Returns the rectangles around an element, from its own up to that of its popup, its screen or the content that it scrolls with.
    /// </summary>
    static IEnumerable<RectTransform> Around(Element element)
    {
        for (var box = element.Rect; box != null && box.Object.Get<ScrollView>() == null; box = box.Parent as RectTransform)
        {
            yield return box;
            if (box.Object.Get<BasePopup>() != null || box.Object.Get<Canvas>()?.Order != null) yield break;
        }
    }

    static bool Shows(Element element) => element.IsOn && Around(element).All(box => box.Object.Get<CanvasGroup>()?.Alpha != 0);

    static string NameOf(Element element) =>
        element.Get<LocalizedText>() is { key: not "" } text ? text.key : element is Label words ? $"\"{words.Text}\"" : "a picture";

    bool IsInside(RectTransform box) => SKRect.Create(box.Size.X, box.Size.Y).Contains(BoundsOf(Label, box));

    /// <summary>Whether the element is a plate that spans the whole label. Behind the label, it hides everything further back.</summary>
    bool IsPlateBelow(Element other) =>
        other is Shape { Look: Plate or RimmedPlate } && BoundsOf(other, Label.Rect).Contains(BoundsOf(Label, Label.Rect));

    bool Touches(Element other) => BoundsOf(Label, Label.Rect).IntersectsWith(BoundsOf(other, Label.Rect));

    /// <summary>Returns the area that an element covers, relative to the upper left corner of another rectangle.</summary>
    static SKRect BoundsOf(Element element, RectTransform from)
    {
        var rect = element.Rect;
        float margin = element is Shape ? 0 : Margin;
        var area = SKRect.Inflate(element is Label words ? words.TextBounds : SKRect.Create(rect.Size.X, rect.Size.Y), -margin, -margin);
        return SKRect.Create(Corner(area.Left, area.Top), new(Corner(area.Right, area.Bottom) - Corner(area.Left, area.Top))).Standardized;

        SKPoint Corner(float x, float y)
        {
            var point = from.ToLocal(rect.ToWorld(new(rect.Min.X + x, rect.Max.Y - y, 0)));
            return new(point.X - from.Min.X, from.Max.Y - point.Y);
        }
    }
}
