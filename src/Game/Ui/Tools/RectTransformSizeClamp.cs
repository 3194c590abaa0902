namespace Velkora.Game.Ui;

/// <summary>Keeps a rectangle's width within limits, whatever its contents want. The limits may change at any time.</summary>
public sealed class RectTransformSizeClamp : Component, ILateUpdate
{
    public float minWidth, maxWidth = float.PositiveInfinity;

    Sizing sizing = null!;

    public void LateUpdate()
    {
        if (sizing.MinWidth != minWidth) sizing.MinWidth = minWidth;
        if (sizing.MaxWidth != maxWidth) sizing.MaxWidth = maxWidth;
    }

    protected override void OnCreate() => sizing = Get<Sizing>() ?? Object.Add<Sizing>();
}
