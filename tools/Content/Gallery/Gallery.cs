using System.Globalization;
using SkiaSharp;

namespace Velkora.Content.Gallery;

/// <summary>Writes pictures of all popups, controls and frames, and a page to look through them.</summary>
static class Gallery
{
    const string Help = "Usage: gallery DIR [--language LL] [--size WxH] [--only NAME]";

    public static int Run(string[] arguments)
    {
        var (folder, language, size, only) = Read(arguments);
        string set = $"{LanguageCode.Of(language)}-{size.Width}x{size.Height}";
        Directory.CreateDirectory(Path.Combine(folder, set));
        using var camera = new Photographer(language, size);
        int faults = camera.Faults;
        foreach (var (name, show) in Exhibits.All())
        {
            if (only != null && !name.Contains(only, StringComparison.OrdinalIgnoreCase)) continue;
            using var picture = camera.Take(show);
            using var file = File.Create(Path.Combine(folder, set, $"{name}.png"));
            picture.Encode(file, SKEncodedImageFormat.Png, 100);
        }
        string page = Path.Combine(folder, "index.html");
        File.WriteAllText(page, GalleryPage.Write(folder));
        Console.WriteLine($"Open {page}");
        return camera.Faults == faults ? 0 : 1;
    }

    static (string Folder, LanguageSetting Language, (int Width, int Height) Size, string? Only) Read(string[] arguments)
    {
        if (arguments.Length == 0 || arguments[0].StartsWith('-')) throw new ArgumentException(Help);
        var (language, size, only) = (LanguageSetting.English, (Width: 540, Height: 960), (string?)null);
        for (int i = 1; i < arguments.Length; i += 2)
        {
            string value = i + 1 < arguments.Length ? arguments[i + 1] : throw new ArgumentException(Help);
            switch (arguments[i])
            {
                case "--language": language = LanguageCode.Find(value) ?? throw new ArgumentException($"There is no language {value}."); break;
                case "--only": only = value; break;
                case "--size" when value.Split('x') is [var width, var height]
                    && int.TryParse(width, CultureInfo.InvariantCulture, out int across) && int.TryParse(height, CultureInfo.InvariantCulture, out int down)
                    && across > 0 && down > 0:
                    size = (across, down); break;
                default: throw new ArgumentException(Help);
            }
        }
        return (Path.GetFullPath(arguments[0]), language, size, only);
    }
}
