using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Velkora.Engine.Storage;

/// <summary>A folder that belongs to the game or to its backend alone, readable by its user only.</summary>
public static class DataFolder
{
    /// <summary>The owners, after whom their files are named. The game's own backend has a folder of that name inside the game's.</summary>
    public const string Game = "game", Backend = "backend";

    const UnixFileMode OwnerOnly = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;

    /// <summary>Opens the data file in it. One that can't be read is set aside, and a new one begins.</summary>
    public static SqliteConnection Open(string folder, Func<string, SqliteConnection> connect, Log log, string owner = Game)
    {
        try
        {
            Prepare(folder, owner);
            string path = Path.Combine(folder, $"{owner}.db");
            try { return connect(path); }
            catch (SqliteException error) when (error.SqliteErrorCode is raw.SQLITE_CORRUPT or raw.SQLITE_NOTADB)
            {
                log.Error($"The saved {owner} can't be read. It is kept as {SetAside(path)}, and a new one begins. {error.Message}");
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
    }

    /// <summary>It is empty, or holds something that the owner has put there.</summary>
    static bool BelongsTo(string owner, string folder)
    {
        string inner = Path.Combine(folder, Backend);
        return !Directory.EnumerateFileSystemEntries(folder).Any()
            || Directory.EnumerateFiles(folder, owner + ".*").Any()
            || Directory.EnumerateFiles(folder, "events*.jsonl").Any()
            || (owner == Game && Directory.Exists(inner) && BelongsTo(Backend, inner));
    }

    /// <summary>The log goes first: a stop halfway leaves the file in its place, to be set aside the next time.</summary>
    static string SetAside(string path)
    {
        int number = 1;
        string free;
        while (File.Exists(free = Path.ChangeExtension(path, $"unreadable-{number}.db"))) number++;
        if (File.Exists(path + "-wal")) File.Move(path + "-wal", free + "-wal", overwrite: true);
        File.Move(path, free);
        return free;
    }
}
