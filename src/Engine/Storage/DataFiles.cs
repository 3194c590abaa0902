using System.Text;

namespace Velkora.Engine.Storage;

/// <summary>Texts and pictures in files of their own in the data folder, apart from all that <see cref="DataFile"/> keeps.</summary>
public static class DataFiles
{
    public static string PathOf(string name) =>
        Path.Combine(Runtime.Current.DataFolder ?? throw new IOException("This run has no data folder"), name);

    /// <summary>Null when there is no such file.</summary>
    public static string? Read(string name) =>
        Runtime.Current.DataFolder != null && File.Exists(PathOf(name)) ? File.ReadAllText(PathOf(name)) : null;

    public static byte[]? ReadBytes(string name) =>
        Runtime.Current.DataFolder != null && File.Exists(PathOf(name)) ? File.ReadAllBytes(PathOf(name)) : null;

    public static void Write(string name, string text) => Write(name, Encoding.UTF8.GetBytes(text));

    /// <summary>The new file takes the old one's place only when it is complete.</summary>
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
