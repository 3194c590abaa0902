using System.Text.Json;

namespace Velkora.Services.Analytics;

/// <summary>
/// The folder with the chunk files. A file name starts with USER_DAY_, which says whose events
/// the file contains, or shows that the file isn't ready to be sent. Files only get their
/// names once they are complete, so none is ever found half written, however the program ends.
/// </summary>
sealed class ChunkFolder(string path, IDeviceClock clock)
{
    /// <summary>
    /// The name of a chunk that the writer is sending itself. A chunk that is still being written has this name followed by a GUID.
    /// </summary>
    public const string TempEventsFileName = "tempevent";

    /// <summary>Part of the name of a chunk that must wait until the user has an ID.</summary>
    public const string NonRegisterEventsFileName = "notreguser";

    const string Refused = "refused";

    readonly Lock naming = new();
    long ticks;

    public string TempEventPath => Path.Combine(path, TempEventsFileName);

    /// <summary>All chunks that can be sent, oldest first.</summary>
    public IEnumerable<string> Ready => Files("*").Where(file => !IsNamed(file, TempEventsFileName) && !IsHeld(file));

    public IEnumerable<string> Held => Files("*").Where(IsHeld);

    /// <summary>Returns an unused path that consists of the prefix and the time.</summary>
    public string NewPath(string prefix)
    {
        lock (naming)
        {
            ticks = Math.Max(ticks + 1, clock.UtcNow.Ticks);
            while (File.Exists(Path.Combine(path, prefix + ticks))) ticks++;
            return Path.Combine(path, prefix + ticks);
        }
    }

    public string NewHeldPath() => Path.Combine(path, $"0_0_{NonRegisterEventsFileName}{Guid.NewGuid()}");

    public void Write(string file, string chunk)
    {
        Directory.CreateDirectory(path);
        string staged = $"{TempEventPath}{Guid.NewGuid()}";
        try
        {
            File.WriteAllText(staged, chunk);
            File.Move(staged, file);
        }
        finally { DeleteFile(staged); }
    }

    /// <summary>
    /// Deals with the chunks that a killed program was writing: complete
    /// ones are held back until the user has an ID, others are deleted.
    /// </summary>
    public void RescueStaged()
    {
        foreach (string file in Files($"{TempEventsFileName}?*").Where(file => file != TempEventPath))
            Try(() =>
            {
                if (IsJson(File.ReadAllText(file))) File.Move(file, NewHeldPath());
                else File.Delete(file);
            });
    }

    /// <summary>Moves a chunk that will never be accepted to a folder of its own, where somebody can look at it.</summary>
    public void SetAside(string file, string prefix)
    {
        string folder = Directory.CreateDirectory(Path.Combine(path, Refused)).FullName;
        File.Move(file, Path.Combine(folder, Path.GetFileName(file == TempEventPath ? NewPath(prefix) : file)), overwrite: true);
    }

    public static void DeleteFile(string file) => Try(() => File.Delete(file));

    /// <summary>Runs some work and returns whether it succeeded. Errors aren't reported, because failed work is retried later.</summary>
    public static bool Try(Action work)
    {
        try { work(); }
        catch (Exception) { return false; }
        return true;
    }

    string[] Files(string pattern) =>
        Directory.Exists(path) ? [.. Directory.GetFiles(path, pattern).Order().OrderBy(File.GetLastWriteTimeUtc)] : [];

    static bool IsHeld(string file) => IsNamed(file, NonRegisterEventsFileName);
    static bool IsNamed(string file, string word) => Path.GetFileName(file).Contains(word);
    static bool IsJson(string text) => Try(() => JsonDocument.Parse(text).Dispose());
}
