namespace Velkora.Game.Ui;

public static class Sliders
{
    /// <summary>A value to be dragged from 0 to 1.</summary>
    public static Slider AddSlider(this RectTransform parent, float width, Place? place = null)
    {
        const float Height = 48, Knob = 96;
        var bar = parent.AddBar(Height, place ?? Place.Middle(width, Height));
        bar.AddKnob(Knob);
        bar.Slider.IsInteractable = true;
        return bar.Slider;
    }
}
