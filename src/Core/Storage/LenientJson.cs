using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;

namespace Velkora.Core.Storage;

/// <summary>
/// Reads texts that an earlier version has saved. A field that doesn't fit its type keeps the value from the constructor.
/// </summary>
public static partial class LenientJson
{
    /// <summary>Reads an object. Throws a <see cref="JsonException"/> only if the text as a whole can't be read as one.</summary>
    /// <param name="faults">A message for each field that was skipped.</param>
    public static T Read<T>(byte[] text, out List<string> faults) where T : notnull
    {
        faults = [];
        while (true)
        {
            try { return Json.Read<T>(text); }
            catch (JsonException error)
            {
                var root = JsonSerializer.Deserialize<JsonNode>(text, TreeOptions);
                if (!RemoveField(root, error.Path ?? "")) throw;
                faults.Add(error.Message);
                text = JsonSerializer.SerializeToUtf8Bytes(root);
            }
        }
    }

    static JsonSerializerOptions TreeOptions { get; } = new()
    {
        AllowDuplicateProperties = false, // otherwise a duplicate field causes an ArgumentException, which nobody expects
        ReadCommentHandling = JsonCommentHandling.Skip,
    };

    /// <summary>Removes the last field that the path names. For an invalid list item, that is the whole list.</summary>
    static bool RemoveField(JsonNode? node, string path)
    {
        (JsonObject? Owner, string Name) last = (null, "");
        foreach (Match step in PathSteps().Matches(path))
        {
            if (node is JsonObject owner)
            {
                last = (owner, step.Groups["name"].Value);
                node = owner[last.Name];
            }
            else if (node is JsonArray list && int.TryParse(step.Groups["index"].Value, out int index))
                node = list.ElementAtOrDefault(index);
        }
        return last.Owner?.Remove(last.Name) ?? false;
    }

    [GeneratedRegex(@"\.(?<name>[^.\[]+)|\['(?<name>.*?)'\]|\[(?<index>\d+)\]")]
    private static partial Regex PathSteps();
}
