using System.Text;

namespace Velkora.Engine.Storage;

/// <summary>Texts and pictures that are stored in the data folder as separate files, not in the <see cref="DataFile"/>.</summary>
public static class DataFiles
{
    public static string PathOf(string name) =>
        Path.Combine(Runtime.Current.DataFolder ?? throw new IOException("This run has no data folder"), name);

    /// <summary>Returns the text of a file, or null if it doesn't exist.</summary>
    public static string? Read(string name) =>
        Runtime.Current.DataFolder != null && File.Exists(PathOf(name)) ? File.ReadAllText(PathOf(name)) : null;

    public static byte[]? ReadBytes(string name) =>
        Runtime.Current.DataFolder != null && File.Exists(PathOf(name)) ? File.ReadAllBytes(PathOf(name)) : null;

    public static void Write(string name, string text) => Write(name, Encoding.UTF8.GetBytes(text));

    /// <summary>Writes a file, which replaces an old one only when it is complete.</summary>
    public static void Write(string name, byte[] bytes)
    {
        string made = PathOf(name) + ".new";
        using (var file = File.Create(made))
        {
            file.Write(bytes);
            file.Flush(flushToDisk: true);
        }
        File.Move(made, PathOf(name), overwrite: true);
    }

    public static void Delete(string name)
    {
        if (Runtime.Current.DataFolder != null) File.Delete(PathOf(name));
    }
}
