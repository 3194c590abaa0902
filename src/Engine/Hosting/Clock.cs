namespace Velkora.Engine.Hosting;

/// <summary>The time of the frames: game time, which can be scaled and stopped, and real time, which can't.</summary>
public sealed class Clock
{
    /// <summary>The seconds of one physics step.</summary>
    public const float Step = 0.02f;

    /// <summary>The most that one frame may move the world on, so that nothing jumps after a hitch.</summary>
    public const float LongestFrame = 0.1f;

    /// <summary>The number of the running frame, from 1.</summary>
    public long Frame { get; private set; }

    /// <summary>1 is the usual pace, 0 stops the game's time.</summary>
    public float Scale { get; set; } = 1;

    /// <summary>Seconds of game time since the start.</summary>
    public double Time { get; private set; }

    /// <summary>Seconds on the wall since the start.</summary>
    public double RealTime { get; private set; }

    /// <summary>Seconds of game time that this frame takes.</summary>
    public float Delta { get; private set; }

    /// <summary>Seconds that this frame takes, whatever the scale is, but no more than <see cref="LongestFrame"/>.</summary>
    public float RealDelta { get; private set; }

    internal void Advance(double seconds)
    {
        Frame++;
        RealTime += seconds;
        RealDelta = (float)Math.Min(seconds, LongestFrame);
        Delta = RealDelta * Scale;
        Time += Delta;
    }
}
