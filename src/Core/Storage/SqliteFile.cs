using Microsoft.Data.Sqlite;

namespace Velkora.Core.Storage;

/// <summary>An SQLite file that one program has to itself, and in which a commit outlives the program's sudden end.</summary>
public static class SqliteFile
{
    /// <param name="prepare">Makes the tables, by a function that runs statements and gives their first value.</param>
    public static SqliteConnection Connect(string path, Action<Func<string, object?>> prepare)
    {
        var place = new SqliteConnectionStringBuilder { DataSource = path, Pooling = false, DefaultTimeout = 1 };
        var connection = new SqliteConnection(place.ToString());
        try
        {
            connection.Open();
            Run("PRAGMA locking_mode = EXCLUSIVE; PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL");
            if (Run("PRAGMA integrity_check(1)") is not "ok" || IsCutOff())
                throw new SqliteException("Parts of it are damaged", SQLitePCL.raw.SQLITE_CORRUPT);
            prepare(Run);
            return connection;
        }
        catch
        {
            connection.Dispose();
            throw;
        }

        // The check above passes a file that ends within its last page. A log that was left by a sudden end may still hold the rest.
        bool IsCutOff()
        {
            if (EndsWithWholePage()) return false;
            Run("PRAGMA wal_checkpoint");
            return !EndsWithWholePage();
        }

        bool EndsWithWholePage() => !File.Exists(path) || Length() % (long)Run("PRAGMA page_size")! == 0;

        // A link has a length of its own, so it is followed. To open the file and measure that would end SQLite's lock.
        long Length() => new FileInfo(File.ResolveLinkTarget(path, returnFinalTarget: true)?.FullName ?? path).Length;

        object? Run(string text)
        {
            using var command = connection.CreateCommand();
            command.CommandText = text;
            return command.ExecuteScalar();
        }
    }
}
