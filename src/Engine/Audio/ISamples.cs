namespace Velkora.Engine.Audio;

/// <summary>The samples of a sound in playing order, those of its channels side by side.</summary>
interface ISamples
{
    /// <summary>Fills as much as there is, and says how much that was: 0 at the end.</summary>
    int Read(Span<short> into);

    /// <summary>Goes on at another moment, counted in samples of one channel.</summary>
    void Seek(int moment);
}

/// <summary>Samples that lie ready in memory, shared by all who play them.</summary>
sealed class ReadySamples(short[] samples, int channels) : ISamples
{
    int at;

    public int Read(Span<short> into)
    {
        int count = Math.Min(into.Length, samples.Length - at);
        samples.AsSpan(at, count).CopyTo(into);
        at += count;
        return count;
    }

    public void Seek(int moment) => at = Math.Min(moment * channels, samples.Length);
}
