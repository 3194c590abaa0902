using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Velkora.Engine.Storage;

/// <summary>The folder that belongs to the game alone, readable by its user only.</summary>
static class DataFolder
{
    const string Name = "game";
    const UnixFileMode OwnerOnly = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;

    /// <summary>Opens the data file in it. One that can't be read is set aside, and a new one begins.</summary>
    public static SqliteConnection Open(string folder, Func<string, SqliteConnection> connect, Log log)
    {
        try
        {
            Prepare(folder);
            string path = Path.Combine(folder, $"{Name}.db");
            try { return connect(path); }
            catch (SqliteException error) when (error.SqliteErrorCode is raw.SQLITE_CORRUPT or raw.SQLITE_NOTADB)
            {
                log.Error($"The saved game can't be read. It is kept as {SetAside(path)}, and a new one begins. {error.Message}");
                return connect(path);
            }
        }
        catch (Exception error) when (error is SqliteException or IOException or UnauthorizedAccessException)
        {
            string reason = error is SqliteException { SqliteErrorCode: raw.SQLITE_BUSY }
                ? "the game is already running with it"
                : error.Message;
            throw new IOException($"The data folder {folder} can't be used: {reason}", error);
        }
    }

    static void Prepare(string folder)
    {
        bool isNew = !Directory.Exists(folder) || !Directory.EnumerateFileSystemEntries(folder).Any();
        if (!isNew && !Directory.EnumerateFiles(folder, Name + ".*").Concat(Directory.EnumerateFiles(folder, "events*.jsonl")).Any())
            throw new IOException("it holds other files");
        if (OperatingSystem.IsWindows()) Directory.CreateDirectory(folder);
        else
        {
            Directory.CreateDirectory(folder, OwnerOnly);
            File.SetUnixFileMode(folder, OwnerOnly);
        }
    }

    /// <summary>The log goes first: a stop halfway leaves the file in its place, to be set aside the next time.</summary>
    static string SetAside(string path)
    {
        int number = 1;
        string free;
        while (File.Exists(free = Path.Combine(Path.GetDirectoryName(path)!, $"{Name}.unreadable-{number}.db"))) number++;
        if (File.Exists(path + "-wal")) File.Move(path + "-wal", free + "-wal", overwrite: true);
        File.Move(path, free);
        return free;
    }
}
