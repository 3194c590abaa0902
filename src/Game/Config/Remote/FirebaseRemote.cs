using System.Globalization;

namespace Velkora.Game.Config;

/// <summary>
/// Provides every value that can be changed remotely. A value that an A/B test assigns to the player takes priority, followed
/// by one from their segment, the server's value, and the default.
/// </summary>
public sealed partial class FirebaseRemote : InstantiateSingleton<FirebaseRemote>
{
    public static string GetStringValue(string key, string fallback) => Get(key, fallback, text => text, nameof(GetStringValue));

    /// <summary>Returns a number. If it is too large for an int, only its low 32 bits are used.</summary>
    public static int GetIntValue(string key, int fallback) =>
        Get(key, fallback, text => (int)long.Parse(text, NumberStyles.Integer, CultureInfo.InvariantCulture), nameof(GetIntValue));

    /// <summary>Returns a bool. An unknown key is false, whatever the fallback is.</summary>
    public static bool GetBooleanValue(string key, bool fallback) => Get(key, fallback, ParseBool, nameof(GetBooleanValue));

    public static float GetFloatValue(string key, double fallback) =>
        Get(key, (float)fallback, text => (float)double.Parse(text, CultureInfo.InvariantCulture), nameof(GetFloatValue));

    /// <summary>Reads and parses a value. Returns the fallback before the game has started, or if the text can't be parsed.</summary>
    static T Get<T>(string key, T fallback, Func<string, T> read, string getter)
    {
        if (Existing?.remoteConfig is not { } client) return fallback;
        string? text = null;
        try { return read(text = client.Text(key)); }
        catch (Exception error)
        {
            bool isStillFetching = text == "" && Existing is { isFetching: true, isFetched: false };
            if (!isStillFetching) Report(getter, $"{key}: {error.Message}");
            return fallback;
        }
    }

    static int Read(RemoteValue<int> value) =>
        int.TryParse(Assigned(value.Override), out int assigned) ? assigned : GetIntValue(value.Key, value.Default);

    static bool Read(RemoteValue<bool> value) =>
        bool.TryParse(Assigned(value.Override), out bool assigned) ? assigned : GetBooleanValue(value.Key, value.Default);

    internal static string Read(RemoteValue<string> value) =>
        Assigned(value.Override) is { Length: > 0 } assigned ? assigned : GetStringValue(value.Key, value.Default);

    internal static string Assigned(KeyAssignConfig? key) => key is not { } known ? "" :
        AssignConfigHandler.Instance[known] is { Length: > 0 } byTest ? byTest : SegmentConfigVariable.Instance[known];

    static bool ParseBool(string text) => text.ToLowerInvariant() switch
    {
        "1" or "true" or "t" or "yes" or "y" or "on" => true,
        "0" or "false" or "f" or "no" or "n" or "off" or "" => false,
        _ => throw new FormatException(),
    };

    internal static void Report(string what, string reason, Exception? cause = null)
    {
        what = $"{nameof(FirebaseRemote)} {what}";
        Runtime.Current.Log.Warning($"{what}: {reason}", cause);
        WQAnalytic.Error(what);
    }
}
