using Velkora.Engine.Objects;

namespace Velkora.Services.Attribution;

/// <summary>Learns what a player is worth, to tell which advertising has paid.</summary>
public interface IAttribution
{
    string CustomerUserId { set; }

    /// <summary>How a request ended: a status code as in HTTP, and what went wrong.</summary>
    Event<int, string> Responded { get; }

    void Start(string developerKey, string appId);
    void Send(string name, IReadOnlyDictionary<string, string> parameters);
    void LogAdRevenue(AdRevenue revenue, IReadOnlyDictionary<string, string> parameters);
}

public sealed record AdRevenue(string MonetizationNetwork, string MediationNetwork, string Currency, double Revenue);
