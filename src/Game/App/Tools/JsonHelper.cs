namespace Velkora.Game.App;

public static class JsonHelper
{
    /// <summary>Reads a list that stands in a text by itself.</summary>
    public static T[] getJsonArray<T>(string json) => Json.Read<T[]>(json);
}
