namespace Velkora.Engine.Assets;

/// <summary>The files shipped with the game: art, sounds, texts, levels, configuration. Names use forward slashes.</summary>
public sealed class ContentFiles(string folder)
{
    /// <summary>The folder next to the program where a build puts the files.</summary>
    public static string DefaultFolder => Path.Combine(AppContext.BaseDirectory, "content");

    public string Folder { get; } = folder;

    public bool Has(string name) => File.Exists(PathOf(name));
    public Stream Open(string name) => File.OpenRead(PathOf(name));
    public byte[] Bytes(string name) => File.ReadAllBytes(PathOf(name));
    public string Text(string name) => File.ReadAllText(PathOf(name));

    /// <summary>Returns the names of all files in a folder that match a pattern ("*.json"), sorted.</summary>
    public IReadOnlyList<string> List(string folder, string pattern) => !Directory.Exists(PathOf(folder)) ? [] :
        [.. Directory.GetFiles(PathOf(folder), pattern).Select(file => $"{folder}/{Path.GetFileName(file)}").Order(StringComparer.Ordinal)];

    string PathOf(string name) => Path.Combine(Folder, name);
}
