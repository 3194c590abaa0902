using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Velkora.Core.Storage;

/// <summary>
/// Objects as JSON texts: fields by name, enumerations as numbers, vectors as lists of numbers. What a text leaves out
/// keeps the value that the constructor gave it; what it names beyond the fields is passed over.
/// </summary>
public static class Json
{
    internal static readonly JsonSerializerOptions Options = new()
    {
        TypeInfoResolver = new FieldContracts(),
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        Converters = { new VectorLists<Vector2>(), new VectorLists<Vector3>() },
    };

    public static string Write(object value) => JsonSerializer.Serialize(value, value.GetType(), Options);

    /// <summary>The same text in UTF-8.</summary>
    public static byte[] Bytes(object value) => JsonSerializer.SerializeToUtf8Bytes(value, value.GetType(), Options);

    /// <summary>Throws a <see cref="JsonException"/> that names line and field when the text doesn't fit.</summary>
    public static T Read<T>(string text) where T : notnull
    {
        try { return Present(JsonSerializer.Deserialize<T>(text, Options)); }
        catch (JsonException error) { throw Explain(error); }
    }

    /// <summary>The same for a text that may say "null".</summary>
    public static T? ReadOptional<T>(string text) where T : class
    {
        try { return JsonSerializer.Deserialize<T>(text, Options); }
        catch (JsonException error) { throw Explain(error); }
    }

    public static T Read<T>(ReadOnlySpan<byte> text) where T : notnull
    {
        try { return Present(JsonSerializer.Deserialize<T>(text, Options)); }
        catch (JsonException error) { throw Explain(error); }
    }

    public static object Read(string text, Type type)
    {
        try { return Present(JsonSerializer.Deserialize(text, type, Options)); }
        catch (JsonException error) { throw Explain(error); }
    }

    static T Present<T>(T? value) => value ?? throw new JsonException("The text holds nothing", "$", 0, 0);

    internal static JsonException Explain(JsonException error)
    {
        string reason = error.Message.Split(" Path: ")[0];
        string field = error.Path switch
        {
            ['$', '.', .. var name] => $", field {name}",
            ['$', '[', ..] => $", item {error.Path[1..]}",
            _ => "",
        };
        string message = $"Line {error.LineNumber + 1}{field}: {reason}";
        return new JsonException(message, error.Path, error.LineNumber, error.BytePositionInLine, error);
    }
}
