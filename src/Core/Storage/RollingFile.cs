using System.Text;

namespace Velkora.Core.Storage;

/// <summary>A file of lines that never fills the disk: when it is full, a new one is started, and only the last few are kept.</summary>
/// <param name="name">The base name: "events" results in events.jsonl, events.1.jsonl and so on. Higher numbers are older.</param>
public sealed class RollingFile(string folder, string name)
{
    const int FilesKept = 5;

    /// <summary>The size in bytes at which a file is full.</summary>
    public long FullSize { get; set; } = 1 << 20;

    /// <summary>All lines that are still kept, oldest first.</summary>
    public IEnumerable<string> Lines =>
        Enumerable.Range(0, FilesKept).Reverse().Select(PathOf).Where(File.Exists).SelectMany(File.ReadLines);

    public void Append(IEnumerable<string> lines)
    {
        if (new FileInfo(PathOf(0)) is { Exists: true } newest && newest.Length >= FullSize) MakeRoom();
        using var file = new FileStream(PathOf(0), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.Read);
        if (file.Length > 0)
        {
            file.Position = file.Length - 1;
            if (file.ReadByte() != '\n') file.WriteByte((byte)'\n'); // a truncated line mustn't spoil the next
        }
        file.Write(Encoding.UTF8.GetBytes(string.Concat(lines.Select(line => line + '\n'))));
    }

    /// <summary>Renames each file to the next higher number. The oldest one is overwritten.</summary>
    void MakeRoom()
    {
        for (int age = FilesKept - 1; age > 0; age--)
            if (File.Exists(PathOf(age - 1))) File.Move(PathOf(age - 1), PathOf(age), overwrite: true);
    }

    string PathOf(int age) => Path.Combine(folder, age == 0 ? $"{name}.jsonl" : $"{name}.{age}.jsonl");
}
