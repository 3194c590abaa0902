using Velkora.Engine.Objects;

namespace Velkora.Services.Attribution;

/// <summary>
/// Writes all attribution events to a file for people to read, as one JSON object per line. The developer key is never written.
/// </summary>
public sealed class AttributionFile(string folder) : IAttribution
{
    readonly Runtime runtime = Runtime.Current;
    readonly RollingFile file = new(folder, "attribution");

    public string CustomerUserId { private get; set; } = "";
    public Event<int, string> Responded { get; } = new();

    public void Start(string developerKey, string appId) => Write("start", new() { ["app"] = appId });

    public void Send(string name, IReadOnlyDictionary<string, string> parameters) => Write(name, new(parameters));

    public void LogAdRevenue(AdRevenue revenue, IReadOnlyDictionary<string, string> parameters) => Write("ad_revenue", new(parameters));

    void Write(string name, Dictionary<string, string> parameters)
    {
        var line = new Dictionary<string, object>
        {
            ["time"] = runtime.Device.UtcNow,
            ["user"] = CustomerUserId,
            ["event"] = name,
            ["parameters"] = parameters,
        };
        try { file.Append([Json.Write(line)]); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Responded.Invoke(500, error.Message);
            return;
        }
        Responded.Invoke(200, "");
    }
}
