namespace Velkora.Engine.Hosting;

/// <summary>How many seconds each frame of a game without a window takes.</summary>
public sealed class Pace
{
    readonly Func<float> next;

    Pace(Func<float> next) => this.next = next;

    /// <summary>As a screen gives the beat: 48 frames a second where it has 144 Hz, 55 where it has 165 Hz.</summary>
    public static Pace Even(float framesPerSecond) => new(() => 1 / framesPerSecond);

    /// <summary>As on a busy computer: no frame is like the last, and now and then the picture stands still for a moment.</summary>
    public static Pace Uneven(ulong seed)
    {
        const float Shortest = 1 / 120f, Longest = 1 / 20f, Hitch = 0.3f, HitchChance = 0.02f;
        var chance = new RandomSource(seed);
        return new(() => chance.Value < HitchChance ? Hitch : chance.Range(Shortest, Longest));
    }

    public float NextFrame() => next();
}
