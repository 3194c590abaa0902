namespace Velkora.Content.Gallery;

/// <summary>The gallery's command-line options.</summary>
sealed record GalleryOptions(string Folder)
{
    const string Help = "Usage: gallery DIR [--language LL] [--size WxH] [--only NAME] [--beside DIR]";

    public LanguageSetting Language { get; init; }
    public (int Width, int Height) Size { get; init; } = (540, 960);

    /// <summary>Only exhibits with this text in their names are shown.</summary>
    public string Only { get; init; } = "";

    /// <summary>A folder of pictures to put next to the exhibits of the same names, for comparison.</summary>
    public string? Beside { get; init; }

    public static GalleryOptions Read(string[] arguments)
    {
        if (arguments.Length == 0 || arguments[0].StartsWith('-')) throw new ArgumentException(Help);
        return arguments[1..].Chunk(2).Aggregate(new GalleryOptions(Path.GetFullPath(arguments[0])), With);
    }

    static GalleryOptions With(GalleryOptions options, string[] option) => option switch
    {
        ["--language", var code] =>
            options with { Language = LanguageCode.Find(code) ?? throw new ArgumentException($"There is no language {code}.") },
        ["--size", var size] => options with { Size = SizeOf(size) },
        ["--only", var name] => options with { Only = name },
        ["--beside", var folder] =>
            options with { Beside = Directory.Exists(folder) ? folder : throw new ArgumentException($"There is no folder {folder}.") },
        _ => throw new ArgumentException(Help),
    };

    static (int, int) SizeOf(string text) => text.Split('x').Select(side => int.TryParse(side, out int points) ? points : 0).ToArray()
        is [> 0 and var width, > 0 and var height] ? (width, height) : throw new ArgumentException(Help);
}
