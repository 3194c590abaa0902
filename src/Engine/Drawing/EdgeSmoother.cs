using System.Runtime.Intrinsics;

namespace Velkora.Engine.Drawing;

/// <summary>
/// Smooths the jagged edges of a finished picture by morphological anti-aliasing (MLAA). An edge is a run of pixels that differ
/// from their neighbours across the line between two rows or columns. Where a run ends in a step, the true edge passes through the
/// middle of that step, so each pixel along it takes on the colour from across the line, in proportion to the area that the true
/// edge cuts off.
/// </summary>
sealed unsafe class EdgeSmoother
{
    /// <summary>The number of extra pixels that must be readable after the end of a picture. Their values don't matter.</summary>
    public const int Padding = 8;

    /// <summary>The largest difference in any colour channel, from 0 to 255, that doesn't count as an edge yet.</summary>
    const byte Threshold = 14;

    int width, height, words;
    uint* from, to;

    /// <summary>One bit per pixel: whether it differs from the one below it, and from the one to its right.</summary>
    ulong[] below = [], beside = [];

    /// <summary>Writes a smoothed copy of a picture, which is stored row by row.</summary>
    public void Smooth(ReadOnlySpan<uint> picture, Span<uint> smoothed, int width, int height)
    {
        picture[..(width * height)].CopyTo(smoothed);
        fixed (uint* from = picture[..(width * height + Padding)], to = smoothed[..(width * height)])
        {
            this.from = from;
            this.to = to;
            Smooth(width, height);
        }
    }

    void Smooth(int width, int height)
    {
        (this.width, this.height, words) = (width, height, (width + 63) / 64);
        if (below.Length < words * height) (below, beside) = (new ulong[words * height], new ulong[words * height]);
        for (int y = 0; y < height; y++) FindEdges(y);
        for (int y = 0; y < height; y++)
        {
            SmoothHorizontalEdges(y);
            SmoothVerticalEdges(y);
        }
    }

    void FindEdges(int y)
    {
        var row = from + y * width;
        for (int word = 0; word < words; word++)
        {
            ulong down = 0, right = 0;
            for (int x = word * 64, bit = 0; bit < 64 && x < width; x += 8, bit += 8)
            {
                var here = Vector256.Load((byte*)(row + x));
                if (y < height - 1) down |= (ulong)Differing(here, Vector256.Load((byte*)(row + x + width))) << bit;
                right |= (ulong)Differing(here, Vector256.Load((byte*)(row + x + 1))) << bit;
            }
            int left = width - word * 64;
            below[y * words + word] = left >= 64 ? down : down & (1ul << left) - 1;
            beside[y * words + word] = left > 64 ? right : right & (1ul << left - 1) - 1;
        }
    }

    /// <summary>Compares eight pairs of pixels, and returns one bit for each pair that differs.</summary>
    static uint Differing(Vector256<byte> some, Vector256<byte> others)
    {
        var differences = Vector256.Max(some, others) - Vector256.Min(some, others);
        var edges = Vector256.GreaterThan(differences, Vector256.Create(Threshold)).AsUInt32();
        return ~Vector256.Equals(edges & Vector256.Create(0x00FFFFFFu), default).ExtractMostSignificantBits() & 0xFF;
    }

    void SmoothHorizontalEdges(int y)
    {
        for (int x = 0; x < width; x++)
        {
            ulong rest = below[y * words + x / 64] >> x;
            if (rest == 0)
            {
                x |= 63;
                continue;
            }
            x += BitOperations.TrailingZeroCount(rest);
            int first = x;
            while (x < width && Has(below, x, y)) x++;
            Smooth(first + y * width, x - first, along: 1, across: width,
                (Has(beside, first - 1, y), Has(beside, first - 1, y + 1)), (Has(beside, x - 1, y), Has(beside, x - 1, y + 1)));
        }
    }

    void SmoothVerticalEdges(int y)
    {
        for (int word = 0; word < words; word++)
        {
            ulong begin = beside[y * words + word] & ~(y > 0 ? beside[(y - 1) * words + word] : 0);
            for (; begin != 0; begin &= begin - 1)
            {
                int x = word * 64 + BitOperations.TrailingZeroCount(begin), last = y;
                while (Has(beside, x, last + 1)) last++;
                Smooth(x + y * width, last + 1 - y, along: width, across: 1,
                    (Has(below, x, y - 1), Has(below, x + 1, y - 1)), (Has(below, x, last), Has(below, x + 1, last)));
            }
        }
    }

    /// <summary>
    /// Smooths one run. Each tuple says whether there is a step on this side of the line, and across it, at that end of the run.
    /// </summary>
    void Smooth(int first, int length, int along, int across, (bool Here, bool Beyond) atFirst, (bool Here, bool Beyond) atLast)
    {
        bool stepsAtFirst = atFirst.Here != atFirst.Beyond, stepsAtLast = atLast.Here != atLast.Beyond;
        float reach = stepsAtFirst && stepsAtLast ? length / 2f : length;
        if (stepsAtFirst) Slope(first, along, across, atFirst.Beyond, reach);
        if (stepsAtLast) Slope(first + (length - 1) * along, -along, across, atLast.Beyond, reach);
    }

    /// <summary>
    /// Blends the pixels along a true edge that starts in the middle of the step at this pixel, and meets the line after
    /// <paramref name="reach"/> pixels.
    /// </summary>
    void Slope(int pixel, int along, int across, bool beyond, float reach)
    {
        if (beyond) (pixel, across) = (pixel + across, -across);
        for (int i = 0; i < reach; i++, pixel += along)
            Mix(pixel, pixel + across, i + 1 <= reach ? 0.5f - (i + 0.5f) / (2 * reach) : (reach - i) * (reach - i) / (4 * reach));
    }

    void Mix(int pixel, int other, float share)
    {
        byte* own = (byte*)(from + pixel), added = (byte*)(from + other), mixed = (byte*)(to + pixel);
        int weight = (int)(share * 256);
        for (int i = 0; i < 3; i++) mixed[i] = (byte)Math.Clamp(mixed[i] + (added[i] - own[i]) * weight / 256, 0, 255);
    }

    bool Has(ulong[] edges, int x, int y) => (uint)x < (uint)width && (uint)y < (uint)height && (edges[y * words + x / 64] >> x & 1) != 0;
}
