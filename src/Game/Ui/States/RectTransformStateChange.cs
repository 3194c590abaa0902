namespace Velkora.Game.Ui;

/// <summary>Moves, resizes, turns and scales rectangles.</summary>
public sealed class RectTransformStateChange : GroupStateChange<RectTransformState>;

public sealed record RectTransformState(RectTransform rect, RectTransformData data) : IStateEntry
{
    public RectTransformData data { get; private set; } = data;

    public void ApplyData() => data.ApplyTo(rect);
    public void SaveData() => data = RectTransformData.Capture(rect);
}

/// <summary>Everything that determines where a rectangle is.</summary>
public sealed record RectTransformData(Place Place, float Depth, Quaternion Rotation, Vector3 Scale)
{
    public static RectTransformData Capture(RectTransform rect) =>
        new(rect.Place, rect.LocalPosition.Z, rect.LocalRotation, rect.LocalScale);

    public void ApplyTo(RectTransform rect)
    {
        rect.Place = Place;
        rect.LocalPosition = rect.LocalPosition with { Z = Depth };
        (rect.LocalRotation, rect.LocalScale) = (Rotation, Scale);
    }
}
