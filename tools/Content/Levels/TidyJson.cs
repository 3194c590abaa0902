using System.Reflection;
using System.Text.Json.Nodes;

namespace Velkora.Content.Levels;

/// <summary>Writes objects as JSON in the way that people would: without default values, and with simple objects on one line.</summary>
public static class TidyJson
{
    public static string Write(object value) => Format(Prune(value, value.GetType()), "") + "\n";

    static JsonNode? Prune(object? value, Type type)
    {
        if (value is string or ValueType or null) return JsonNode.Parse(Json.Write(value!));
        if (value is IEnumerable list) return new JsonArray([.. list.Cast<object>().Select(item => Prune(item, ItemOf(type)))]);
        var (kept, usual) = (new JsonObject(), Activator.CreateInstance(type));
        foreach (var field in type.GetFields(BindingFlags.Public | BindingFlags.Instance))
        {
            var (written, unsaid) = (Prune(field.GetValue(value), field.FieldType), Prune(field.GetValue(usual), field.FieldType));
            if (!JsonNode.DeepEquals(written, unsaid)) kept[field.Name] = written;
        }
        return kept;
    }

    static Type ItemOf(Type list) => list.GetElementType() ?? list.GetGenericArguments()[0];

    static string Format(JsonNode? node, string indent)
    {
        if (!HasParts(node)) return Line(node);
        string deeper = indent + "  ";
        if (node is JsonArray list) return $"[\n{string.Join(",\n", list.Select(item => deeper + Format(item, deeper)))}\n{indent}]";
        var members = node!.AsObject().Select(member => $"{deeper}\"{member.Key}\": {Format(member.Value, deeper)}");
        return $"{{\n{string.Join(",\n", members)}\n{indent}}}";
    }

    static bool HasParts(JsonNode? node) => node switch
    {
        JsonObject members => members.Any(member => member.Value is JsonObject || HasParts(member.Value)),
        JsonArray list => list.Any(item => item is JsonObject || HasParts(item)),
        _ => false,
    };

    static string Line(JsonNode? node) => node switch
    {
        JsonObject members => $"{{ {string.Join(", ", members.Select(member => $"\"{member.Key}\": {Line(member.Value)}"))} }}",
        JsonArray list => $"[{string.Join(", ", list.Select(Line))}]",
        _ => node?.ToJsonString() ?? "null",
    };
}
