using System.Text.Json;
using Velkora.Protocol;

namespace Velkora.Game.Player;

/// <summary>Finds out from a server which country the player is in. If anything fails, the country stays as it was.</summary>
static class CountryLookup
{
    static Runtime Runtime => Runtime.Current;

    /// <summary>Looks up the country without logging failures.</summary>
    public static IEnumerator LookUpQuietly()
    {
        if (!Connection.IsReachable) yield break;
        var call = Runtime.Http.Get(AppSettings.Instance.countryUrl);
        yield return call;
        SetCountryFrom(call.Text);
    }

    /// <summary>Looks up the country and logs failures. If the response is empty, the callback isn't called.</summary>
    public static IEnumerator LookUp(string address, Action? OnComplete)
    {
        if (Connection.IsReachable)
        {
            var call = Runtime.Http.Get(address);
            yield return call;
            if (call.Text == "")
            {
                Runtime.Log.Error("Country info response is empty!");
                yield break;
            }
            if (SetCountryFrom(call.Text) is { } fault) Runtime.Log.Error($"Error parsing country info: {fault}\nJSON: {call.Text}");
        }
        OnComplete.SafeInvoke();
    }

    /// <summary>Asks a second service, which answers with just the two letters.</summary>
    public static IEnumerator LookUpCode()
    {
        if (!Connection.IsReachable) yield break;
        var call = Runtime.Http.Get(AppSettings.Instance.countryCodeUrl);
        yield return call;
        if (call.IsSuccess) SetCountry(call.Text);
    }

    /// <summary>Reads the country from a response. Returns what is wrong with the text, or null if nothing is.</summary>
    static string? SetCountryFrom(string json)
    {
        try
        {
            SetCountry(Json.Read<CountryInfo>(json).country);
            return null;
        }
        catch (JsonException error) { return error.Message; }
    }

    static void SetCountry(string code)
    {
        if (code.Length != 2 || !code.All(char.IsAsciiLetter) || GroupUserStore.HasCountry) return;
        string country = code.ToLowerInvariant();
        if (PlayerStatus.Instance.Country != country) PlayerStatus.Instance.Country = country;
    }
}
