using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace Velkora.Engine.Audio;

/// <summary>Reads WAV files with uncompressed 16-bit samples.</summary>
static class WaveFile
{
    public static Sound Read(string name, ReadOnlySpan<byte> file)
    {
        if (!file.StartsWith("RIFF"u8)) throw new InvalidDataException("it is neither an Ogg nor a WAV file");
        int channels = 0, rate = 0;
        for (int at = 12; at + 8 <= file.Length;)
        {
            var kind = file.Slice(at, 4);
            int size = BinaryPrimitives.ReadInt32LittleEndian(file[(at + 4)..]);
            var part = file[(at + 8)..];
            if (kind.SequenceEqual("fmt "u8))
            {
                channels = BinaryPrimitives.ReadInt16LittleEndian(part[2..]);
                rate = BinaryPrimitives.ReadInt32LittleEndian(part[4..]);
                if (BinaryPrimitives.ReadInt16LittleEndian(part[14..]) != 16)
                    throw new InvalidDataException("its samples aren't 16-bit");
            }
            else if (kind.SequenceEqual("data"u8))
                return new(name, rate, channels, MemoryMarshal.Cast<byte, short>(part[..size]).ToArray());
            at += 8 + size + (size & 1);
        }
        throw new InvalidDataException("it has no samples");
    }
}
