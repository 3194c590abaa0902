using System.Reflection;
using System.Text.Json;

namespace Velkora.Backend;

/// <summary>A text from outside. So far, it has only been checked to be a JSON object that names a command.</summary>
sealed class Message(string text, JsonDocument document, string name) : IDisposable
{
    static readonly JsonDocumentOptions strict = new() { AllowDuplicateProperties = false, MaxDepth = 8 };

    public string Name => name;

    /// <summary>Parses a text. Returns null if it isn't a JSON object that names a command.</summary>
    public static Message? Parse(string text, string commandField)
    {
        JsonDocument? document = null;
        try
        {
            document = JsonDocument.Parse(text, strict);
            if (document.RootElement.TryGetProperty(commandField, out var field) && field.GetString() is { } name)
                return new(text, document, name);
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException or ArgumentException) { }
        document?.Dispose();
        return null;
    }

    public TRequest Read<TRequest>() => (TRequest)Read(typeof(TRequest));

    /// <summary>
    /// Reads the message as a request. Refuses it if a field is missing: a save without its text mustn't be taken for an empty
    /// one.
    /// </summary>
    public object Read(Type type)
    {
        try
        {
            var fields = type.GetFields(BindingFlags.Instance | BindingFlags.Public);
            Refusal.Unless(fields.All(field => Has(field.Name) || field.IsDefined(typeof(NotStoredAttribute))));
            return Json.Read(text, type);
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException) { throw Refusal.Malformed(); }
    }

    public void Dispose() => document.Dispose();

    public bool Has(string field) => document.RootElement.TryGetProperty(field, out var value) && value.ValueKind != JsonValueKind.Null;
}
