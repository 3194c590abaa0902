namespace Velkora.Engine.Audio;

/// <summary>A sound that can be played, many times at once. Short ones are decoded once, music while it plays.</summary>
public sealed class Sound
{
    const double LongestReady = 5;

    readonly Func<ISamples> open;

    /// <summary>A sound made of plain samples, those of its channels side by side.</summary>
    public Sound(string name, int rate, int channels, short[] samples)
        : this(name, rate, channels, samples.Length / channels, () => new ReadySamples(samples, channels), isEncoded: false) { }

    Sound(string name, int rate, int channels, int count, Func<ISamples> open, bool isEncoded)
    {
        (Name, Rate, Channels, Count, IsEncoded) = (name, rate, channels, count, isEncoded);
        this.open = open;
    }

    public string Name { get; }

    /// <summary>Samples a second, in each channel.</summary>
    public int Rate { get; }

    public int Channels { get; }

    /// <summary>In seconds.</summary>
    public double Length => (double)Count / Rate;

    /// <summary>Samples in each channel.</summary>
    internal int Count { get; }

    /// <summary>It is decoded anew each time it plays.</summary>
    internal bool IsEncoded { get; }

    /// <summary>Reads an Ogg file with Opus in it, or a WAV file.</summary>
    public static Sound Read(string name, byte[] file)
    {
        try
        {
            if (!file.AsSpan().StartsWith("OggS"u8)) return WaveFile.Read(name, file);
            var opus = new OpusFile(file);
            var sound = new Sound(name, OpusFile.Rate, opus.Channels, opus.Count, () => new OpusSamples(opus), isEncoded: true);
            return sound.Length > LongestReady ? sound : sound.Decode();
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
