using System.Text.Json;
using System.Text.Json.Serialization;

namespace Velkora.Core.Storage;

/// <summary>
/// Reads files that are written by hand. It also rejects what <see cref="Json"/> ignores, because that is usually a mistake.
/// </summary>
public static class StrictJson
{
    static readonly JsonSerializerOptions Options = new(Json.Options)
    {
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        Converters = { new KnownNumbers() },
    };

    /// <summary>Reads an object. Throws a <see cref="JsonException"/> that names the line and field of the first error.</summary>
    public static object? Read(string text, Type type)
    {
        try { return JsonSerializer.Deserialize(text, type, Options); }
        catch (JsonException error) { throw Json.Explain(error); }
    }

    /// <summary>Accepts only numbers for which the enum has a name.</summary>
    sealed class KnownNumbers : JsonConverterFactory
    {
        public override bool CanConvert(Type type) => type.IsEnum;

        public override JsonConverter CreateConverter(Type type, JsonSerializerOptions options) =>
            (JsonConverter)Activator.CreateInstance(typeof(Of<>).MakeGenericType(type))!;

        sealed class Of<T> : JsonConverter<T> where T : struct, Enum
        {
            public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
            {
                var value = (T)Enum.ToObject(type, reader.GetInt32());
                return Enum.IsDefined(value) ? value : throw new JsonException($"{type.Name} has no {value}");
            }

            public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) => throw new NotSupportedException();
        }
    }
}
