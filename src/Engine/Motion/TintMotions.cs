namespace Velkora.Engine.Motion;

/// <summary>Tweens for anything that has a tint.</summary>
public static class TintMotions
{
    public static Tween FadeTo(this ITinted thing, float alpha, float seconds) => thing.Runtime.Tweens.Start(thing, seconds, () =>
    {
        float from = thing.Tint.A;
        return share => thing.Tint = thing.Tint.WithAlpha(from + (alpha - from) * share);
    });
}
