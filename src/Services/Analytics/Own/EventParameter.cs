using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Velkora.Services.Analytics;

/// <summary>
/// A parameter of an event for the game's own analytics. It is serialised later, on another thread, so an object in it must not change.
/// </summary>
public sealed class EventParameter
{
    public const byte k_stringType = 0, k_longType = 1, k_doubleType = 2, k_objectType = 3, k_objectArrayType = 4;

    static readonly JsonSerializerOptions options = new()
    {
        IncludeFields = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        Converters = { new DoublesWithPoint() },
    };

    readonly object? _value;

    public EventParameter(string key, string? value) => (_key, _value, _type) = (key, value ?? "", k_stringType);
    public EventParameter(string key, long value) => (_key, _value, _type) = (key, value, k_longType);
    public EventParameter(string key, double value) => (_key, _value, _type) = (key, value, k_doubleType);
    public EventParameter(string key, object? value) => (_key, _value, _type) = (key, value, k_objectType);
    public EventParameter(string key, object?[] value) => (_key, _value, _type) = (key, value, k_objectArrayType);

    public string _key { get; }
    public byte _type { get; }

    /// <summary>Returns the parameter as a member of a JSON object, or an empty string if it has no key.</summary>
    public override string ToString() =>
        string.IsNullOrEmpty(_key) ? "" : $"{Text(_key)}:{(_type == k_doubleType ? Number((double)_value!) : Text(_value))}";

    internal static string Text(object? value) => JsonSerializer.Serialize(value, options);

    /// <summary>Returns a number as JSON. Infinity and NaN, for which JSON has no notation, become null.</summary>
    static string Number(double value) => double.IsFinite(value) ? value.ToString(CultureInfo.InvariantCulture) : "null";

    /// <summary>Writes whole numbers inside an object with a decimal point: 0 becomes 0.0.</summary>
    sealed class DoublesWithPoint : JsonConverter<double>
    {
        public override double Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => reader.GetDouble();

        public override void Write(Utf8JsonWriter writer, double value, JsonSerializerOptions options)
        {
            string text = Number(value);
            writer.WriteRawValue(text.All(letter => letter is '-' or (>= '0' and <= '9')) ? text + ".0" : text);
        }
    }
}
