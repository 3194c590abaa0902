using System.Security.Cryptography;
using System.Text;

namespace Velkora.Core.Storage;

/// <summary>
/// Encrypts texts so that only this user can read them, on this device. The
/// key is stored in the data folder, in a file that nobody else can open.
/// </summary>
public sealed class Secrets(string? folder)
{
    const int KeySize = 32, TagSize = 16, NonceSize = 12;

    byte[]? key;

    public string Protect(string text)
    {
        byte[] plain = Encoding.UTF8.GetBytes(text), sealedText = new byte[NonceSize + TagSize + plain.Length];
        var nonce = sealedText.AsSpan(0, NonceSize);
        RandomNumberGenerator.Fill(nonce);
        using var cipher = new AesGcm(Key, TagSize);
        cipher.Encrypt(nonce, plain, sealedText.AsSpan(NonceSize + TagSize), sealedText.AsSpan(NonceSize, TagSize));
        return Convert.ToBase64String(sealedText);
    }

    /// <summary>Decrypts a text. Returns null if it was encrypted on another device or has been changed.</summary>
    public string? Unprotect(string text)
    {
        try
        {
            var sealedText = Convert.FromBase64String(text).AsSpan();
            byte[] plain = new byte[Math.Max(0, sealedText.Length - NonceSize - TagSize)];
            using var cipher = new AesGcm(Key, TagSize);
            var nonce = sealedText[..NonceSize];
            var tag = sealedText[NonceSize..(NonceSize + TagSize)];
            cipher.Decrypt(nonce, sealedText[(NonceSize + TagSize)..], tag, plain);
            return Encoding.UTF8.GetString(plain);
        }
        catch (Exception error) when (error is FormatException or ArgumentException or CryptographicException) { return null; }
    }

    byte[] Key => key ??= folder == null ? RandomNumberGenerator.GetBytes(KeySize) : ReadKey(Path.Combine(folder, "game.key"));

    static byte[] ReadKey(string path)
    {
        if (File.Exists(path) && File.ReadAllBytes(path) is { Length: KeySize } known) return known;
        byte[] made = RandomNumberGenerator.GetBytes(KeySize);
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var file = new FileStream(path, options);
        file.Write(made);
        file.Flush(flushToDisk: true);
        return made;
    }
}
