namespace Velkora.Game.Analytics;

// The parameters that most events share, cut into pieces that are short enough for the analytics service.
public sealed partial class WQAnalytic
{
    /// <summary>The maximum length of a piece of a long text, and of a chunk of several short ones.</summary>
    const int PieceLength = 100, PackedLength = 96;

    static readonly string[] pieceNames = [.. "0123456789abcdefgh".Select(letter => $"prArray_{letter}")];

    /// <summary>Returns the ids of the player's running A/B tests.</summary>
    public static string GetBasicInfoAll() => string.Join('&', Player?.RunningIds ?? []);

    /// <summary>Returns the ids of the player's running A/B tests and, after a $, of those that have ended.</summary>
    public static string GetAbTestInfo() => Player == null ? "" : $"{GetBasicInfoAll()}${string.Join('&', Player.JoinedIds)}";

    public static string GetLiveopsInfo() => "";

    /// <summary>Returns the player's lifetime counters as one text.</summary>
    public static string GetTrackingInfo() => lttmInstance?.GetString() ?? Preferences.GetText(LifetimeTrackManager.Key);

    /// <summary>Returns the first 18 pieces of the lifetime counters.</summary>
    public static WQParameter[] GetDetailGamestate()
    {
        string counters = GetTrackingInfo();
        return [.. pieceNames.Select((name, key) => new WQParameter(name, Piece(counters, PieceLength, key)))];
    }

    /// <summary>Returns the parameters that every classic event ends with. There are none.</summary>
    public static WQParameter[] GetEventInfo() => [];

    public static WQParameter[] InsertCustomParams(WQParameter[] sources, WQParameter[]? target) => [.. sources, .. target ?? []];

    /// <summary>Splits a text into 20 pieces of 100 characters, by their index. Pieces beyond the end of the text are empty.</summary>
    public static Dictionary<int, string> SplitString(string text) => Split(text, PieceLength, count: 20);

    /// <summary>Splits a text into 4 pieces of 96 characters, by their index. Pieces beyond the end of the text are empty.</summary>
    public static Dictionary<int, string> SplitStringAnalytics(string text) => Split(text, PackedLength, count: 4);

    /// <summary>Joins texts into at most 10 chunks. No text is split: one that doesn't fit any more starts the next chunk.</summary>
    public static Dictionary<int, string> GetConcatenatedStringsList(IEnumerable<string> texts) => Pack(texts, ',');

    public static Dictionary<int, string> GetConcatenatedStrings(IEnumerable<int> integers) =>
        Pack(integers.Select(number => $"{number}"), '_');

    public static WQParameter[] CreateDetailParameters(string[] keys, string[] values) =>
        [.. keys.Zip(values, (key, value) => new WQParameter(key, value))];

    public static WQParameter OnlineTimestampParameter() => new("onlineTimestamp", $"{Preferences.GetFloat("onlineTimestamp")}");

    /// <summary>Returns the date, such as 20240305 for 5 March 2024. The year and month are in UTC, but the day is local.</summary>
    public static string NowDateStr()
    {
        var device = Runtime.Current.Device;
        return $"{device.UtcNow:yyyyMM}{device.UtcNow + device.UtcOffset:dd}";
    }

    /// <summary>Returns the load timeouts of the ad networks, taken from their credentials, as one text.</summary>
    public static string WaterFallInfoToString(IEnumerable<IReadOnlyDictionary<string, object>> waterfall) =>
        string.Concat(waterfall.Select(credentials => credentials.GetValueOrDefault("load_timeout")));

    public void LogAllParams(IEnumerable<WQParameter> parameters)
    {
        foreach (var parameter in parameters) Runtime.Log.Info($"Name: {parameter.name}, Value: {parameter.value}");
    }

    static Dictionary<int, string> Split(string text, int length, int count) =>
        Enumerable.Range(0, count).ToDictionary(key => key, key => Piece(text, length, key));

    static string Piece(string text, int length, int key) =>
        text[Math.Min(key * length, text.Length)..Math.Min((key + 1) * length, text.Length)];

    static Dictionary<int, string> Pack(IEnumerable<string> texts, char separator)
    {
        var chunks = Enumerable.Range(0, 10).ToDictionary(key => key, _ => "");
        int key = 0;
        foreach (string text in texts)
        {
            if (chunks[key].Length + 1 + text.Length > PackedLength && ++key == chunks.Count) break;
            chunks[key] += chunks[key] == "" ? text : separator + text;
        }
        return chunks;
    }
}
