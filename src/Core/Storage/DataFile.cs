using Microsoft.Data.Sqlite;

namespace Velkora.Core.Storage;

/// <summary>
/// The file that stores everything the player has. A change is completely on disk when its
/// call returns, so if the program is killed, it starts again with either the old or the new
/// state. Without a folder, all data stays in memory. Only one thread at a time may use it.
/// </summary>
public sealed class DataFile : IDisposable
{
    /// <summary>
    /// The preference that lists lost records until they have been restored. After a rescue it holds
    /// <see cref="AllMissingRecords"/> instead, which stands for every record that is missing.
    /// </summary>
    public const string LossesKey = "LostRecords", AllMissingRecords = "*";

    readonly SqliteConnection connection;
    readonly SqliteCommand begin, commit, rollback;
    readonly Log log;
    int depth;

    public DataFile(string? folder, Log log)
    {
        this.log = log;
        connection = folder == null ? Connect(":memory:") : DataFolder.Open(folder, Connect, log, rescue: Rescue);
        begin = Command("SAVEPOINT change");
        commit = Command("RELEASE change");
        rollback = Command("ROLLBACK TO change; RELEASE change");
    }

    /// <summary>Whether it has replaced a damaged or missing file in this run.</summary>
    public bool IsReplacement { get; private set; }

    /// <summary>Called after a rollback: anything read since the change began is out of date.</summary>
    internal Action? RolledBack { get; set; }

    /// <summary>
    /// Runs the work as a transaction, which keeps either all of its changes or none. If the work
    /// throws, they are rolled back and the exception is rethrown. Disk errors are logged instead, and
    /// the method returns false. A nested transaction is only kept if the outer one is, and it
    /// rethrows disk errors as well.
    /// </summary>
    public bool Transaction(Action work)
    {
        begin.ExecuteNonQuery();
        depth++;
        try
        {
            work();
            commit.ExecuteNonQuery();
            return true;
        }
        catch (Exception error)
        {
            Undo();
            if (error is not SqliteException || depth > 1) throw;
            Report(error);
            return false;
        }
        finally { depth--; }
    }

    public void Dispose() => connection.Dispose();

    internal SqliteCommand Command(string text, params ReadOnlySpan<string> parameters)
    {
        var command = connection.CreateCommand();
        command.CommandText = text;
        foreach (string name in parameters) command.Parameters.Add(new SqliteParameter(name, null));
        return command;
    }

    /// <summary>Makes one change. Logs an error and returns false. Within a transaction, throws it, to roll back all of it.</summary>
    internal bool Change(SqliteCommand command)
    {
        try
        {
            command.ExecuteNonQuery();
            return true;
        }
        catch (SqliteException error) when (depth == 0)
        {
            Report(error);
            return false;
        }
    }

    void Report(Exception error) => log.Error($"Could not save: {error.Message}");

    void Undo()
    {
        try { rollback.ExecuteNonQuery(); }
        catch (SqliteException) { } // a full disk has already caused a rollback
        RolledBack?.Invoke();
    }

    void Rescue(SqliteConnection made, string damaged)
    {
        IsReplacement = true;
        Salvage.CopyRows(damaged, made, "records", order: "rowid");
        Salvage.CopyRows(damaged, made, "preferences", order: "name");
        using var mark = made.CreateCommand();
        mark.CommandText = $"INSERT OR REPLACE INTO preferences VALUES ('{LossesKey}', '{AllMissingRecords}')";
        mark.ExecuteNonQuery();
    }

    static SqliteConnection Connect(string path) => SqliteFile.Connect(path, run =>
    {
        run("""
            CREATE TABLE IF NOT EXISTS records (name TEXT PRIMARY KEY, content BLOB NOT NULL);
            CREATE TABLE IF NOT EXISTS preferences (name TEXT PRIMARY KEY, value NOT NULL) WITHOUT ROWID;
            """);
        object? columns = run("""
            SELECT group_concat(name)
            FROM (SELECT name FROM pragma_table_info('records') UNION ALL SELECT name FROM pragma_table_info('preferences'))
            """);
        if (columns is not "name,content,name,value")
            throw new SqliteException("Its tables are damaged", SQLitePCL.raw.SQLITE_CORRUPT);
    });
}
