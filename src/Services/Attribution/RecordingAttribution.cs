using Velkora.Engine.Objects;

namespace Velkora.Services.Attribution;

/// <summary>Records all attribution events instead of sending them.</summary>
public sealed class RecordingAttribution : IAttribution
{
    public List<(string Name, IReadOnlyDictionary<string, string> Parameters)> Events { get; } = [];
    public List<(AdRevenue Revenue, IReadOnlyDictionary<string, string> Parameters)> Revenues { get; } = [];
    public string CustomerUserId { get; set; } = "";
    public Event<int, string> Responded { get; } = new();

    public void Start(string developerKey, string appId) { }
    public void Send(string name, IReadOnlyDictionary<string, string> parameters) => Events.Add((name, parameters));
    public void LogAdRevenue(AdRevenue revenue, IReadOnlyDictionary<string, string> parameters) => Revenues.Add((revenue, parameters));
}
