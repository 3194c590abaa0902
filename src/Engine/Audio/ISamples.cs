namespace Velkora.Engine.Audio;

/// <summary>The samples of a sound in playing order, with its channels interleaved.</summary>
interface ISamples
{
    /// <summary>Reads as many samples as there are, up to the length of the span. Returns their number, which is 0 at the end.</summary>
    int Read(Span<short> into);

    /// <summary>Continues from another position, in samples per channel.</summary>
    void Seek(int position);
}

/// <summary>Decoded samples in memory, shared by everything that plays them.</summary>
sealed class DecodedSamples(short[] samples, int channels) : ISamples
{
    int at;

    public int Read(Span<short> into)
    {
        int count = Math.Min(into.Length, samples.Length - at);
        samples.AsSpan(at, count).CopyTo(into);
        at += count;
        return count;
    }

    public void Seek(int position) => at = Math.Min(position * channels, samples.Length);
}
