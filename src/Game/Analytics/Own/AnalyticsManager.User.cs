using System.Security.Cryptography;
using System.Text.Json;
using Velkora.Protocol;

namespace Velkora.Game.Analytics;

// Who plays, and where.
partial class AnalyticsManager
{
    const string InstallIdKey = "InstallId", UserIdKey = "UserId", LocationKey = "Location";
    const char LocationSeparator = '§';

    /// <summary>A user's id is the millisecond in which it was made, times this, and a random rest.</summary>
    const int IdsPerMillisecond = 1_000_000;

    /// <summary>Seconds: for the remote values to be at hand, for the location before registering, and for a page's answer.</summary>
    const float StartDelay = 0.1f, LocationWait = 5, LookupTimeout = 120;

    DeviceInfo _deviceInfo = null!;
    string installId = "";
    long userId;
    bool isLookingUp;

    public static string s_installId => s_Current?.installId ?? "";
    public static string s_deviceId => WQAnalytic.DeviceId;

    /// <summary>0 until the user is registered.</summary>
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
            // Not the game's own chance: what a level brings must not hang on when this happens.
            userId = UnixMilliseconds * IdsPerMillisecond + RandomNumberGenerator.GetInt32(IdsPerMillisecond - 1);
            Runtime.Preferences.Set(UserIdKey, $"{userId}");
            InstallEvent();
        }
        ExternalServices.Instance.Analytics.CrashUserId = $"{userId}";
        FirebaseManager.SetUserProperties("uid", userId);
        Sender?.UpdateIdAndFirstOpen(userId, userId / IdsPerMillisecond);
    }

    /// <summary>Where neither page knows a country, the next start asks again.</summary>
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

    /// <summary>"German" for "de-CH".</summary>
    static string LanguageName(string code) => LanguageCode.Find(code.Split('-')[0]) is { } language ? $"{language}" : "Unknown";
}
