namespace Velkora.Protocol;

/// <summary>The paths of the server's pages.</summary>
public static class Paths
{
    /// <summary>Receives API requests, which are sent as POST.</summary>
    public const string Api = "/api";

    public const string Socket = "/socket";

    /// <summary>A plain page whose Date header contains the current time.</summary>
    public const string Time = "/time";

    /// <summary>Returns the caller's country as a <see cref="CountryInfo"/>.</summary>
    public const string Country = "/country";

    /// <summary>Returns the caller's country as just two letters.</summary>
    public const string CountryCode = "/cc";

    /// <summary>Receives the game's analytics events, as <see cref="CollectorMessages"/>.</summary>
    public const string Collector = "/collect";

    /// <summary>
    /// Return the caller's location: the first as a <see cref="LocationInfo"/>, the second as an <see cref="IpWhoisLocation"/>.
    /// </summary>
    public const string Location = "/location", SecondLocation = "/whereabouts";
}
