using System.Text.Json;

namespace Velkora.Backend;

/// <summary>
/// Receives the game's analytics events, and saves them for people to read: as one line of JSON each, in collected.jsonl.
/// </summary>
public sealed class Collector
{
    const int MaxInMemory = 10_000;

    readonly IDeviceClock clock;
    readonly Log log;
    readonly RollingFile? file;
    readonly List<string> remembered = [];

    internal Collector(IDeviceClock clock, WorldOptions options)
    {
        (this.clock, log) = (clock, options.Log);
        if (options.Folder != null) file = new(options.Folder, "collected");
    }

    /// <summary>All saved events, oldest first.</summary>
    public IEnumerable<string> Lines => file?.Lines ?? remembered;

    /// <summary>Saves all events of a message, or none. Returns the HTTP status, which tells the game whether to try again.</summary>
    internal int Receive(byte[] message)
    {
        if (message.Length > World.LargestBody) return 413;
        if (LinesOf(CollectorMessages.ReadRequests(message)) is not { } lines) return 400;
        try
        {
            Save(lines);
            return 200;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            log.Warning($"Analytics events can't be saved: {error.Message}");
            return 500;
        }
    }

    List<string>? LinesOf(List<AnalyticRequest>? requests)
    {
        if (requests is null or [] || requests.Sum(request => (long?)request.JsonData?.Length) > World.LargestBody) return null;
        var lines = new List<string>();
        foreach (var (day, user, text) in requests)
        {
            if (day == 0 || user == 0 || EventsIn(text ?? "") is not { } events) return null;
            string sender = $"\"received\":\"{clock.UtcNow:s}Z\",\"user_id\":{user},\"install_date\":{day}";
            lines.AddRange(events.Select(each => $"{{{sender},\"event\":{each}}}"));
        }
        return lines;
    }

    /// <summary>
    /// Returns the events as they were written, but without line breaks. JSON only has those between values, where a space does
    /// the same.
    /// </summary>
    static string[]? EventsIn(string chunk)
    {
        try
        {
            using var document = JsonDocument.Parse(chunk);
            var all = document.RootElement;
            if (all.ValueKind != JsonValueKind.Array || !all.EnumerateArray().All(IsEvent)) return null;
            return [.. all.EnumerateArray().Select(each => each.GetRawText().Replace('\n', ' ').Replace('\r', ' '))];
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException) { return null; }
    }

    static bool IsEvent(JsonElement one)
    {
        return one.ValueKind == JsonValueKind.Object
            && Has("dataset_id", JsonValueKind.String)
            && Has("event_name", JsonValueKind.String)
            && Has("event_string", JsonValueKind.Object);

        bool Has(string name, JsonValueKind kind) => one.TryGetProperty(name, out var member) && member.ValueKind == kind;
    }

    void Save(List<string> lines)
    {
        if (file != null) file.Append(lines);
        else
        {
            remembered.AddRange(lines);
            remembered.RemoveRange(0, Math.Max(0, remembered.Count - MaxInMemory));
        }
    }
}
