namespace Velkora.Game.Ui;

/// <summary>A progress bar that ends in a screw, which turns as the bar fills up.</summary>
public sealed class LoadingBar : Component
{
    /// <summary>How many times the screw turns until the bar is full.</summary>
    const float Turns = 3;

    public required Bar Bar { get; init; }
    public required RectTransform Screw { get; init; }

    public float Value
    {
        get => Bar.Value;
        set
        {
            Bar.Value = value;
            Screw.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -2 * MathF.PI * Turns * value);
        }
    }
}

public static class LoadingBars
{
    public static LoadingBar AddLoadingBar(this RectTransform parent, Place place)
    {
        var bar = parent.AddBar(72, place);
        return bar.Object.Add(new LoadingBar { Bar = bar, Screw = bar.AddKnob(112).Rect });
    }
}
