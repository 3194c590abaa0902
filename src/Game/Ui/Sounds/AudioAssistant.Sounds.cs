namespace Velkora.Game.Ui;

public sealed partial class AudioAssistant
{
    /// <summary>
    /// The length of the periods of real time in which each sound can start only once, in seconds. This keeps twenty coins that
    /// land together from making a din.
    /// </summary>
    const float mixBufferClearDelay = 0.2f;

    readonly List<string> mixBuffer = [];
    readonly RandomSource variants = new(1); // a separate one, so that sounds don't affect the game's own random numbers
    float mixBufferTime;

    /// <param name="clipIndex">The index of one of the sound's clips. If there is no such clip, a random one is played.</param>
    public static void PlaySound(string clip, int clipIndex = -1) =>
        Instance?.LoadClip(clip, clipIndex, (source, sound) => source.Play(sound));

    /// <summary>Plays a clip. Returns its length in seconds, or 0 if it isn't played.</summary>
    public static float PlaySound(Sound? clip, bool isLoop)
    {
        if (clip == null || Instance?.TakeSource(clip.Name) is not { } source) return 0;
        source.Play(clip, isLoop);
        return (float)clip.Length;
    }

    /// <summary>Repeats a sound while the condition holds, for at most this many seconds of game time. -1 means no limit.</summary>
    public static void PlaySoundWhile(string clip, Func<bool> whileCondition, float maxDuration = -1) =>
        Instance?.LoadClip(clip, -1, (source, sound) => Instance?.PlayWhile(source, sound, whileCondition, maxDuration));

    public static void PlaySoundWhile(Sound? clip, Func<bool> whileCondition, float maxDuration = -1)
    {
        if (clip != null && Instance?.TakeSource(clip.Name) is { } source) Instance.PlayWhile(source, clip, whileCondition, maxDuration);
    }

    public static void PlaySoundWithPitch(string clip, float pitch) =>
        Instance?.LoadClip(clip, -1, (source, sound) => source.Play(sound, pitch: pitch));

    public void PlaySoundAtTime(string clip, float timeStart) =>
        LoadClip(clip, -1, (source, sound) => source.Play(sound, timeStart: Math.Clamp(timeStart, 0, (float)sound.Length)));

    public void PlaySelected() => PlaySound("Select");

    public void ShotDelay(string clip, float delay)
    {
        StartRoutine(Shot());

        IEnumerator Shot()
        {
            yield return Wait.Seconds(delay);
            PlaySound(clip);
        }
    }

    public void StopSound()
    {
        foreach (var source in soundSources) source.Stop();
    }

    /// <summary>Stops the first source that is playing the clip with this name.</summary>
    public void StopSound(string clip) => soundSources.Find(source => source.IsPlaying && source.ClipName == clip)?.Stop();

    /// <summary>Loads a clip of the sound and plays it, if a source is free by then.</summary>
    void LoadClip(string key, int clipIndex, Action<AudioSource, Sound> play)
    {
        if (SceneLoader.Instance is { curScene: SceneName.None } || mixBuffer.Contains(key)) return;
        if (sounds.Find(each => each.fullName == key) is not { clipRefs: { Count: > 0 } clips }) return;
        var clip = clipIndex >= 0 && clipIndex < clips.Count ? clips[clipIndex] : variants.Pick(clips);
        StartRoutine(AddressableUtil.LoadAssetAsync(clip, sound =>
        {
            if (TakeSource(key) is { } source) play(source, sound);
        }));
    }

    AudioSource? TakeSource(string name)
    {
        if (mixBuffer.Contains(name) || soundSources.Find(source => !source.IsPlaying) is not { } free) return null;
        mixBuffer.Add(name);
        return free;
    }

    void PlayWhile(AudioSource source, Sound clip, Func<bool> condition, float maxDuration)
    {
        StartRoutine(Steps());

        IEnumerator Steps()
        {
            if (!condition()) yield break;
            var voice = source.Play(clip, isLoop: true);
            try
            {
                bool IsInTime(float time) => maxDuration == -1 || time < maxDuration;
                for (float time = 0; voice.IsPlaying && condition() && IsInTime(time); time += Runtime.Clock.Delta)
                    yield return null;
            }
            finally { voice.Stop(); }
        }
    }

    void ClearMixBuffer()
    {
        if (mixBufferTime >= mixBufferClearDelay)
        {
            mixBuffer.Clear();
            mixBufferTime = 0;
        }
        mixBufferTime += Runtime.Clock.RealDelta;
    }
}
