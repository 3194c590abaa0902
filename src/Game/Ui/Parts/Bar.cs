namespace Velkora.Game.Ui;

/// <summary>A progress bar with a text.</summary>
public sealed class Bar : Component
{
    public required Slider Slider { get; init; }
    public required Shape Filling { get; init; }
    public required Label Text { get; init; }

    /// <summary>The progress from 0 to 1. A full bar turns green.</summary>
    public float Value
    {
        get => Slider.Value;
        set
        {
            Slider.Value = value;
            Filling.Look = value >= 1 ? Plates.FullProgress : Plates.Progress;
        }
    }

    /// <summary>Shows a count such as "3/5".</summary>
    public void Show(int count, int total)
    {
        Value = total > 0 ? (float)count / total : 1;
        Text.Text = $"{count}/{total}";
    }
}

public static class Bars
{
    const float Rim = 5;

    public static Bar AddBar(this RectTransform parent, float height = 48, Place? place = null)
    {
        var well = parent.AddShape(Plates.Bar.Round(height / 2), place ?? Place.Middle(300, height)).Rect;
        well.Object.Add(new Sizing { Height = height });
        var slider = well.Add(Place.Fill(Rim), new Slider { IsInteractable = false, MinFillLength = height - 2 * Rim });
        var filling = slider.Rect.AddShape(Plates.Progress, Place.Fill());
        slider.Filling = filling.Rect;
        var lettering = Lettering.Outlined(MathF.Round(14 + height * 0.42f), 5, 2, 1.5f);
        var text = well.AddLabel("", lettering, Place.Fill(height / 2, 0, height / 2, 0));
        return well.Object.Add(new Bar { Slider = slider, Filling = filling, Text = text });
    }

    /// <summary>Puts a steel screw at the end of the filled part.</summary>
    public static Image AddKnob(this Bar bar, float size)
    {
        bar.Slider.Knob = bar.Slider.Rect.Add(Place.On(Spot.Left, 0, 0), "Knob");
        return bar.Slider.Knob.AddPicture("rivet", size);
    }
}
