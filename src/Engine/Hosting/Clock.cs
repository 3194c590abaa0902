namespace Velkora.Engine.Hosting;

/// <summary>The time as it passes from frame to frame: game time, which can be scaled and stopped, and real time, which can't.</summary>
public sealed class Clock
{
    /// <summary>The length of a physics step, in seconds.</summary>
    public const float Step = 0.02f;

    /// <summary>The most seconds by which one frame may advance the game, so that nothing jumps after a hitch.</summary>
    public const float MaxFrameTime = 0.1f;

    /// <summary>The number of the current frame, starting at 1.</summary>
    public long Frame { get; private set; }

    /// <summary>The speed of game time: 1 is normal, 0 stops it.</summary>
    public float Scale { get; set; } = 1;

    /// <summary>Seconds of game time since the start.</summary>
    public double Time { get; private set; }

    /// <summary>Seconds of real time since the start.</summary>
    public double RealTime { get; private set; }

    /// <summary>Seconds of game time since the previous frame.</summary>
    public float Delta { get; private set; }

    /// <summary>Seconds of real time since the previous frame, but no more than <see cref="MaxFrameTime"/>.</summary>
    public float RealDelta { get; private set; }

    internal void Advance(double seconds)
    {
        Frame++;
        RealTime += seconds;
        RealDelta = (float)Math.Min(seconds, MaxFrameTime);
        Delta = RealDelta * Scale;
        Time += Delta;
    }
}
