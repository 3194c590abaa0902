using System.Text.Json;

namespace Velkora.Game.Config;

/// <summary>When the copy that ships with the game takes the place of a record from afar.</summary>
[Flags]
public enum StandIn
{
    /// <summary>When there is no record, or an empty one.</summary>
    WhenMissing = 1,

    /// <summary>When its text can't be read.</summary>
    OnError = 2,

    /// <summary>Once taken, it holds until the record is asked for anew. Otherwise each reading looks for the record again.</summary>
    Lasting = 4,
}

/// <summary>What the content check needs to know of a record.</summary>
public interface IRemoteRecord
{
    string Key { get; }
    Type Type { get; }
}

/// <summary>
/// A whole table that can come from afar as JSON. It is parsed when it is first read, and again when a test or a segment has
/// assigned the player another since: the first level of a run begins before those are known.
/// </summary>
/// <param name="report">What is reported when the text can't be read.</param>
/// <param name="shipped">The copy that ships with the game.</param>
public sealed class RemoteRecord<T>(RemoteValue<string> value, string report, Func<T>? shipped = null) : IRemoteRecord where T : class
{
    T? record;
    bool wasRead;
    string assignedWhenParsed = "";

    public string Key => value.Key;
    public Type Type => typeof(T);

    public StandIn StandIn { get; init; } = StandIn.WhenMissing | StandIn.Lasting;

    /// <summary>Whether a record that was read has nothing in it, and so counts as missing.</summary>
    public Func<T, bool> IsEmpty { get; init; } = _ => false;

    /// <summary>
    /// What the first reading finds holds for the run, even when that is nothing. So it asks the service itself, which knows
    /// the values of the last run before anything has started.
    /// </summary>
    public bool IsReadOnce { get; init; }

    public T? Read()
    {
        if (IsReadOnce && wasRead) return record;
        wasRead = true;
        try
        {
            if (IsMissing || assignedWhenParsed != Assigned) Update();
            return IsMissing ? Shipped(StandIn.WhenMissing) : record;
        }
        catch (Exception error)
        {
            FirebaseRemote.Report(report, error.Message);
            return Shipped(StandIn.OnError);
        }
    }

    /// <summary>Looks for the record again, and forgets the one it had, also when there is none now.</summary>
    public void Update()
    {
        assignedWhenParsed = Assigned;
        string text = IsReadOnce ? ExternalServices.Instance.RemoteValues.Text(Key) : FirebaseRemote.Read(value);
        try { record = text == "" ? null : Json.ReadOptional<T>(text); }
        catch (JsonException error) { throw new InvalidDataException($"{value.Key}: {error.Message}", error); }
    }

    /// <summary>The same for a record whose faults are to stop nothing else.</summary>
    public void UpdateOrReport()
    {
        try { Update(); }
        catch (Exception error) { FirebaseRemote.Report(report, error.Message); }
    }

    bool IsMissing => record == null || IsEmpty(record);
    string Assigned => FirebaseRemote.Assigned(value.Override);

    T? Shipped(StandIn reason)
    {
        if (shipped == null || !StandIn.HasFlag(reason)) return record;
        var copy = shipped();
        if (StandIn.HasFlag(StandIn.Lasting)) record = copy;
        return copy;
    }
}
