using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Velkora.Core.Storage;

/// <summary>A folder that is used only by the game or by its backend, and can be read only by its user.</summary>
public static class DataFolder
{
    /// <summary>
    /// The possible owners of a folder. The names of their files start with these words. The game's built-in backend has its own
    /// folder, named "backend", inside the game's.
    /// </summary>
    public const string Game = "game", Backend = "backend";

    const UnixFileMode OwnerOnly = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;

    /// <summary>Includes everything in subfolders, but nothing that is only reached through a link.</summary>
    static readonly EnumerationOptions allWithin = new() { RecurseSubdirectories = true, AttributesToSkip = FileAttributes.ReparsePoint };

    /// <summary>Opens the data file in a folder. If it can't be read, it is set aside and a new one replaces it.</summary>
    /// <param name="rescue">
    /// Fills a new file with what it can recover from the old one, whose path it gets. If given, a missing file is also
    /// replaced in this way, as long as there are other files of its owner.
    /// </param>
    public static SqliteConnection Open(
        string folder, Func<string, SqliteConnection> connect, Log log,
        string owner = Game, Action<SqliteConnection, string>? rescue = null)
    {
        try
        {
            Prepare(folder, owner);
            string path = Path.Combine(folder, $"{owner}.db");
            if (rescue != null && !File.Exists(path) && HasFilesOf(owner, folder))
            {
                log.Error($"{owner}.db is missing, so a new one takes its place.");
                Replace(path, MakeNew(path, connect, rescue));
            }
            try { return connect(path); }
            catch (SqliteException error) when (error.SqliteErrorCode is raw.SQLITE_CORRUPT or raw.SQLITE_NOTADB)
            {
                string aside = Replace(path, MakeNew(path, connect, rescue));
                log.Error($"{owner}.db can't be read, so a new one takes its place. The old one is kept as {aside}. {error.Message}");
                return connect(path);
            }
        }
        catch (Exception error) when (error is SqliteException or IOException or UnauthorizedAccessException)
        {
            string reason = error is SqliteException { SqliteErrorCode: raw.SQLITE_BUSY }
                ? $"another {owner} is already running with it"
                : error.Message;
            throw new IOException($"The data folder {folder} can't be used: {reason}", error);
        }
    }

    static void Prepare(string folder, string owner)
    {
        if (Directory.Exists(folder) && !BelongsTo(owner, folder)) throw new IOException("it contains other files");
        if (OperatingSystem.IsWindows()) Directory.CreateDirectory(folder);
        else
        {
            Directory.CreateDirectory(folder, OwnerOnly);
            File.SetUnixFileMode(folder, OwnerOnly);
        }
        MakeWritable(folder);
    }

    /// <summary>
    /// Makes everything in the folder writable, because files copied back from a disc are read-only. If that isn't possible,
    /// the first attempt to write will report it.
    /// </summary>
    static void MakeWritable(string folder)
    {
        foreach (string one in Directory.EnumerateFileSystemEntries(folder, "*", allWithin))
        {
            try { File.SetAttributes(one, File.GetAttributes(one) & ~FileAttributes.ReadOnly); }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException) { }
        }
    }

    /// <summary>Returns whether the folder is empty or contains files of this owner.</summary>
    static bool BelongsTo(string owner, string folder)
    {
        string inner = Path.Combine(folder, Backend);
        return !Directory.EnumerateFileSystemEntries(folder).Any()
            || HasFilesOf(owner, folder)
            || HasFiles(folder, name => name.EndsWith(".jsonl") && (name.StartsWith("events") || name.StartsWith("collected")))
            || (owner == Game && Directory.Exists(inner) && BelongsTo(Backend, inner));
    }

    static bool HasFilesOf(string owner, string folder) => HasFiles(folder, name => name.StartsWith(owner + "."));

    /// <summary>
    /// Returns whether the folder has a matching file. It compares names
    /// itself, because a pattern such as "game.*" finds nothing under Wine 8.
    /// </summary>
    static bool HasFiles(string folder, Predicate<string> isWanted) =>
        Directory.EnumerateFiles(folder).Any(file => isWanted(Path.GetFileName(file)));

    /// <summary>
    /// Creates the new file under a temporary name, so that an interruption leaves everything as it was for the next start.
    /// </summary>
    static string MakeNew(string path, Func<string, SqliteConnection> connect, Action<SqliteConnection, string>? rescue)
    {
        string made = Path.ChangeExtension(path, "new.db");
        File.Delete(made);
        File.Delete(made + "-wal");
        using var connection = connect(made);
        rescue?.Invoke(connection, path);
        return made;
    }

    /// <summary>
    /// Moves the new file into place and the old one aside, and returns where that went. The old write-ahead log is moved
    /// first, because it must never be used with the new file. It may be all that is left of the old one.
    /// </summary>
    static string Replace(string path, string made)
    {
        int number = 1;
        string aside;
        while (File.Exists(aside = Path.ChangeExtension(path, $"unreadable-{number}.db"))) number++;
        if (File.Exists(path + "-wal")) File.Move(path + "-wal", aside + "-wal", overwrite: true);
        if (File.Exists(path)) File.Replace(made, path, aside);
        else File.Move(made, path);
        return aside;
    }
}
