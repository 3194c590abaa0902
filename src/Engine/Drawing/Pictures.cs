using SkiaSharp;

namespace Velkora.Engine.Drawing;

/// <summary>The game's own art, by file name without extension, such as "icons/gear".</summary>
public sealed class Pictures
{
    readonly ContentFiles content = Runtime.Current.Content;
    readonly Dictionary<string, Picture> found = [];

    public Picture this[string name] => found.TryGetValue(name, out var picture) ? picture : found[name] = Find(name);

    Picture Find(string name)
    {
        if (content.Has($"art/{name}.svg")) return new(() => Read($"art/{name}.svg", SvgReader.Read));
        if (content.Has($"art/{name}.png")) return new(() => Read($"art/{name}.png", ReadPixels)) { IsPhoto = true };
        throw new FileNotFoundException($"There is no picture \"{name}\".");
    }

    SKPicture Read(string name, Func<Stream, SKPicture> read)
    {
        using var file = content.Open(name);
        try { return read(file); }
        catch (Exception fault) { throw new InvalidDataException($"{name} can't be drawn: {fault.Message}", fault); }
    }

    static SKPicture ReadPixels(Stream file)
    {
        using var image = SKImage.FromEncodedData(file) ?? throw new InvalidDataException("It isn't a picture.");
        using var recorder = new SKPictureRecorder();
        recorder.BeginRecording(image.Info.Rect).DrawImage(image, 0, 0, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return recorder.EndRecording();
    }
}
