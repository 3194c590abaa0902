namespace Velkora.Protocol;

/// <summary>What lies where on the server.</summary>
public static class Paths
{
    /// <summary>Takes the posted requests.</summary>
    public const string Api = "/api";

    public const string Socket = "/socket";

    /// <summary>A plain page whose Date header tells the time.</summary>
    public const string Time = "/time";

    /// <summary>The caller's country as a <see cref="CountryInfo"/>.</summary>
    public const string Country = "/country";

    /// <summary>The caller's country as two bare letters.</summary>
    public const string CountryCode = "/cc";

    /// <summary>Takes the game's own events, as <see cref="CollectorMessages"/>.</summary>
    public const string Collector = "/collect";

    /// <summary>Where the caller is: as a <see cref="LocationInfo"/>, and as an <see cref="IpWhoisLocation"/>.</summary>
    public const string Location = "/location", SecondLocation = "/whereabouts";
}
