using System.Security.Cryptography;
using System.Text.Json;
using Velkora.Protocol;

namespace Velkora.Game.Analytics;

// Who the player is, and where.
partial class AnalyticsManager
{
    const string InstallIdKey = "InstallId", UserIdKey = "UserId", LocationKey = "Location";
    const char LocationSeparator = '§';

    /// <summary>
    /// The number of user ids per millisecond. An id is the Unix time in milliseconds at which it was created, times this, plus a random
    /// number.
    /// </summary>
    const int IdsPerMillisecond = 1_000_000;

    /// <summary>
    /// In seconds: the wait for the remote config, the longest wait for the location before registering, and the timeout of a location
    /// request.
    /// </summary>
    const float StartDelay = 0.1f, LocationWait = 5, LookupTimeout = 120;

    DeviceInfo _deviceInfo = null!;
    string installId = "";
    long userId;
    bool isLookingUp;

    public static string s_installId => s_Current?.installId ?? "";
    public static string s_deviceId => WQAnalytic.DeviceId;

    /// <summary>The user's id, or 0 until the user is registered.</summary>
    public static long uid => s_Current?.userId ?? 0;

    static long UnixMilliseconds => (long)(Runtime.Current.Device.UtcNow - DateTime.UnixEpoch).TotalMilliseconds;

    public void SetUserId(long uid)
    {
        Runtime.Preferences.Set(UserIdKey, $"{uid}");
        UpdateUserId();
    }

    public void UpdateUserId()
    {
        var machine = Runtime.Get<Machine>();
        string[] place = [.. Runtime.Preferences.GetText(LocationKey, "§§").Split(LocationSeparator), "", ""];
        _deviceInfo = new(city: place[2], state: place[1], country: place[0],
            LanguageName(Runtime.Language), machine.SystemFamily, machine.SystemVersion, machine.Model, AppSettings.Version);
        StartRoutine(Register());
    }

    void ReadInstallId()
    {
        installId = Runtime.Preferences.GetText(InstallIdKey);
        if (installId == "") Runtime.Preferences.Set(InstallIdKey, installId = $"{Guid.NewGuid()}");
    }

    IEnumerator Register()
    {
        yield return Wait.RealSeconds(StartDelay);
        if (_deviceInfo.country == "" && sb_CanTrack && !isLookingUp) StartRoutine(LookUpLocation());
        double end = Runtime.Clock.RealTime + LocationWait;
        while (isLookingUp && _deviceInfo.country == "" && Runtime.Clock.RealTime < end) yield return Wait.RealSeconds(0.5f);

        if (!long.TryParse(Runtime.Preferences.GetText(UserIdKey), out userId) || userId == 0)
        {
            // Not the game's own random numbers, because levels mustn't depend on when this happens.
            userId = UnixMilliseconds * IdsPerMillisecond + RandomNumberGenerator.GetInt32(IdsPerMillisecond - 1);
            Runtime.Preferences.Set(UserIdKey, $"{userId}");
            InstallEvent();
        }
        ExternalServices.Instance.Analytics.CrashUserId = $"{userId}";
        FirebaseManager.SetUserProperties("uid", userId);
        Sender?.UpdateIdAndFirstOpen(userId, userId / IdsPerMillisecond);
    }

    /// <summary>Looks up the player's location. If neither service knows the country, the next start tries again.</summary>
    IEnumerator LookUpLocation()
    {
        isLookingUp = true;
        yield return FetchLocation<LocationInfo>(AppSettings.Instance.locationUrl);
        if (_deviceInfo.country == "") yield return FetchLocation<IpWhoisLocation>(AppSettings.Instance.secondLocationUrl);
        isLookingUp = false;
    }

    IEnumerator FetchLocation<TLocation>(string address) where TLocation : ILocation
    {
        if (address == "") yield break;
        var call = Runtime.Http.Get(address, LookupTimeout);
        yield return call;
        if (!call.IsSuccess || ParseLocation<TLocation>(call.Text) is not ({ Length: > 0 } country, var state, var city)) yield break;

        Runtime.Preferences.Set(LocationKey, string.Join(LocationSeparator, country, state, city));
        _deviceInfo = _deviceInfo with { country = country, state = state, city = city };
        while (userId == 0) yield return Wait.RealSeconds(2);
        LocationEvent(country, state, city, call.Address, call.Text);
    }

    static (string Country, string State, string City)? ParseLocation<TLocation>(string reply) where TLocation : ILocation
    {
        try { return Json.Read<TLocation>(reply).Place; }
        catch (JsonException) { return null; }
    }

    /// <summary>Returns the name of a language, such as "German" for "de-CH".</summary>
    static string LanguageName(string code) => LanguageCode.Find(code.Split('-')[0]) is { } language ? $"{language}" : "Unknown";
}
