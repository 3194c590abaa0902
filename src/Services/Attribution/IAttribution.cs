using Velkora.Engine.Objects;

namespace Velkora.Services.Attribution;

/// <summary>Tracks what players are worth, to find out which advertising has paid off.</summary>
public interface IAttribution
{
    string CustomerUserId { set; }

    /// <summary>Raised when a request has ended, with a status code like that of HTTP and an error message.</summary>
    Event<int, string> Responded { get; }

    void Start(string developerKey, string appId);
    void Send(string name, IReadOnlyDictionary<string, string> parameters);
    void LogAdRevenue(AdRevenue revenue, IReadOnlyDictionary<string, string> parameters);
}

public sealed record AdRevenue(string MonetizationNetwork, string MediationNetwork, string Currency, double Revenue);
