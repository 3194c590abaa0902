using SDL;
using static SDL.SDL3;

namespace Velkora.Engine.Audio;

/// <summary>A voice with a stream of samples, which the system's audio device mixes with the others.</summary>
sealed unsafe class SdlVoice : Voice
{
    /// <summary>How many seconds are buffered in the stream, so that the sound doesn't stutter when the game is busy.</summary>
    const float Ahead = 1;

    readonly Lock gate = new();
    readonly int start;
    SDL_AudioStream* stream;
    ISamples? samples;
    long given;
    bool isStopped;

    public SdlVoice(Sound sound, float volume, float pitch, bool loop, double start) : base(sound, volume, pitch, loop)
    {
        this.start = (int)(Math.Clamp(start, 0, sound.Length) * sound.Rate);
        var format = new SDL_AudioSpec { format = SDL_AudioFormat.SDL_AUDIO_S16LE, channels = sound.Channels, freq = sound.Rate };
        stream = SDL_CreateAudioStream(&format, &format);
        Change();
        if (!sound.IsEncoded) Fill();
    }

    /// <summary>The device that plays it. Until there is one, the voice waits.</summary>
    public SDL_AudioDeviceID Device
    {
        get;
        set
        {
            field = value;
            Change();
        }
    }

    /// <summary>True once the stream has the whole rest of the sound, or the voice was stopped.</summary>
    public bool IsFullyBuffered { get; private set; }

    public override bool IsPlaying => !isStopped && IsHeard;

    /// <summary>True until the last sample has been played, even after the voice was stopped.</summary>
    public bool IsHeard => stream != null && !(IsFullyBuffered && SDL_GetAudioStreamAvailable(stream) == 0);

    public override double Position
    {
        get { lock (gate) return stream == null ? 0 : (double)Reached / Sound.Rate; }
    }

    int FrameSize => Sound.Channels * sizeof(short);

    int Reached
    {
        get
        {
            long heard = start + given - SDL_GetAudioStreamQueued(stream) / FrameSize;
            return (int)(IsLoop ? heard % Sound.Count : heard);
        }
    }

    /// <summary>Fades out within a hundredth of a second, because a sound that is cut off clicks.</summary>
    public override void Stop()
    {
        lock (gate)
        {
            if (isStopped || stream == null) return;
            isStopped = IsFullyBuffered = true;
            if (Volume == 0 || SDL_GetAudioStreamDevice(stream) == 0)
            {
                Destroy();
                return;
            }
            Span<short> rest = stackalloc short[Sound.Rate / 100 * Sound.Channels];
            SDL_LockAudioStream(stream);
            rest = rest[..Sound.Open(Reached).Read(rest)];
            for (int i = 0; i < rest.Length; i++) rest[i] = (short)(rest[i] * (rest.Length - i) / rest.Length);
            SDL_ClearAudioStream(stream);
            Put(rest);
            SDL_FlushAudioStream(stream);
            SDL_UnlockAudioStream(stream);
        }
    }

    /// <summary>Destroys the stream, along with anything still buffered in it.</summary>
    public void Destroy()
    {
        lock (gate)
        {
            isStopped = IsFullyBuffered = true;
            SDL_DestroyAudioStream(stream);
            stream = null;
        }
    }

    /// <summary>Fills the stream with what it needs for the next second. Can be called on any thread.</summary>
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
        lock (gate) return !IsFullyBuffered && SDL_GetAudioStreamQueued(stream) < Ahead * Math.Max(1, Pitch) * Sound.Rate * FrameSize;
    }

    void Give(ReadOnlySpan<short> some)
    {
        lock (gate)
        {
            if (IsFullyBuffered) return;
            Put(some);
            given += some.Length / Sound.Channels;
            if (some.Length > 0) return;
            SDL_FlushAudioStream(stream);
            IsFullyBuffered = true;
        }
    }

    void Put(ReadOnlySpan<short> some)
    {
        fixed (short* first = some) SDL_PutAudioStreamData(stream, (nint)first, some.Length * sizeof(short));
    }
}
