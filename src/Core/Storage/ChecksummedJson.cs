using System.Globalization;
using System.Text;

namespace Velkora.Core.Storage;

/// <summary>JSON with a checksum, in a comment at its end, that reveals damage. A text without a checksum is trusted.</summary>
public static class ChecksummedJson
{
    static ReadOnlySpan<byte> Comment => "//"u8;

    public static byte[] Bytes(object value)
    {
        byte[] text = Json.Bytes(value);
        return [.. text, .. Comment, .. Encoding.ASCII.GetBytes($"{Checksum(text):x8}")];
    }

    public static bool IsIntact(ReadOnlySpan<byte> text)
    {
        int end = text.LastIndexOf(Comment);
        if (end <= text.LastIndexOfAny("}]"u8)) return true;
        var noted = text[(end + Comment.Length)..];
        return uint.TryParse(noted, NumberStyles.HexNumber, null, out uint sum) && sum == Checksum(text[..end]);
    }

    static uint Checksum(ReadOnlySpan<byte> text)
    {
        uint sum = uint.MaxValue;
        foreach (byte letter in text) sum = BitOperations.Crc32C(sum, letter);
        return sum;
    }
}
