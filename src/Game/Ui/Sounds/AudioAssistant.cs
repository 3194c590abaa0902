namespace Velkora.Game.Ui;

/// <summary>
/// Plays the music, one track at a time, and up to twenty effects besides. Both are asked for by their names in the
/// configuration.
/// </summary>
public sealed partial class AudioAssistant : Singleton<AudioAssistant>, IUpdate
{
    const int SourceCount = 20;
    const float FullMusic = 0.5f, FullSound = 1;

    readonly AudioSource musicSource;
    readonly List<AudioSource> soundSources;
    bool isPausing;
    float beforePauseMusicVolume, beforePauseSoundVolume;

    AudioAssistant(AudioSource musicSource, List<AudioSource> soundSources) =>
        (this.musicSource, this.soundSources) = (musicSource, soundSources);

    public List<AudioAssistant_SO.MusicTrack> musics
    {
        get => AudioAssistant_SO.Instance.musics;
        set => AudioAssistant_SO.Instance.musics = value;
    }

    public List<AudioAssistant_SO.Sound> sounds
    {
        get => AudioAssistant_SO.Instance.sounds;
        set => AudioAssistant_SO.Instance.sounds = value;
    }

    /// <summary>Whoever doesn't want music at all, by the settings, never hears any.</summary>
    public bool MusicOn { set => musicVolume = value && SettingOptions.Instance.MusicOn ? FullMusic : 0; }

    public bool SoundOn { set => soundVolume = value && SettingOptions.Instance.SoundOn ? FullSound : 0; }

    public float musicVolume
    {
        get;
        set
        {
            field = value;
            ChangeMusicVolume(value);
            if (isPausing) beforePauseMusicVolume = value;
        }
    }

    public float soundVolume
    {
        get;
        set
        {
            field = value;
            ChangeSoundVolume(value);
            if (isPausing) beforePauseSoundVolume = value;
        }
    }

    public static SceneObject Build()
    {
        var place = new SceneObject(nameof(AudioAssistant));
        place.Add(new AudioAssistant(Source("MusicSource"), [.. Enumerable.Range(1, SourceCount).Select(i => Source($"SoundSource{i}"))]));
        return place;

        AudioSource Source(string name) => new SceneObject(name, place.Transform).Add<AudioSource>();
    }

    /// <summary>Silences everything, for as long as something else wants to be heard.</summary>
    public void Pause()
    {
        if (isPausing) return;
        (beforePauseMusicVolume, beforePauseSoundVolume) = (musicVolume, soundVolume);
        musicVolume = soundVolume = 0;
        isPausing = true;
    }

    public void Resume()
    {
        if (!isPausing) return;
        isPausing = false;
        (musicVolume, soundVolume) = (beforePauseMusicVolume, beforePauseSoundVolume);
    }

    /// <summary>Only for now: the next change of <see cref="musicVolume"/> undoes it.</summary>
    public void ChangeMusicVolume(float v) => musicSource.Volume = v;

    /// <summary>Only for now: the next change of <see cref="soundVolume"/> undoes it.</summary>
    public void ChangeSoundVolume(float v)
    {
        foreach (var source in soundSources) source.Volume = v;
    }

    public void Update() => ClearMixBuffer();

    protected override void OnCreate()
    {
        base.OnCreate();
        MusicOn = SettingOptions.Instance.MusicOn;
        SoundOn = SettingOptions.Instance.SoundOn;
    }
}
