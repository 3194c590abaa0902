namespace Velkora.Game.Ui;

/// <summary>Lays rectangles elsewhere.</summary>
public sealed class RectTransformStateChange : GroupStateChange<RectTransformState>;

public sealed record RectTransformState(RectTransform rect, RectTransformData data) : IStateEntry
{
    public RectTransformData data { get; private set; } = data;

    public void ApplyData() => data.Push(rect);
    public void SaveData() => data = RectTransformData.Pull(rect);
}

/// <summary>All that says where a rectangle lies.</summary>
public sealed record RectTransformData(Place Place, float Depth, Quaternion Rotation, Vector3 Scale)
{
    public static RectTransformData Pull(RectTransform rect) => new(rect.Place, rect.LocalPosition.Z, rect.LocalRotation, rect.LocalScale);

    public void Push(RectTransform rect)
    {
        rect.Place = Place;
        rect.LocalPosition = rect.LocalPosition with { Z = Depth };
        (rect.LocalRotation, rect.LocalScale) = (Rotation, Scale);
    }
}
