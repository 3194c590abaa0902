namespace Velkora.Game.Ui.Parts;

public static class Sliders
{
    /// <summary>A value to be dragged from 0 to 1.</summary>
    public static Slider AddSlider(this RectTransform parent, float width, Place? place = null)
    {
        const float Height = 48, Rim = 5, Knob = 96;
        var well = parent.AddShape(Plates.Bar, place ?? Place.Middle(width, Height)).Rect;
        var slider = well.Add(Place.Fill(Rim), new Slider { LeastFilling = Height - 2 * Rim });
        slider.Filling = slider.Rect.AddShape(Plates.Progress, Place.Fill()).Rect;
        slider.Knob = slider.Rect.Add(Place.On(Spot.Left, 0, 0), "Knob");
        slider.Knob.AddPicture("rivet", Knob);
        return slider;
    }
}
