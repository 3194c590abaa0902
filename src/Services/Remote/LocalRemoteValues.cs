using System.Text.Json;

namespace Velkora.Services.Remote;

/// <summary>Simulates the server with a file that people can edit. Like a real one, it can also be unreachable.</summary>
public sealed class LocalRemoteValues : IRemoteValues
{
    public const string File = "remote-values.json";
    const string Record = "RemoteValues";

    readonly Runtime runtime = Runtime.Current;
    readonly Dictionary<string, string> defaults = [];
    IReadOnlyDictionary<string, string>? fetched;
    IReadOnlyDictionary<string, string> active;

    public LocalRemoteValues()
    {
        Server = () => Read(runtime.Content.Text(File));
        active = LoadActivated();
    }

    /// <summary>Returns the server's values. If it throws, the fetch has failed.</summary>
    public Func<IReadOnlyDictionary<string, string>> Server { get; set; }

    public bool IsOffline { get; set; }
    public FetchStatus LastFetch { get; private set; } = FetchStatus.Pending;

    /// <summary>
    /// Reads a file of values, each as the text that a server would send. JSON objects may be written in the file as they are.
    /// </summary>
    public static Dictionary<string, string> Read(string file) =>
        Json.Read<Dictionary<string, JsonElement>>(file).ToDictionary(
            value => value.Key,
            value => value.Value.ValueKind == JsonValueKind.String ? value.Value.GetString()! : value.Value.GetRawText());

    public void SetDefaults(IReadOnlyDictionary<string, object> defaults, Action done)
    {
        foreach (var (key, value) in defaults) this.defaults[key] = FormattableString.Invariant($"{value}");
        runtime.MainThread.Post(done);
    }

    public void Fetch(Action done)
    {
        LastFetch = FetchStatus.Pending;
        runtime.MainThread.RunInBackground(() => IsOffline ? throw new IOException("There is no network") : Server(), Succeed, Fail);

        void Succeed(IReadOnlyDictionary<string, string> values)
        {
            fetched = values;
            LastFetch = FetchStatus.Success;
            done();
        }

        void Fail(Exception error)
        {
            runtime.Log.Warning($"Remote values can't be fetched: {error.Message}");
            LastFetch = FetchStatus.Failure;
            done();
        }
    }

    public void Activate(Action done)
    {
        if (fetched != null) runtime.Records.Write(Record, Json.Bytes(active = fetched));
        runtime.MainThread.Post(done);
    }

    public string Text(string key) => active.GetValueOrDefault(key) ?? defaults.GetValueOrDefault(key) ?? "";

    Dictionary<string, string> LoadActivated()
    {
        if (!runtime.Records.Read(Record, out byte[] text)) return [];
        try { return Json.Read<Dictionary<string, string>>(text); }
        catch (JsonException)
        {
            runtime.Records.SetAside(Record);
            return [];
        }
    }
}
