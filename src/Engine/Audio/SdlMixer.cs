using SDL;
using static SDL.SDL3;

namespace Velkora.Engine.Audio;

/// <summary>Plays on the system's sound device, which is opened with the first sound. Without one it plays in silence.</summary>
public sealed unsafe class SdlMixer : AudioMixer
{
    /// <summary>How often the voices get more of what they play: long before they run dry.</summary>
    const int RefillMilliseconds = 200;

    readonly List<SdlVoice> voices = [];
    readonly Lock refilling = new();
    SDL_AudioDeviceID device;
    Timer? refills;

    public override bool IsPaused
    {
        get;
        set
        {
            field = value;
            if (value) SDL_PauseAudioDevice(device);
            else SDL_ResumeAudioDevice(device);
        }
    }

    public override Voice Play(Sound sound, float volume = 1, float pitch = 1, bool loop = false, double start = 0)
    {
        if (refills == null) OpenDevice();
        var voice = new SdlVoice(device, sound, volume, pitch, loop, start);
        lock (voices)
        {
            foreach (var each in voices)
                if (!each.IsPlaying) each.Stop();
            voices.RemoveAll(each => !each.IsPlaying);
            voices.Add(voice);
        }
        if (!voice.HasAll) refills!.Change(0, RefillMilliseconds);
        return voice;
    }

    public override void Dispose()
    {
        if (refills == null) return;
        refills.Dispose();
        lock (voices)
            foreach (var voice in voices) voice.Stop();
        SDL_CloseAudioDevice(device);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    void OpenDevice()
    {
        refills = new Timer(_ => FillVoices());
        if (TryOpen()) return;
        var log = Runtime.Current.Log;
        log.Warning($"There is no sound device ({SDL_GetError()}): the game plays in silence");
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy"u8);
        if (!TryOpen()) log.Error($"Sounds can't be played: {SDL_GetError()}");
    }

    bool TryOpen()
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)) return false;
        device = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null);
        if (device != 0) return true;
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        return false;
    }

    void FillVoices()
    {
        lock (refilling)
        {
            SdlVoice[] hungry;
            lock (voices)
            {
                hungry = [.. voices.Where(voice => !voice.HasAll)];
                if (hungry.Length == 0) refills!.Change(Timeout.Infinite, Timeout.Infinite);
            }
            foreach (var voice in hungry) voice.Fill();
        }
    }
}
