namespace Velkora.Engine.Ui;

/// <summary>
/// A named animation made of parallel tracks. Each track is a list of
/// keyframes, timed in seconds from the start, with easing between them.
/// </summary>
public sealed class Clip(string name, float length)
{
    readonly List<Track> tracks = [];

    public string Name { get; } = name;
    public float Length { get; } = length;

    /// <summary>Whether it starts again when it reaches its end.</summary>
    public bool Loops { get; init; }

    public Clip Scale(Transform target, Ease ease, params (float At, float Scale)[] keyframes)
    {
        var rest = target.LocalScale;
        return Add(keyframes, ease, float.Lerp, scale => target.LocalScale = rest * scale, () => target.LocalScale = rest);
    }

    /// <summary>Rotates the target around the z axis, in degrees.</summary>
    public Clip Turn(Transform target, Ease ease, params (float At, float Degrees)[] keyframes)
    {
        var rest = target.LocalRotation;
        return Add(keyframes, ease, float.Lerp,
            degrees => target.LocalRotation = rest * Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(degrees)),
            () => target.LocalRotation = rest);
    }

    /// <summary>Moves the target relative to the position that its layout gives it.</summary>
    public Clip Shift(RectTransform target, Ease ease, params (float At, Vector2 By)[] keyframes) =>
        Add(keyframes, ease, Vector2.Lerp, by => target.Shift = by, () => target.Shift = Vector2.Zero);

    public Clip Fade(CanvasGroup target, Ease ease, params (float At, float Alpha)[] keyframes)
    {
        float rest = target.Alpha;
        return Add(keyframes, ease, float.Lerp, alpha => target.Alpha = alpha, () => target.Alpha = rest);
    }

    public Clip Tint(ITinted target, Ease ease, params (float At, Color Color)[] keyframes)
    {
        var rest = target.Tint;
        return Add(keyframes, ease, (from, to, share) => from.Mix(to, share), color => target.Tint = color, () => target.Tint = rest);
    }

    public Clip Switch(SceneObject target, params (float At, bool IsOn)[] keyframes)
    {
        bool rest = target.Active;
        return Add(keyframes, null, null, on => target.Active = on, () => target.Active = rest);
    }

    public Clip Change(Image target, params (float At, Picture Picture)[] keyframes)
    {
        var rest = target.Picture;
        return Add(keyframes, null, null, picture => target.Picture = picture, () => target.Picture = rest);
    }

    /// <summary>Adds a custom track that runs from 0 to 1 over the whole length.</summary>
    public Clip Animate(Ease ease, Action<float> show) =>
        Add([(0, 0f), (Length, 1f)], ease, float.Lerp, show, () => show(0));

    /// <summary>Applies the state of every track at this time, in seconds from the start.</summary>
    internal void ShowAt(float time)
    {
        foreach (var track in tracks) track.Show(time);
    }

    /// <summary>Restores everything to its state from when the clip was created.</summary>
    internal void Reset()
    {
        foreach (var track in tracks) track.Reset();
    }

    Clip Add<T>((float At, T Value)[] keyframes, Ease? ease, Func<T, T, float, T>? mix, Action<T> set, Action reset)
    {
        tracks.Add(new(time =>
        {
            int next = 0;
            while (next < keyframes.Length && keyframes[next].At <= time) next++;
            if (next == 0) set(keyframes[0].Value);
            else if (next == keyframes.Length || mix == null) set(keyframes[next - 1].Value);
            else
            {
                var ((start, from), (end, to)) = (keyframes[next - 1], keyframes[next]);
                set(mix(from, to, ease!.At((time - start) / (end - start))));
            }
        }, reset));
        return this;
    }

    readonly record struct Track(Action<float> Show, Action Reset);
}
