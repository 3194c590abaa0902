using System.Text.Json;

namespace Velkora.Services.Analytics;

/// <summary>
/// The chunk files. A name begins with whose events are in it, USER_DAY_, or says that the file isn't ready to be sent. Each file
/// gets its name only when it is whole, so that none is found half written, however the program ends.
/// </summary>
sealed class ChunkFolder(string path, IDeviceClock clock)
{
    /// <summary>A chunk that the writer is sending itself; with a GUID behind it, one that is being written.</summary>
    public const string TempEventsFileName = "tempevent";

    /// <summary>A chunk that waits for the user to get an id.</summary>
    public const string NonRegisterEventsFileName = "notreguser";

    const string Refused = "refused";

    readonly Lock naming = new();
    long ticks;

    public string TempEventPath => Path.Combine(path, TempEventsFileName);

    /// <summary>All that can be sent, the oldest first.</summary>
    public IEnumerable<string> Ready => Files("*").Where(file => !IsNamed(file, TempEventsFileName) && !IsHeld(file));

    public IEnumerable<string> Held => Files("*").Where(IsHeld);

    /// <summary>A place that no file has: the prefix and the time.</summary>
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

    /// <summary>Of what a killed program was writing, holds what is whole, and deletes the rest.</summary>
    public void RescueStaged()
    {
        foreach (string file in Files($"{TempEventsFileName}?*").Where(file => file != TempEventPath))
            Try(() =>
            {
                if (IsJson(File.ReadAllText(file))) File.Move(file, NewHeldPath());
                else File.Delete(file);
            });
    }

    /// <summary>Keeps a chunk that will never be taken, for somebody to look at.</summary>
    public void SetAside(string file, string prefix)
    {
        string folder = Directory.CreateDirectory(Path.Combine(path, Refused)).FullName;
        File.Move(file, Path.Combine(folder, Path.GetFileName(file == TempEventPath ? NewPath(prefix) : file)), overwrite: true);
    }

    public static void DeleteFile(string file) => Try(() => File.Delete(file));

    /// <summary>Nothing that fails here is reported: what couldn't be done is still to do next time.</summary>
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
