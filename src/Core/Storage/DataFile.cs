using Microsoft.Data.Sqlite;

namespace Velkora.Core.Storage;

/// <summary>
/// The one file that keeps what the player has. A change is whole on disk when its call returns, so a program that
/// is killed starts again with the old or the new state. Without a folder all of it lives in memory. It serves one
/// thread at a time.
/// </summary>
public sealed class DataFile : IDisposable
{
    /// <summary>The preference that names lost records, until somebody has made up for them. After a rescue it names all.</summary>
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

    /// <summary>It has taken the place of a damaged or missing one in this run.</summary>
    public bool IsReplacement { get; private set; }

    /// <summary>Called after a change was undone: what was read since it began no longer holds.</summary>
    internal Action? Undone { get; set; }

    /// <summary>
    /// Keeps all changes of the work, or none. A failure of the work undoes them and is passed on; one of the disk is
    /// reported, and the answer is false. A transaction within another is kept only when the outer one is.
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

    /// <summary>Makes one change. A failure is reported; within a transaction it is thrown, to undo the whole.</summary>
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
        catch (SqliteException) { } // a full disk has undone it already
        Undone?.Invoke();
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
