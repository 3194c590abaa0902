using System.Buffers.Binary;
using Concentus;
using Concentus.Structs;

namespace Velkora.Engine.Audio;

/// <summary>An Ogg Opus file, split into its packets, which are still encoded.</summary>
sealed class OpusFile
{
    public const int Rate = 48000;

    public OpusFile(ReadOnlyMemory<byte> file)
    {
        var packets = SplitPackets(file, out long end);
        var head = packets[0].Span;
        if (!head.StartsWith("OpusHead"u8)) throw new InvalidDataException("it contains no Opus audio");
        Channels = head[9];
        PreSkip = BinaryPrimitives.ReadUInt16LittleEndian(head[10..]);
        Gain = BinaryPrimitives.ReadInt16LittleEndian(head[16..]);
        Count = (int)(end - PreSkip);
        Packets = [.. packets.Skip(2)];
        Starts = new int[Packets.Length + 1];
        for (int i = 0; i < Packets.Length; i++) Starts[i + 1] = Starts[i] + OpusPacketInfo.GetNumSamples(Packets[i].Span, Rate);
    }

    public int Channels { get; }

    /// <summary>The number of samples per channel.</summary>
    public int Count { get; }

    /// <summary>The number of samples at the start that only warm up the decoder and are never heard.</summary>
    public int PreSkip { get; }

    /// <summary>How much louder the file must be played, in 1/256 dB.</summary>
    public int Gain { get; }

    public ReadOnlyMemory<byte>[] Packets { get; }

    /// <summary>The first sample of each packet, followed by the end of the last packet.</summary>
    public int[] Starts { get; }

    /// <summary>
    /// Splits a file into packets. Each page lists the sizes of its packets in pieces of 255 bytes; a smaller piece ends a packet.
    /// </summary>
    static List<ReadOnlyMemory<byte>> SplitPackets(ReadOnlyMemory<byte> file, out long end)
    {
        var packets = new List<ReadOnlyMemory<byte>>();
        ReadOnlyMemory<byte> begun = default;
        end = 0;
        for (int at = 0; at < file.Length;)
        {
            var page = file.Span[at..];
            if (!page.StartsWith("OggS"u8)) throw new InvalidDataException("a page has no valid header");
            if (BinaryPrimitives.ReadInt64LittleEndian(page[6..]) is var reached and >= 0) end = reached;
            var pieces = page.Slice(27, page[26]);
            at += 27 + pieces.Length;
            int size = 0;
            foreach (byte piece in pieces)
            {
                size += piece;
                if (piece == 255) continue;
                packets.Add(Join(begun, file.Slice(at, size)));
                begun = default;
                at += size;
                size = 0;
            }
            if (size == 0) continue;
            begun = Join(begun, file.Slice(at, size));
            at += size;
        }
        return packets;
    }

    static ReadOnlyMemory<byte> Join(ReadOnlyMemory<byte> first, ReadOnlyMemory<byte> second) =>
        first.IsEmpty ? second : (byte[])[.. first.Span, .. second.Span];
}

/// <summary>Decodes an Opus file while it plays.</summary>
sealed class OpusSamples : ISamples
{
    /// <summary>
    /// How many samples before its target the decoder must start after a jump, to sound as if it had played from the start.
    /// </summary>
    const int WarmUp = OpusFile.Rate * 80 / 1000;

    const int MaxPacketSamples = OpusFile.Rate * 120 / 1000;

    readonly OpusFile file;
    readonly IOpusDecoder decoder;
    readonly short[] decoded;
    int packet, from, to, left;

    static OpusSamples() => OpusCodecFactory.AttemptToUseNativeLibrary = false;

    public OpusSamples(OpusFile file)
    {
        this.file = file;
        decoder = OpusCodecFactory.CreateDecoder(OpusFile.Rate, file.Channels);
        decoder.Gain = file.Gain;
        decoded = new short[MaxPacketSamples * file.Channels];
    }

    public int Read(Span<short> into)
    {
        int read = 0;
        while (read < into.Length && (from < to || Decode()))
        {
            int count = Math.Min(into.Length - read, to - from);
            decoded.AsSpan(from, count).CopyTo(into[read..]);
            from += count;
            read += count;
        }
        return read;
    }

    public void Seek(int position)
    {
        decoder.ResetState();
        int first = Math.Min(position, file.Count) + file.PreSkip;
        packet = Array.BinarySearch(file.Starts, Math.Max(0, first - WarmUp));
        if (packet < 0) packet = ~packet - 1;
        int skip = (first - file.Starts[packet]) * file.Channels;
        left = skip + (file.Count + file.PreSkip - first) * file.Channels;
        from = to = 0;
        while (skip > 0 && Decode())
        {
            from = Math.Min(skip, to);
            skip -= from;
        }
    }

    /// <summary>Decodes the next packet. The last one may reach beyond the end of the sound; that part is dropped.</summary>
    bool Decode()
    {
        if (left == 0 || packet == file.Packets.Length) return false;
        from = 0;
        to = Math.Min(left, decoder.Decode(file.Packets[packet++].Span, decoded, MaxPacketSamples) * file.Channels);
        left -= to;
        return to > 0;
    }
}
