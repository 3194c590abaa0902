using SDL;
using static SDL.SDL3;

namespace Velkora.Engine.Audio;

/// <summary>Plays on the system's sound device. Without one it plays in silence.</summary>
public sealed unsafe class SdlMixer : AudioMixer
{
    /// <summary>How often the voices get more of what they play: long before they run dry.</summary>
    const int RefillMilliseconds = 200;

    /// <summary>When more sounds than this play at once, all get softer, so that together they aren't distorted.</summary>
    const float Crowd = 10;

    readonly List<SdlVoice> voices = [];
    readonly Lock refilling = new();
    readonly Timer refills;
    SDL_AudioDeviceID device;

    public SdlMixer() => refills = new Timer(_ => FillVoices());

    /// <summary>How loud the device plays: 1, or less in a crowd.</summary>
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

    /// <summary>Begins to be heard, with all that already plays. Only the thread of the window may call it.</summary>
    public void Open(Log log)
    {
        if (!TryOpen())
        {
            log.Warning("There is no sound device: the game plays in silence");
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy"u8);
            if (!TryOpen()) log.Error($"Sounds can't be played: {SDL_GetError()}");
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

    /// <summary>Fits the gain to the sounds that still play. Each frame asks, so that the music is back once a crowd has gone.</summary>
    public void Balance()
    {
        float gain = MathF.Min(1, MathF.Sqrt(Crowd / voices.Count(voice => voice.IsHeard)));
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
        // Trying in vain would fill the terminal with complaints.
        bool isInVain = SDL_GetCurrentAudioDriver() == "alsa" && !Directory.Exists("/dev/snd");
        device = isInVain ? 0 : SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null);
        if (device != 0) return true;
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        return false;
    }

    /// <summary>Asks only once: a voice may fall silent at any moment, and one that goes must be destroyed.</summary>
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
            SdlVoice[] hungry;
            lock (voices)
            {
                hungry = [.. voices.Where(voice => !voice.IsFullyBuffered)];
                if (hungry.Length == 0) refills.Change(Timeout.Infinite, Timeout.Infinite);
            }
            foreach (var voice in hungry) voice.Fill();
        }
    }
}
