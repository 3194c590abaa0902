namespace Velkora.Game.Ui;

/// <summary>
/// Plays music, one track at a time, and up to twenty sound effects at once. Both go by their names in the configuration.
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

    /// <summary>Switches the music on or off. It stays off if the player has switched it off in the settings.</summary>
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

    /// <summary>Mutes everything until <see cref="Resume"/>, so that something else can be heard.</summary>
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

    /// <summary>Changes the volume until <see cref="musicVolume"/> is next set.</summary>
    public void ChangeMusicVolume(float v) => musicSource.Volume = v;

    /// <summary>Changes the volume until <see cref="soundVolume"/> is next set.</summary>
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
