using Microsoft.Data.Sqlite;

namespace Velkora.Backend;

/// <summary>
/// The backend's SQLite file. Statements are interpolated strings whose values are turned into parameters, so that no value can
/// become part of the SQL itself.
/// </summary>
sealed class Database : IDisposable
{
    readonly SqliteConnection connection;
    readonly Dictionary<string, SqliteCommand> prepared = [];

    public Database(string? folder, Log log) =>
        connection = folder == null ? Connect(":memory:") : DataFolder.Open(folder, Connect, log, DataFolder.Backend);

    /// <summary>Runs the work in a transaction, which saves either all of its changes or none.</summary>
    public void Transaction(Action work)
    {
        Run($"BEGIN");
        try
        {
            work();
            Run($"COMMIT");
        }
        catch
        {
            try { Run($"ROLLBACK"); }
            catch (SqliteException) { } // a full disk has already caused a rollback
            throw;
        }
    }

    public void Run(FormattableString statement) => Prepare(statement).ExecuteNonQuery();

    /// <summary>Returns the first column of the first row, or null if there is none.</summary>
    public long? Number(FormattableString query) => Prepare(query).ExecuteScalar() as long?;

    public string? Text(FormattableString query) => Prepare(query).ExecuteScalar() as string;

    public List<T> Rows<T>(Func<SqliteDataReader, T> read, FormattableString query)
    {
        using var row = Prepare(query).ExecuteReader();
        var rows = new List<T>();
        while (row.Read()) rows.Add(read(row));
        return rows;
    }

    public void Dispose() => connection.Dispose();

    SqliteCommand Prepare(FormattableString statement)
    {
        if (!prepared.TryGetValue(statement.Format, out var command))
        {
            string[] names = [.. Enumerable.Range(0, statement.ArgumentCount).Select(place => $"$value{place}")];
            command = prepared[statement.Format] = connection.CreateCommand();
            command.CommandText = string.Format(statement.Format, names);
            foreach (string name in names) command.Parameters.Add(new SqliteParameter(name, null));
        }
        for (int i = 0; i < statement.ArgumentCount; i++) command.Parameters[i].Value = statement.GetArgument(i) ?? DBNull.Value;
        return command;
    }

    static SqliteConnection Connect(string path) => SqliteFile.Connect(path, run =>
    {
        long version = (long)run("PRAGMA user_version")!;
        if (version > Tables.Steps.Length) throw new IOException("it was last used by a newer version");
        for (; version < Tables.Steps.Length; version++)
            run($"""
                BEGIN;
                {Tables.Steps[version]};
                PRAGMA user_version = {version + 1};
                COMMIT
                """);
        run(Tables.Views);
    });
}
