using Velkora.Protocol;

namespace Velkora.Game.App;

/// <summary>Addresses and names that differ between editions of the game. Read from content/config/AppSettings.json.</summary>
public sealed class AppSettings
{
    public const string ProductName = "Velkora 3D";

    /// <summary>
    /// The addresses that API requests are sent to, on the real and on the test server. Like every address here, they can also
    /// be paths on the current backend.
    /// </summary>
    public string realServerUrl = Paths.Api, testServerUrl = Paths.Api;

    public bool useRealServer = true;

    /// <summary>A page whose Date header contains the current time.</summary>
    public string timeServer = Paths.Time;

    /// <summary>A page that always answers. Requested to find out whether there is a network connection.</summary>
    public string probeUrl = Paths.Time;

    /// <summary>Pages that return the caller's country: the first as JSON, the second as a bare two-letter code.</summary>
    public string countryUrl = Paths.Country, countryCodeUrl = Paths.CountryCode;

    /// <summary>Where analytics events are sent, and the dataset they belong to.</summary>
    public string collectorUrl = Paths.Collector, datasetId = "talvenor";

    /// <summary>Pages that return the player's location for analytics events. Empty ones are skipped.</summary>
    public string locationUrl = Paths.Location, secondLocationUrl = Paths.SecondLocation;

    /// <summary>The game's page in the store, and the address that players can write to for help.</summary>
    public string storeUrl = "", supportAddress = "";

    /// <summary>The major and minor version, such as "1.0".</summary>
    public static string Version => typeof(AppSettings).Assembly.GetName().Version!.ToString(2);

    public static AppSettings Instance => ResourceManager.Get<AppSettings>();

    public string ServerUrl => useRealServer ? realServerUrl : testServerUrl;
}
