namespace Velkora.Tests;

/// <summary>A folder for the files of a test, which is deleted when the test is over.</summary>
sealed class TestFolder : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("velkora-");

    public static implicit operator string(TestFolder of) => of.folder.FullName;

    /// <summary>Writes a file, creates the folders that it needs, and returns its full name.</summary>
    public string Write(string name, string text)
    {
        string file = PlaceOf(name);
        File.WriteAllText(file, text);
        return file;
    }

    /// <summary>Copies some folders from another one, with everything in them.</summary>
    public void Copy(string from, params string[] folders)
    {
        foreach (string file in folders.SelectMany(name => Directory.GetFiles(Path.Combine(from, name), "*", SearchOption.AllDirectories)))
            File.Copy(file, PlaceOf(Path.GetRelativePath(from, file)));
    }

    public void Dispose() => folder.Delete(recursive: true);

    string PlaceOf(string name)
    {
        string file = Path.Combine(this, name);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        return file;
    }
}
