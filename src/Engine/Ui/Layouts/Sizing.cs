namespace Velkora.Engine.Ui.Layouts;

/// <summary>Overrides the size that the object's content requests from the layout around it.</summary>
public sealed class Sizing : Component
{
    public float? Width { get; set { field = value; Changed(); } }
    public float? Height { get; set { field = value; Changed(); } }
    public float? MinWidth { get; set { field = value; Changed(); } }
    public float? MinHeight { get; set { field = value; Changed(); } }
    public float? MaxWidth { get; set { field = value; Changed(); } }
    public float? MaxHeight { get; set { field = value; Changed(); } }

    /// <summary>The object's weight when spare width is shared out.</summary>
    public float? GrowX { get; set { field = value; Changed(); } }

    /// <summary>The object's weight when spare height is shared out.</summary>
    public float? GrowY { get; set { field = value; Changed(); } }

    /// <summary>Whether layouts ignore the object and leave it where it is.</summary>
    public bool IgnoresLayout { get; set { field = value; Changed(); } }

    internal override void OnIsOnChanged() => Changed();

    internal SizeRequest Adjust(SizeRequest want, int axis)
    {
        var (length, min, max, grow) = axis == 0 ? (Width, MinWidth, MaxWidth, GrowX) : (Height, MinHeight, MaxHeight, GrowY);
        float least = min ?? (length is { } exact ? Math.Min(want.Min, exact) : want.Min);
        float most = max ?? float.PositiveInfinity;
        least = Math.Min(least, most);
        return new(least, Math.Max(least, Math.Min(length ?? want.Preferred, most)), grow ?? want.Grow);
    }

    void Changed()
    {
        if (Object != null) LayoutGroup.Changed((RectTransform)Transform);
    }
}
