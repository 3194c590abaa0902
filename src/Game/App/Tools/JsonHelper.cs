namespace Velkora.Game.App;

public static class JsonHelper
{
    /// <summary>Reads a JSON text that consists of a single array.</summary>
    public static T[] getJsonArray<T>(string json) => Json.Read<T[]>(json);
}
