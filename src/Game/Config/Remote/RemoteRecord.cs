using System.Text.Json;

namespace Velkora.Game.Config;

/// <summary>When the copy that ships with the game is used in place of the server's record.</summary>
[Flags]
public enum Fallback
{
    /// <summary>If there is no record, or only an empty one.</summary>
    WhenMissing = 1,

    /// <summary>If the record's text can't be read.</summary>
    OnError = 2,

    /// <summary>
    /// Once the copy is used, it stays in use until the record is updated. Otherwise, the record is looked up again on each
    /// access.
    /// </summary>
    Cached = 4,
}

/// <summary>What the content check needs to know about a record.</summary>
public interface IRemoteRecord
{
    string Key { get; }
    Type Type { get; }
}

/// <summary>
/// A whole table that the server can send as JSON. It is parsed on first use, and again if an A/B test or a segment has
/// assigned the player a different one since then. This can happen because the first level of a run starts before tests and
/// segments are known.
/// </summary>
/// <param name="report">The name under which an error is reported if the text can't be read.</param>
/// <param name="shipped">The copy that ships with the game.</param>
public sealed class RemoteRecord<T>(RemoteValue<string> value, string report, Func<T>? shipped = null) : IRemoteRecord where T : class
{
    T? record;
    bool wasRead;
    string assignedWhenParsed = "";

    public string Key => value.Key;
    public Type Type => typeof(T);

    public Fallback Fallback { get; init; } = Fallback.WhenMissing | Fallback.Cached;

    /// <summary>Whether a record is empty, and therefore treated as missing.</summary>
    public Func<T, bool> IsEmpty { get; init; } = _ => false;

    /// <summary>
    /// Whether the record is looked up only once per run, even if there is none. It is then read directly from the remote service,
    /// which still has the values of the last run when the game starts.
    /// </summary>
    public bool IsReadOnce { get; init; }

    public T? Read()
    {
        if (IsReadOnce && wasRead) return record;
        wasRead = true;
        try
        {
            if (IsMissing || assignedWhenParsed != Assigned) Update();
            return IsMissing ? Shipped(Fallback.WhenMissing) : record;
        }
        catch (Exception error)
        {
            FirebaseRemote.Report(report, error.Message);
            return Shipped(Fallback.OnError);
        }
    }

    /// <summary>Looks up the record again. The old one is discarded, even if there is no new one.</summary>
    public void Update()
    {
        assignedWhenParsed = Assigned;
        string text = IsReadOnce ? ExternalServices.Instance.RemoteValues.Text(Key) : FirebaseRemote.Read(value);
        try { record = text == "" ? null : Json.ReadOptional<T>(text); }
        catch (JsonException error) { throw new InvalidDataException($"{value.Key}: {error.Message}", error); }
    }

    /// <summary>Updates a record whose errors mustn't stop anything else. They are only reported.</summary>
    public void UpdateOrReport()
    {
        try { Update(); }
        catch (Exception error) { FirebaseRemote.Report(report, error.Message); }
    }

    bool IsMissing => record == null || IsEmpty(record);
    string Assigned => FirebaseRemote.Assigned(value.Override);

    T? Shipped(Fallback reason)
    {
        if (shipped == null || !Fallback.HasFlag(reason)) return record;
        var copy = shipped();
        if (Fallback.HasFlag(Fallback.Cached)) record = copy;
        return copy;
    }
}
