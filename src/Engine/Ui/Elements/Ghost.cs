using SkiaSharp;

namespace Velkora.Engine.Ui.Elements;

/// <summary>A snapshot of how an object last looked, which can fade out after the object itself has gone.</summary>
public sealed class Ghost : Element
{
    /// <summary>How far around the rectangle shadows are captured, in layout units.</summary>
    const float Around = 100;

    readonly SKPicture picture;

    Ghost(SKPicture picture) => this.picture = picture;

    public override Edges Overflow => new(Around);

    /// <summary>
    /// Creates a ghost of an object and its children, in the same place and just in front of it. This even works if the object
    /// was switched off earlier in the same frame. Returns null if the object isn't on a canvas.
    /// </summary>
    public static Ghost? Of(RectTransform original)
    {
        if (Canvas.Of(original) is not { } canvas || original.Parent is not { } parent) return null;
        var picture = canvas.Record(original, new(-Around, -Around, original.Size.X + Around, original.Size.Y + Around));
        var rect = new RectTransform(original.Place)
        {
            Shift = original.Shift,
            LocalRotation = original.LocalRotation,
            LocalScale = original.LocalScale,
        };
        var made = new SceneObject($"{original.Object.Name} (ghost)", transform: rect);
        made.Add(new Sizing { IgnoresLayout = true });
        made.Add(new CanvasGroup());
        var ghost = made.Add(new Ghost(picture));
        rect.SetParent(parent, keepWorld: false);
        rect.SiblingIndex = original.SiblingIndex + 1;
        return ghost;
    }

    protected internal override void Paint(SKCanvas canvas, Vector2 size) => canvas.DrawPicture(picture);

    protected override void OnDestroy() => picture.Dispose();
}
