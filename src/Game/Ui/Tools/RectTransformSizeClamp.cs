namespace Velkora.Game.Ui;

/// <summary>Clamps a rectangle's width, whatever its contents need. The limits may change at any time.</summary>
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
