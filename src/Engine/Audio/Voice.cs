namespace Velkora.Engine.Audio;

/// <summary>A sound that is being played. It can't be restarted once it has ended: play the sound again instead.</summary>
public abstract class Voice(Sound sound, float volume, float pitch, bool loop)
{
    public Sound Sound { get; } = sound;
    public bool IsLoop { get; } = loop;

    public float Volume
    {
        get;
        set { if (field != value) { field = Math.Max(0, value); Change(); } }
    } = Math.Max(0, volume);

    public float Pitch
    {
        get;
        set { if (field != value) { field = Audible(value); Change(); } }
    } = Audible(pitch);

    public bool IsPaused
    {
        get;
        set { if (field != value) { field = value; Change(); } }
    }

    /// <summary>True until the sound has ended or was stopped, even while it is paused.</summary>
    public abstract bool IsPlaying { get; }

    /// <summary>The current position in the sound, in seconds.</summary>
    public abstract double Position { get; }

    public abstract void Stop();

    /// <summary>Called when the volume or pitch has changed, or the voice was paused or resumed.</summary>
    protected abstract void Change();

    static float Audible(float pitch) => Math.Clamp(pitch, 0.01f, 100);
}
