namespace Velkora.Engine.Storage;

/// <summary>Named records: whole texts, written and read as bytes.</summary>
public sealed class RecordStore
{
    readonly Dictionary<string, byte[]> records = [];

    public bool Write(string name, byte[] bytes)
    {
        records[name] = bytes;
        return true;
    }

    public bool Read(string name, out byte[] bytes) => records.TryGetValue(name, out bytes!);
}
