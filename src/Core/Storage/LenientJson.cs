using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;

namespace Velkora.Core.Storage;

/// <summary>For texts that an earlier version has saved: a field that doesn't fit its type keeps the constructor's value.</summary>
public static partial class LenientJson
{
    /// <summary>Throws a <see cref="JsonException"/> only where the text as a whole is no such object.</summary>
    /// <param name="faults">A line for each field that was passed over.</param>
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
        AllowDuplicateProperties = false, // else a field that stands there twice ends in an ArgumentException, which nobody expects
        ReadCommentHandling = JsonCommentHandling.Skip,
    };

    /// <summary>Removes the last field that the path names: for a wrong item of a list, that is the list.</summary>
    static bool RemoveField(JsonNode? node, string path)
    {
        (JsonObject? Owner, string Name) last = (null, "");
        foreach (Match step in Steps().Matches(path))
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
    private static partial Regex Steps();
}
