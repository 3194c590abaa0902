namespace Velkora.Engine.Audio;

/// <summary>
/// A sound that can be played many times at once. Short sounds are decoded once, longer ones such as music while they play.
/// </summary>
public sealed class Sound
{
    /// <summary>The length, in seconds, up to which a sound is decoded only once and then kept in memory.</summary>
    const double MaxDecodedSeconds = 5;

    readonly Func<ISamples> open;

    /// <summary>Creates a sound from decoded samples, with the channels interleaved.</summary>
    public Sound(string name, int rate, int channels, short[] samples)
        : this(name, rate, channels, samples.Length / channels, () => new DecodedSamples(samples, channels), isEncoded: false) { }

    Sound(string name, int rate, int channels, int count, Func<ISamples> open, bool isEncoded)
    {
        (Name, Rate, Channels, Count, IsEncoded) = (name, rate, channels, count, isEncoded);
        this.open = open;
    }

    public string Name { get; }

    /// <summary>The number of samples per second in each channel.</summary>
    public int Rate { get; }

    public int Channels { get; }

    /// <summary>The length in seconds.</summary>
    public double Length => (double)Count / Rate;

    /// <summary>The number of samples per channel.</summary>
    internal int Count { get; }

    /// <summary>Whether it is kept encoded, and decoded each time it plays.</summary>
    internal bool IsEncoded { get; }

    /// <summary>Reads an Ogg Opus file or a WAV file.</summary>
    public static Sound Read(string name, byte[] file)
    {
        try
        {
            if (!file.AsSpan().StartsWith("OggS"u8)) return WaveFile.Read(name, file);
            var opus = new OpusFile(file);
            var sound = new Sound(name, OpusFile.Rate, opus.Channels, opus.Count, () => new OpusSamples(opus), isEncoded: true);
            return sound.Length > MaxDecodedSeconds ? sound : sound.Decode();
        }
        catch (Exception error)
        {
            throw new InvalidDataException($"The sound {name} can't be read: {error.Message}", error);
        }
    }

    internal ISamples Open(int from)
    {
        var samples = open();
        samples.Seek(from);
        return samples;
    }

    Sound Decode()
    {
        var samples = new short[Count * Channels];
        var from = Open(0);
        for (int at = 0, read; (read = from.Read(samples.AsSpan(at))) > 0;) at += read;
        return new(Name, Rate, Channels, samples);
    }
}
