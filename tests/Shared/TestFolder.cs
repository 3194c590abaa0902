namespace Velkora.Tests;

/// <summary>A folder for the files of a test, which goes when the test is over.</summary>
sealed class TestFolder : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("velkora-");

    public static implicit operator string(TestFolder of) => of.folder.FullName;

    /// <summary>Writes a file, in folders that it makes as they are needed, and gives its full name.</summary>
    public string Write(string name, string text)
    {
        string file = Path.Combine(this, name);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
        return file;
    }

    public void Dispose() => folder.Delete(recursive: true);
}
