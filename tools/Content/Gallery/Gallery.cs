using SkiaSharp;

namespace Velkora.Content.Gallery;

/// <summary>Writes a picture of every exhibit, and a page to look through them.</summary>
static class Gallery
{
    const int Gap = 12;

    public static int Run(string[] arguments)
    {
        var options = GalleryOptions.Read(arguments);
        var wanted = Exhibit.All().FindAll(exhibit => exhibit.Name.Contains(options.Only, StringComparison.OrdinalIgnoreCase));
        if (wanted.Count == 0) throw new ArgumentException($"No exhibit has \"{options.Only}\" in its name.");

        string set = Path.Combine(options.Folder, $"{LanguageCode.Of(options.Language)}-{options.Size.Width}x{options.Size.Height}");
        Directory.CreateDirectory(set);
        var faults = new List<string>();
        foreach (var exhibit in wanted)
        {
            string? problem = exhibit.Visit(options.Language, options.Size, Photograph);
            if (problem != null) faults.Add(problem);

            void Photograph(Stand stand) => faults.AddRange(Gallery.Photograph(exhibit, stand, set, options));
        }
        faults.ForEach(Console.WriteLine);

        string page = Path.Combine(options.Folder, "index.html");
        File.WriteAllText(page, GalleryPage.Write(options.Folder));
        Console.WriteLine($"Open {page}");
        return faults.Count == 0 ? 0 : 1;
    }

    /// <summary>Saves the exhibit's picture, and returns the warnings and errors that its game has logged.</summary>
    static List<string> Photograph(Exhibit exhibit, Stand stand, string set, GalleryOptions options)
    {
        string name = $"{exhibit.Name}.png";
        using var picture = stand.Game.Host.Picture();
        using var target = options.Beside == null ? null : SKBitmap.Decode(Path.Combine(options.Beside, name));
        using var pair = target == null ? null : SideBySide(picture, target);
        using var file = File.Create(Path.Combine(set, name));
        (pair ?? picture).Encode(file, SKEncodedImageFormat.Png, 100);
        return [.. stand.Game.Host.Lines.Where(line => line.Level >= LogLevel.Warning).Select(line => $"{exhibit.Name}: {line.Text}")];
    }

    /// <summary>Puts the target to the right of the picture, scaled to the same height.</summary>
    static SKBitmap SideBySide(SKBitmap picture, SKBitmap target)
    {
        var place = SKRectI.Create(picture.Width + Gap, 0, target.Width * picture.Height / target.Height, picture.Height);
        var pair = new SKBitmap(place.Right, place.Bottom);
        using var canvas = new SKCanvas(pair);
        using SKImage left = SKImage.FromBitmap(picture), right = SKImage.FromBitmap(target);
        canvas.Clear(SKColors.White);
        canvas.DrawImage(left, 0, 0, SKSamplingOptions.Default);
        canvas.DrawImage(right, place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return pair;
    }
}
