using System.Buffers.Binary;
using Concentus;
using Concentus.Enums;

namespace Velkora.Engine.Audio;

/// <summary>Encodes samples as an Ogg Opus file, which <see cref="Sound.Read"/> can load.</summary>
public sealed class OpusWriter
{
    const int Frame = OpusFile.Rate / 50, MaxPieces = 255;
    const byte First = 2, Last = 4;

    readonly Stream file;
    readonly MemoryStream packets = new();
    readonly List<byte> pieces = [];
    int pages;

    OpusWriter(Stream file) => this.file = file;

    /// <param name="samples">48,000 per second and channel, with the channels interleaved.</param>
    public static void Write(Stream file, ReadOnlySpan<short> samples, int channels, int bitsPerSecond = 96000)
    {
        var writer = new OpusWriter(file);
        var encoder = OpusCodecFactory.CreateEncoder(OpusFile.Rate, channels, OpusApplication.OPUS_APPLICATION_AUDIO);
        encoder.Bitrate = bitsPerSecond;
        int skipped = encoder.Lookahead, end = samples.Length / channels + skipped;

        var head = new byte[19];
        "OpusHead"u8.CopyTo(head);
        head[8] = 1;
        head[9] = (byte)channels;
        BinaryPrimitives.WriteUInt16LittleEndian(head.AsSpan(10), (ushort)skipped);
        BinaryPrimitives.WriteInt32LittleEndian(head.AsSpan(12), OpusFile.Rate);
        writer.Add(head);
        writer.EndPage(0, First);
        writer.Add("OpusTags\0\0\0\0\0\0\0\0"u8);
        writer.EndPage(0);

        var frame = new short[Frame * channels];
        var packet = new byte[1275 * 3];
        for (int at = 0; at < end; at += Frame)
        {
            frame.AsSpan().Clear();
            var rest = samples[Math.Min(at * channels, samples.Length)..];
            rest[..Math.Min(rest.Length, frame.Length)].CopyTo(frame);
            int size = encoder.Encode(frame, Frame, packet, packet.Length);
            if (writer.pieces.Count + size / 255 + 1 > MaxPieces) writer.EndPage(at);
            writer.Add(packet.AsSpan(0, size));
        }
        writer.EndPage(end, Last);
    }

    void Add(ReadOnlySpan<byte> packet)
    {
        packets.Write(packet);
        for (int left = packet.Length; left >= 0; left -= 255) pieces.Add((byte)Math.Min(left, 255));
    }

    void EndPage(long reached, byte kind = 0)
    {
        byte[] page = [.. "OggS\0"u8, kind, .. new byte[20], (byte)pieces.Count, .. pieces, .. packets.ToArray()];
        BinaryPrimitives.WriteInt64LittleEndian(page.AsSpan(6), reached);
        BinaryPrimitives.WriteInt32LittleEndian(page.AsSpan(14), 1);
        BinaryPrimitives.WriteInt32LittleEndian(page.AsSpan(18), pages++);
        BinaryPrimitives.WriteUInt32LittleEndian(page.AsSpan(22), Checksum(page));
        file.Write(page);
        packets.SetLength(0);
        pieces.Clear();
    }

    static uint Checksum(byte[] page)
    {
        uint sum = 0;
        foreach (byte value in page)
        {
            sum ^= (uint)value << 24;
            for (int bit = 0; bit < 8; bit++) sum = sum << 1 ^ (sum >> 31) * 0x04C11DB7;
        }
        return sum;
    }
}
