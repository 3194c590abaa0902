using System.Runtime.InteropServices;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Velkora.Core.Storage;

/// <summary>Reads and writes a vector as a list of its numbers: [0.5, 1].</summary>
sealed class VectorConverter<T> : JsonConverter<T> where T : unmanaged
{
    public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        T vector = default;
        var numbers = Numbers(ref vector);
        bool fits = reader.TokenType == JsonTokenType.StartArray;
        for (int i = 0; i < numbers.Length && fits; i++)
            if (fits = reader.Read() && reader.TokenType == JsonTokenType.Number) numbers[i] = reader.GetSingle();
        if (!fits || !reader.Read() || reader.TokenType != JsonTokenType.EndArray)
            throw new JsonException($"Expected a list of {numbers.Length} numbers");
        return vector;
    }

    public override void Write(Utf8JsonWriter writer, T vector, JsonSerializerOptions options)
    {
        writer.WriteStartArray();
        foreach (float number in Numbers(ref vector)) writer.WriteNumberValue(number);
        writer.WriteEndArray();
    }

    static Span<float> Numbers(ref T vector) => MemoryMarshal.Cast<T, float>(new Span<T>(ref vector));
}
