using System.Text.Json;
using Velkora.Protocol;

namespace Velkora.Game.Player;

/// <summary>The ways to ask a server where the player is. Whatever fails, the country stays as it was.</summary>
static class CountryLookup
{
    static Runtime Runtime => Runtime.Current;

    /// <summary>Says nothing of a failure.</summary>
    public static IEnumerator LookUpQuietly()
    {
        if (!Connection.IsReachable) yield break;
        var call = Runtime.Http.Get(AppSettings.Instance.countryUrl);
        yield return call;
        SetCountryFrom(call.Text);
    }

    /// <summary>Logs a failure. When no text comes at all, nobody is called back.</summary>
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

    /// <summary>Asks a second page, which answers with the bare letters.</summary>
    public static IEnumerator LookUpCode()
    {
        if (!Connection.IsReachable) yield break;
        var call = Runtime.Http.Get(AppSettings.Instance.countryCodeUrl);
        yield return call;
        if (call.IsSuccess) SetCountry(call.Text);
    }

    /// <summary>Gives what is wrong with the text, if anything.</summary>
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
