using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Velkora.Core.Storage;

/// <summary>A folder that belongs to the game or to its backend alone, readable by its user only.</summary>
public static class DataFolder
{
    /// <summary>The owners, after whom their files are named. The game's own backend has a folder of that name inside the game's.</summary>
    public const string Game = "game", Backend = "backend";

    const UnixFileMode OwnerOnly = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;

    /// <summary>Files and folders, but nothing that only a link leads to.</summary>
    static readonly EnumerationOptions allWithin = new() { RecurseSubdirectories = true, AttributesToSkip = FileAttributes.ReparsePoint };

    /// <summary>Opens the data file in it. One that can't be read is set aside, and a new one takes its place.</summary>
    /// <param name="rescue">
    /// Fills the new file from the old one, whose path it gets. With it, a file that is missing among others of its owner is
    /// replaced, too.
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
                log.Error($"The saved {owner} is missing, and a new one begins.");
                Replace(path, MakeNew(path, connect, rescue));
            }
            try { return connect(path); }
            catch (SqliteException error) when (error.SqliteErrorCode is raw.SQLITE_CORRUPT or raw.SQLITE_NOTADB)
            {
                string aside = Replace(path, MakeNew(path, connect, rescue));
                log.Error($"The saved {owner} can't be read. It is kept as {aside}, and a new one begins. {error.Message}");
                return connect(path);
            }
        }
        catch (Exception error) when (error is SqliteException or IOException or UnauthorizedAccessException)
        {
            string reason = error is SqliteException { SqliteErrorCode: raw.SQLITE_BUSY }
                ? $"the {owner} is already running with it"
                : error.Message;
            throw new IOException($"The data folder {folder} can't be used: {reason}", error);
        }
    }

    static void Prepare(string folder, string owner)
    {
        if (Directory.Exists(folder) && !BelongsTo(owner, folder)) throw new IOException("it holds other files");
        if (OperatingSystem.IsWindows()) Directory.CreateDirectory(folder);
        else
        {
            Directory.CreateDirectory(folder, OwnerOnly);
            File.SetUnixFileMode(folder, OwnerOnly);
        }
        MakeWritable(folder);
    }

    /// <summary>What is copied back from a disc is read-only. If it has to stay so, whoever writes there will say it.</summary>
    static void MakeWritable(string folder)
    {
        foreach (string one in Directory.EnumerateFileSystemEntries(folder, "*", allWithin))
        {
            try { File.SetAttributes(one, File.GetAttributes(one) & ~FileAttributes.ReadOnly); }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException) { }
        }
    }

    /// <summary>It is empty, or holds something that the owner has put there.</summary>
    static bool BelongsTo(string owner, string folder)
    {
        string inner = Path.Combine(folder, Backend);
        return !Directory.EnumerateFileSystemEntries(folder).Any()
            || HasFilesOf(owner, folder)
            || HasFiles(folder, name => name.EndsWith(".jsonl") && (name.StartsWith("events") || name.StartsWith("collected")))
            || (owner == Game && Directory.Exists(inner) && BelongsTo(Backend, inner));
    }

    static bool HasFilesOf(string owner, string folder) => HasFiles(folder, name => name.StartsWith(owner + "."));

    /// <summary>Compares the names itself: under Wine 8 a pattern such as "game.*" finds nothing.</summary>
    static bool HasFiles(string folder, Predicate<string> isWanted) =>
        Directory.EnumerateFiles(folder).Any(file => isWanted(Path.GetFileName(file)));

    /// <summary>It gets its place only when it is complete. So a stop halfway leaves all as it was, for the next start.</summary>
    static string MakeNew(string path, Func<string, SqliteConnection> connect, Action<SqliteConnection, string>? rescue)
    {
        string made = Path.ChangeExtension(path, "new.db");
        File.Delete(made);
        File.Delete(made + "-wal");
        using var connection = connect(made);
        rescue?.Invoke(connection, path);
        return made;
    }

    /// <summary>The old log goes first, for the new file must never meet it. It may be all that is left of the old one.</summary>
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
