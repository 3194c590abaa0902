namespace Velkora.Engine.Ui.Layouts;

/// <summary>Tells the layout around it another size than the object's content would.</summary>
public sealed class Sizing : Component
{
    public float? Width { get; set { field = value; Changed(); } }
    public float? Height { get; set { field = value; Changed(); } }
    public float? MinWidth { get; set { field = value; Changed(); } }
    public float? MinHeight { get; set { field = value; Changed(); } }
    public float? MaxWidth { get; set { field = value; Changed(); } }
    public float? MaxHeight { get; set { field = value; Changed(); } }

    /// <summary>Its share of the width that is left over.</summary>
    public float? GrowX { get; set { field = value; Changed(); } }

    /// <summary>Its share of the height that is left over.</summary>
    public float? GrowY { get; set { field = value; Changed(); } }

    /// <summary>Layouts leave the object where it is.</summary>
    public bool IgnoresLayout { get; set { field = value; Changed(); } }

    internal override void Switched() => Changed();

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
