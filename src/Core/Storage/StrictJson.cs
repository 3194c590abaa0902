using System.Text.Json;
using System.Text.Json.Serialization;

namespace Velkora.Core.Storage;

/// <summary>For files that people write: refuses also what <see cref="Json"/> passes over, which are mostly slips.</summary>
public static class StrictJson
{
    static readonly JsonSerializerOptions Options = new(Json.Options)
    {
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        Converters = { new KnownNumbers() },
    };

    /// <summary>Throws a <see cref="JsonException"/> that names line and field of the first fault.</summary>
    public static object? Read(string text, Type type)
    {
        try { return JsonSerializer.Deserialize(text, type, Options); }
        catch (JsonException error) { throw Json.Explain(error); }
    }

    /// <summary>Takes only numbers that an enumeration has a name for.</summary>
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
