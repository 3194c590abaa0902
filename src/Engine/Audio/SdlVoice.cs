using SDL;
using static SDL.SDL3;

namespace Velkora.Engine.Audio;

/// <summary>A stream of samples that the system's sound device mixes with the others.</summary>
sealed unsafe class SdlVoice : Voice
{
    /// <summary>So many seconds wait in the stream, so that no busy moment of the game is heard.</summary>
    const float Ahead = 1;

    readonly Lock gate = new();
    readonly int start;
    SDL_AudioStream* stream;
    ISamples? samples;
    long given;

    public SdlVoice(Sound sound, float volume, float pitch, bool loop, double start) : base(sound, volume, pitch, loop)
    {
        this.start = (int)(Math.Clamp(start, 0, sound.Length) * sound.Rate);
        var format = new SDL_AudioSpec { format = SDL_AudioFormat.SDL_AUDIO_S16LE, channels = sound.Channels, freq = sound.Rate };
        stream = SDL_CreateAudioStream(&format, &format);
        Change();
        if (!sound.IsPacked) Fill();
    }

    /// <summary>Where it is heard. Until there is one, it waits.</summary>
    public SDL_AudioDeviceID Device
    {
        get;
        set
        {
            field = value;
            Change();
        }
    }

    /// <summary>True once the whole rest of the sound waits in the stream, or nobody wants to hear it any more.</summary>
    public bool HasAll { get; private set; }

    public override bool IsPlaying => stream != null && !(HasAll && SDL_GetAudioStreamAvailable(stream) == 0);

    public override double Position
    {
        get
        {
            lock (gate)
            {
                if (stream == null) return 0;
                long heard = start + given - SDL_GetAudioStreamQueued(stream) / FrameSize;
                return (double)(IsLoop ? heard % Sound.Count : heard) / Sound.Rate;
            }
        }
    }

    int FrameSize => Sound.Channels * sizeof(short);

    public override void Stop()
    {
        lock (gate)
        {
            HasAll = true;
            SDL_DestroyAudioStream(stream);
            stream = null;
        }
    }

    /// <summary>Gives the stream what it needs for the next second. Runs on any thread.</summary>
    public void Fill()
    {
        samples ??= Sound.Open(start);
        Span<short> some = stackalloc short[4096];
        while (NeedsMore())
        {
            int count = samples.Read(some);
            if (count == 0 && IsLoop)
            {
                samples.Seek(0);
                count = samples.Read(some);
            }
            Give(some[..count]);
        }
    }

    protected override void Change()
    {
        if (stream == null) return;
        SDL_SetAudioStreamGain(stream, Volume);
        SDL_SetAudioStreamFrequencyRatio(stream, Pitch);
        if (IsPaused) SDL_UnbindAudioStream(stream);
        else if (SDL_GetAudioStreamDevice(stream) == 0) SDL_BindAudioStream(Device, stream);
    }

    bool NeedsMore()
    {
        lock (gate) return !HasAll && SDL_GetAudioStreamQueued(stream) < Ahead * Math.Max(1, Pitch) * Sound.Rate * FrameSize;
    }

    void Give(ReadOnlySpan<short> some)
    {
        lock (gate)
        {
            if (stream == null) return;
            fixed (short* first = some) SDL_PutAudioStreamData(stream, (nint)first, some.Length * sizeof(short));
            given += some.Length / Sound.Channels;
            if (some.Length > 0) return;
            SDL_FlushAudioStream(stream);
            HasAll = true;
        }
    }
}
