namespace Velkora.Game.Ui;

/// <summary>Keeps a rectangle's width within limits, whatever its contents want.</summary>
public sealed class RectTransformSizeClamp : Component
{
    public float minWidth, maxWidth = float.PositiveInfinity;

    protected override void OnCreate()
    {
        var sizing = Get<Sizing>() ?? Object.Add<Sizing>();
        (sizing.MinWidth, sizing.MaxWidth) = (minWidth, maxWidth);
    }
}
