namespace Velkora.Engine.Ui;

/// <summary>Fades its object with all below it as one picture, or takes them all out of the players' reach.</summary>
public sealed class CanvasGroup : Component
{
    public float Alpha
    {
        get;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (field == value) return;
            field = value;
            Invalidate();
        }
    } = 1;

    /// <summary>Whether anything in it can be touched. What can't be seen at all never can.</summary>
    public bool TakesTouches { get; set { field = value; Invalidate(); } } = true;

    internal override void Switched() => Invalidate();

    /// <summary>A whole canvas fades without being gone through again.</summary>
    void Invalidate()
    {
        if (Object != null && Transform is not RectTransform { Canvas: not null }) Canvas.Of(Transform)?.Invalidate();
    }
}
