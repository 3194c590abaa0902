using Microsoft.Data.Sqlite;

namespace Velkora.Core.Storage;

/// <summary>Named records, each a complete text that is written and read as bytes.</summary>
public sealed class RecordStore(DataFile file, Log log)
{
    readonly SqliteCommand write = file.Command(
        "INSERT INTO records VALUES ($name, $content) ON CONFLICT DO UPDATE SET content = excluded.content", "$name", "$content");
    readonly SqliteCommand read = file.Command("SELECT CAST(content AS BLOB) FROM records WHERE name = $name", "$name");
    readonly SqliteCommand rename = file.Command("UPDATE records SET name = $new WHERE name = $name", "$name", "$new");
    readonly SqliteCommand delete = file.Command("DELETE FROM records WHERE name = $name", "$name");
    readonly SqliteCommand deleteAll = file.Command("DELETE FROM records");

    /// <summary>Writes a record. Returns true if it is safely on disk.</summary>
    public bool Write(string name, byte[] bytes)
    {
        write.Parameters[0].Value = name;
        write.Parameters[1].Value = bytes;
        return file.Change(write);
    }

    public bool Read(string name, out byte[] bytes)
    {
        read.Parameters[0].Value = name;
        bytes = (byte[]?)read.ExecuteScalar()!;
        return bytes != null;
    }

    /// <summary>Renames a record that can't be read, so that it is kept but a new one can take its place.</summary>
    public void SetAside(string name)
    {
        int number = 1;
        while (Read($"{name}-unreadable-{number}", out _)) number++;
        rename.Parameters[0].Value = name;
        rename.Parameters[1].Value = $"{name}-unreadable-{number}";
        if (file.Change(rename)) log.Error($"The record {name} can't be read. It is kept as {name}-unreadable-{number}.");
    }

    public void Delete(string name)
    {
        delete.Parameters[0].Value = name;
        file.Change(delete);
    }

    public void DeleteAll() => file.Change(deleteAll);
}
