namespace Velkora.Engine.Audio;

/// <summary>Plays sounds, two dozen and more at once. They follow real time, whatever the game's time does.</summary>
public abstract class AudioMixer : IDisposable
{
    /// <summary>While true, all sounds stand still.</summary>
    public abstract bool IsPaused { get; set; }

    /// <param name="volume">1 is as loud as the sound was made.</param>
    /// <param name="pitch">2 is an octave higher and twice as fast.</param>
    /// <param name="start">The seconds into the sound at which it begins.</param>
    public abstract Voice Play(Sound sound, float volume = 1, float pitch = 1, bool loop = false, double start = 0);

    public virtual void Dispose() { }
}
