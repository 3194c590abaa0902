using SkiaSharp;

namespace Velkora.Engine.Ui.Elements;

/// <summary>How something looked when it was last seen, to let it fade away after it has gone.</summary>
public sealed class Ghost : Element
{
    /// <summary>How far around the rectangle shadows are kept.</summary>
    const float Around = 100;

    readonly SKPicture picture;

    Ghost(SKPicture picture) => this.picture = picture;

    public override Edges Overflow => new(Around);

    /// <summary>
    /// Puts a ghost of an object, with all below it, in the object's place and before its next sibling. The object itself
    /// may have been switched off in this very frame. Null where no canvas shows it.
    /// </summary>
    public static Ghost? Of(RectTransform place)
    {
        if (Canvas.Of(place) is not { } canvas || place.Parent is not { } parent) return null;
        var picture = canvas.Record(place, new(-Around, -Around, place.Size.X + Around, place.Size.Y + Around));
        var rect = new RectTransform(place.Place)
        {
            Shift = place.Shift,
            LocalRotation = place.LocalRotation,
            LocalScale = place.LocalScale,
        };
        var made = new SceneObject($"{place.Object.Name} (ghost)", transform: rect);
        made.Add(new Sizing { IgnoresLayout = true });
        made.Add(new CanvasGroup());
        var ghost = made.Add(new Ghost(picture));
        rect.SetParent(parent, keepWorld: false);
        rect.SiblingIndex = place.SiblingIndex + 1;
        return ghost;
    }

    protected internal override void Paint(SKCanvas canvas, Vector2 size) => canvas.DrawPicture(picture);

    protected override void OnDestroy() => picture.Dispose();
}
