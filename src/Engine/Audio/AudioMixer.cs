namespace Velkora.Engine.Audio;

/// <summary>Plays sounds, two dozen or more at once. They run in real time, regardless of game time.</summary>
public abstract class AudioMixer : IDisposable
{
    /// <summary>Whether all sounds are paused.</summary>
    public abstract bool IsPaused { get; set; }

    /// <param name="volume">1 is the sound's original volume.</param>
    /// <param name="pitch">2 is an octave higher and twice as fast.</param>
    /// <param name="start">Where to start, in seconds from the beginning of the sound.</param>
    public abstract Voice Play(Sound sound, float volume = 1, float pitch = 1, bool loop = false, double start = 0);

    public virtual void Dispose() { }
}
