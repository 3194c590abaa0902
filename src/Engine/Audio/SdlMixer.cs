using SDL;
using static SDL.SDL3;

namespace Velkora.Engine.Audio;

/// <summary>Plays sounds on the system's audio device, or silently if there is none.</summary>
public sealed unsafe class SdlMixer : AudioMixer
{
    /// <summary>The time between two refills of the voices' buffers, in milliseconds. A full buffer lasts much longer.</summary>
    const int RefillMilliseconds = 200;

    /// <summary>When more sounds than this play at once, all become quieter, so that their sum isn't distorted.</summary>
    const float SoundsAtFullVolume = 10;

    readonly List<SdlVoice> voices = [];
    readonly Lock refilling = new();
    readonly Timer refills;
    SDL_AudioDeviceID device;

    public SdlMixer() => refills = new Timer(_ => FillVoices());

    /// <summary>The volume of the device: 1, or less while many sounds play at once.</summary>
    public float Gain { get; private set; } = 1;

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

    /// <summary>
    /// Opens the audio device, and makes everything that is already playing audible. Must be called on the window's thread.
    /// </summary>
    public void Open(Log log)
    {
        if (!TryOpen())
        {
            log.Warning("No sound device was found, so the game runs without sound");
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy"u8);
            if (!TryOpen()) log.Error($"Sound can't be played: {SDL_GetError()}");
        }
        foreach (var voice in voices) voice.Device = device;
    }

    public override Voice Play(Sound sound, float volume = 1, float pitch = 1, bool loop = false, double start = 0)
    {
        var voice = new SdlVoice(sound, volume, pitch, loop, start) { Device = device };
        lock (voices)
        {
            voices.RemoveAll(DropSilent);
            voices.Add(voice);
        }
        Balance();
        if (!voice.IsFullyBuffered) refills.Change(0, RefillMilliseconds);
        return voice;
    }

    /// <summary>
    /// Adjusts the gain to the number of sounds that are still playing. Called every frame, so that the music gets its volume
    /// back once many others have ended.
    /// </summary>
    public void Balance()
    {
        float gain = MathF.Min(1, MathF.Sqrt(SoundsAtFullVolume / voices.Count(voice => voice.IsHeard)));
        if (Gain != gain) SDL_SetAudioDeviceGain(device, Gain = gain);
    }

    public override void Dispose()
    {
        refills.Dispose();
        lock (voices)
            foreach (var voice in voices) voice.Destroy();
        if (device == 0) return;
        SDL_CloseAudioDevice(device);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    bool TryOpen()
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)) return false;
        // ALSA without any sound devices would fill the terminal with error messages.
        bool isAlsaWithoutDevice = SDL_GetCurrentAudioDriver() == "alsa" && !Directory.Exists("/dev/snd");
        device = isAlsaWithoutDevice ? 0 : SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null);
        if (device != 0) return true;
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        return false;
    }

    /// <summary>
    /// Destroys a voice if it has ended, and returns true in that case. It checks only once, because a voice may end at any
    /// moment, and none may be removed without being destroyed.
    /// </summary>
    static bool DropSilent(SdlVoice voice)
    {
        if (voice.IsHeard) return false;
        voice.Destroy();
        return true;
    }

    void FillVoices()
    {
        lock (refilling)
        {
            SdlVoice[] filling;
            lock (voices)
            {
                filling = [.. voices.Where(voice => !voice.IsFullyBuffered)];
                if (filling.Length == 0) refills.Change(Timeout.Infinite, Timeout.Infinite);
            }
            foreach (var voice in filling) voice.Fill();
        }
    }
}
