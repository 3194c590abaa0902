using Velkora.Protocol;

namespace Velkora.Game.App;

/// <summary>Addresses and names that differ from one edition of the game to the next: content/config/AppSettings.json.</summary>
public sealed class AppSettings
{
    public const string ProductName = "Velkora 3D";

    /// <summary>Where requests are posted. This and all other addresses may be paths on the backend in use.</summary>
    public string realServerUrl = Paths.Api, testServerUrl = Paths.Api;

    public bool useRealServer = true;

    /// <summary>A page that tells the date in its replies.</summary>
    public string timeServer = Paths.Time;

    /// <summary>A page that answers whenever there is a network.</summary>
    public string probeUrl = Paths.Time;

    /// <summary>Pages that tell the caller's country: in JSON, and as two bare letters.</summary>
    public string countryUrl = Paths.Country, countryCodeUrl = Paths.CountryCode;

    /// <summary>Where the game's own events go, and the dataset that they belong to.</summary>
    public string collectorUrl = Paths.Collector, datasetId = "talvenor";

    /// <summary>Pages that tell those events where the player is. One that is left empty isn't asked.</summary>
    public string locationUrl = Paths.Location, secondLocationUrl = Paths.SecondLocation;

    /// <summary>The game's page in the store, and where players write for help.</summary>
    public string storeUrl = "", supportAddress = "";

    /// <summary>Such as "1.0".</summary>
    public static string Version => typeof(AppSettings).Assembly.GetName().Version!.ToString(2);

    public static AppSettings Instance => ResourceManager.Get<AppSettings>();

    public string ServerUrl => useRealServer ? realServerUrl : testServerUrl;
}
