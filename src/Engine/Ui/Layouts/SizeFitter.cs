namespace Velkora.Engine.Ui.Layouts;

/// <summary>Makes its own rectangle as large as its content wants it, where no layout around it does.</summary>
public sealed class SizeFitter : Component
{
    public bool Width { get; set; } = true;
    public bool Height { get; set; } = true;

    internal override void Switched()
    {
        var place = (RectTransform)Transform;
        place.Fitter = IsOn ? this : null;
        LayoutGroup.Changed(place);
    }

    internal void Fit(RectTransform place, int axis)
    {
        if (axis == 0 ? Width : Height) place.Stretch(axis, SizeRequest.Of(place, axis).Preferred);
    }
}
