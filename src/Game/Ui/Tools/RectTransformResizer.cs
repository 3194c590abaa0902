namespace Velkora.Game.Ui;

/// <summary>Keeps one rectangle as wide or as tall as another, plus an offset.</summary>
public sealed class RectTransformResizer : Component, IUpdate
{
    public RectTransform? targetRectTransform, referenceRectTransform;
    public bool adjustWidth, adjustHeight;
    public float widthOffset, heightOffset;

    public void Update() => ResizeRectTransform();

    public void ResizeRectTransform()
    {
        if (targetRectTransform is not { } target || referenceRectTransform is not { } reference)
        {
            Runtime.Log.Warning($"{Name} lacks a rectangle to resize, or one to follow");
            return;
        }
        var wanted = reference.Size + new Vector2(widthOffset, heightOffset);
        target.Size = new(adjustWidth ? wanted.X : target.Size.X, adjustHeight ? wanted.Y : target.Size.Y);
    }
}
