using Microsoft.Data.Sqlite;

namespace Velkora.Core.Storage;

/// <summary>Recovers what can still be read from a damaged data file.</summary>
static class Salvage
{
    /// <summary>
    /// Copies the rows of a table with two columns. Reading stops at a damaged page, so the table is read from both ends.
    /// </summary>
    public static void CopyRows(string damaged, SqliteConnection into, string table, string order)
    {
        using var add = into.CreateCommand();
        add.CommandText = $"INSERT OR IGNORE INTO {table} VALUES ($name, $value)";
        foreach (string direction in (string[])["ASC", "DESC"])
            foreach (var (name, value) in Read(damaged, $"SELECT * FROM {table} NOT INDEXED ORDER BY {order} {direction}"))
            {
                add.Parameters.Clear();
                add.Parameters.AddWithValue("$name", name);
                add.Parameters.AddWithValue("$value", value);
                add.ExecuteNonQuery();
            }
    }

    static List<(object Name, object Value)> Read(string file, string query)
    {
        var rows = new List<(object, object)>();
        try
        {
            using var connection = new SqliteConnection($"Data Source={file};Mode=ReadWrite;Pooling=False");
            connection.Open();
            using var all = connection.CreateCommand();
            all.CommandText = "PRAGMA writable_schema = ON"; // otherwise a truncated file can't be read at all
            all.ExecuteNonQuery();
            all.CommandText = query;
            using var row = all.ExecuteReader();
            while (row.Read()) rows.Add((row.GetValue(0), row.GetValue(1)));
        }
        catch (SqliteException) { } // reading has reached the damage
        return rows;
    }
}
