using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Velkora.Core.Storage;

/// <summary>
/// Converts objects to JSON and back: fields by name, enums as numbers, vectors as lists of numbers. Fields that are missing
/// from a text keep the value from the constructor, and unknown ones are ignored.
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
        Converters = { new VectorConverter<Vector2>(), new VectorConverter<Vector3>() },
    };

    public static string Write(object value) => JsonSerializer.Serialize(value, value.GetType(), Options);

    /// <summary>Returns an object as JSON in UTF-8.</summary>
    public static byte[] Bytes(object value) => JsonSerializer.SerializeToUtf8Bytes(value, value.GetType(), Options);

    /// <summary>
    /// Reads an object. If the text doesn't fit its type, throws a <see cref="JsonException"/> that names the line and field.
    /// </summary>
    public static T Read<T>(string text) where T : notnull
    {
        try { return Present(JsonSerializer.Deserialize<T>(text, Options)); }
        catch (JsonException error) { throw Explain(error); }
    }

    /// <summary>Reads an object from a text that may be "null".</summary>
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

    static T Present<T>(T? value) => value ?? throw new JsonException("The text is null", "$", 0, 0);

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
