namespace Velkora.Engine.Hosting;

/// <summary>Decides how long each frame of a game without a window takes.</summary>
public sealed class Pace
{
    readonly Func<float> next;

    Pace(Func<float> next) => this.next = next;

    /// <summary>
    /// Returns a pace at which all frames take the same time, like those of a game in step with its screen: 48 a second at
    /// 144 Hz, for example, or 55 at 165 Hz.
    /// </summary>
    public static Pace Even(float framesPerSecond) => new(() => 1 / framesPerSecond);

    /// <summary>Returns the pace of a busy computer: frames of random length, and now and then a short freeze.</summary>
    public static Pace Uneven(ulong seed)
    {
        const float Shortest = 1 / 120f, Longest = 1 / 20f, Hitch = 0.3f, HitchChance = 0.02f;
        var chance = new RandomSource(seed);
        return new(() => chance.Value < HitchChance ? Hitch : chance.Range(Shortest, Longest));
    }

    public float NextFrame() => next();
}
