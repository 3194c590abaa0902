namespace Velkora.Game.Ui;

public sealed partial class AudioAssistant
{
    /// <summary>
    /// These are seconds, but also fractions of the volume: the old music drops to a tenth at once and fades out from there, and
    /// the new music fades in to three tenths and then jumps to full volume. That is intended.
    /// </summary>
    const float FadeOut = 0.1f, FadeIn = 0.3f;

    string? currentMusic;
    Routine? crossFade, volumeChange;

    /// <summary>
    /// Changes to one of the tracks whose names start with this one, at random. Returns its length in seconds, or 0 if there
    /// is none or if this very track is playing.
    /// </summary>
    public float PlayMusic(string musicName)
    {
        if (musicName == currentMusic) return 0;
        var matches = musics.FindAll(track => track.name.StartsWith(musicName, StringComparison.Ordinal));
        if (matches.Count == 0) return 0;
        var chosen = variants.Pick(matches);
        currentMusic = chosen.name;
        var clip = AddressableUtil.LoadAsset(chosen.trackRef);
        crossFade?.Stop();
        crossFade = StartRoutine(CrossFade(clip));
        return (float)(clip?.Length ?? 0);
    }

    /// <summary>Gradually moves the music to another volume. Music that is switched off stays off.</summary>
    public void ChangeMusicVolumeTo(float v)
    {
        volumeChange?.Stop();
        volumeChange = StartRoutine(Steps());

        IEnumerator Steps()
        {
            while (musicVolume > 0 && musicSource.Volume != v)
            {
                float step = 3 * Runtime.Clock.Delta;
                musicSource.Volume += Math.Clamp(v - musicSource.Volume, -step, step);
                yield return null;
            }
            if (musicVolume > 0) musicVolume = v;
        }
    }

    IEnumerator CrossFade(Sound? next)
    {
        if (musicSource.IsPlaying)
            for (float time = FadeOut; time > 0; time -= Runtime.Clock.RealDelta)
            {
                musicSource.Volume = time * musicVolume;
                yield return null;
            }
        musicSource.Stop();
        if (next == null) yield break;

        musicSource.Volume = 0;
        musicSource.Play(next, isLoop: true);
        for (float time = 0; time < FadeIn; time += Runtime.Clock.RealDelta)
        {
            musicSource.Volume = time * musicVolume;
            yield return null;
        }
        musicSource.Volume = musicVolume;
    }
}
