namespace Velkora.Engine.Ui.Layouts;

/// <summary>Resizes its rectangle to fit its content, unless a layout around it determines its size.</summary>
public sealed class SizeFitter : Component
{
    public bool Width { get; set; } = true;
    public bool Height { get; set; } = true;

    internal override void OnIsOnChanged()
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
