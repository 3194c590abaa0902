using Microsoft.Data.Sqlite;

namespace Velkora.Core.Storage;

/// <summary>An SQLite file that only one program can use at a time, and whose commits survive if that program is killed.</summary>
public static class SqliteFile
{
    /// <param name="prepare">Creates the tables. It gets a function that runs SQL and returns the first value of the result.</param>
    public static SqliteConnection Connect(string path, Action<Func<string, object?>> prepare)
    {
        var place = new SqliteConnectionStringBuilder { DataSource = path, Pooling = false, DefaultTimeout = 2 };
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

        // The integrity check doesn't notice if a file ends in the middle of its last page. A write-ahead log left by a killed
        // program may still have the rest.
        bool IsCutOff()
        {
            if (EndsWithWholePage()) return false;
            Run("PRAGMA wal_checkpoint");
            return !EndsWithWholePage();
        }

        bool EndsWithWholePage() => !File.Exists(path) || Length() % (long)Run("PRAGMA page_size")! == 0;

        // Follows links, which have a length of their own. Opening the file to measure it would release SQLite's lock.
        long Length() => new FileInfo(File.ResolveLinkTarget(path, returnFinalTarget: true)?.FullName ?? path).Length;

        object? Run(string text)
        {
            using var command = connection.CreateCommand();
            command.CommandText = text;
            using var reader = command.ExecuteReader();
            object? first = reader.Read() ? reader.GetValue(0) : null;
            while (reader.NextResult()) { } // Dispose would run the remaining statements too, but hide their errors
            return first;
        }
    }
}
