namespace Velkora.Engine.Assets;

/// <summary>The files that the game ships: art, sounds, texts, levels, configuration. Names use forward slashes.</summary>
public sealed class ContentFiles(string folder)
{
    /// <summary>Where a build puts them.</summary>
    public static string DefaultFolder => Path.Combine(AppContext.BaseDirectory, "content");

    public string Folder { get; } = folder;

    public bool Has(string name) => File.Exists(PathOf(name));
    public Stream Open(string name) => File.OpenRead(PathOf(name));
    public byte[] Bytes(string name) => File.ReadAllBytes(PathOf(name));
    public string Text(string name) => File.ReadAllText(PathOf(name));

    /// <summary>The names of all files of a kind ("*.json") in a folder, in order.</summary>
    public IReadOnlyList<string> List(string within, string kind) => !Directory.Exists(PathOf(within)) ? [] :
        [.. Directory.GetFiles(PathOf(within), kind).Select(file => $"{within}/{Path.GetFileName(file)}").Order(StringComparer.Ordinal)];

    string PathOf(string name) => Path.Combine(Folder, name);
}
