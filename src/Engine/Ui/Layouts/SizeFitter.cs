namespace Velkora.Engine.Ui.Layouts;

/// <summary>Resizes its rectangle to fit its content, unless a layout around it determines its size.</summary>
public sealed class SizeFitter : Component
{
    public bool Width { get; set; } = true;
    public bool Height { get; set; } = true;

    internal override void OnIsOnChanged()
    {
        var rect = (RectTransform)Transform;
        rect.Fitter = IsOn ? this : null;
        LayoutGroup.Changed(rect);
    }

    internal void Fit(RectTransform rect, int axis)
    {
        if (axis == 0 ? Width : Height) rect.Stretch(axis, SizeRequest.Of(rect, axis).Preferred);
    }
}
