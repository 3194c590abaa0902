namespace Velkora.Game.Ui;

/// <summary>Plays one sound at a time. It stops when its object is deactivated.</summary>
public sealed class AudioSource : Component
{
    Voice? voice;

    public bool IsPlaying => voice is { IsPlaying: true };

    /// <summary>The name of the clip that was played last.</summary>
    public string? ClipName => voice?.Sound.Name;

    public float Volume
    {
        get;
        set
        {
            field = value;
            voice?.Volume = value;
        }
    } = 1;

    public Voice Play(Sound clip, bool isLoop = false, float pitch = 1, float timeStart = 0)
    {
        Stop();
        return voice = Runtime.Audio.Play(clip, Volume, pitch, isLoop, timeStart);
    }

    public void Stop() => voice?.Stop();

    protected override void OnDisable() => Stop();
}
