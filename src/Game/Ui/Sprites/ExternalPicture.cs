using SkiaSharp;

namespace Velkora.Game.Ui;

/// <summary>Loads pictures that come from outside the game, and so could be anything.</summary>
static class ExternalPicture
{
    const int MaxBytes = 2 << 20, MaxSide = 2048;
    const float TimeoutSeconds = 15;

    /// <summary>Returns a routine that downloads a picture and passes it on. If anything goes wrong, it is only logged.</summary>
    public static IEnumerator Fetch(string url, Action<SKImage> fetched)
    {
        if (url == "") yield break;
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || address.Scheme != Uri.UriSchemeHttps)
        {
            Report("the address doesn't begin with https");
            yield break;
        }
        var call = Runtime.Current.Http.Get(url, TimeoutSeconds);
        yield return call;
        if (call.IsSuccess && Decode(call.Bytes) is { } image) fetched(image);
        else Report(call.Error?.Message ?? $"no valid picture (status {call.Status})");

        static void Report(string why) => Runtime.Current.Log.Error($"Error load image: {why}");
    }

    /// <summary>
    /// Decodes a picture. Returns null if it isn't one or is too large, which is checked before its pixels take up any memory.
    /// </summary>
    public static SKImage? Decode(byte[] bytes)
    {
        if (bytes.Length is 0 or > MaxBytes) return null;
        using var data = SKData.CreateCopy(bytes);
        using var codec = SKCodec.Create(data);
        if (codec is not { Info: { Width: <= MaxSide, Height: <= MaxSide } }) return null;
        using var pixels = SKBitmap.Decode(codec);
        return pixels == null ? null : SKImage.FromBitmap(pixels);
    }

    public static Picture Of(SKImage image) =>
        Picture.Drawn(image.Width, image.Height, canvas => canvas.DrawImage(image, 0, 0, new SKSamplingOptions(SKFilterMode.Linear)));
}
