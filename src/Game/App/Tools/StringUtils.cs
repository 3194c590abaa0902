using System.Globalization;

namespace Velkora.Game.App;

public static class StringUtils
{
    public static bool IsASCII(string str) => System.Text.Ascii.IsValid(str);

    /// <summary>Parses numbers such as "3,5,8". Returns null if any part isn't a number.</summary>
    public static List<int>? ToListInt(string? str, char separator) => ToList<int>(str, separator,
        piece => int.TryParse(piece, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : null);

    public static List<float>? ToListFloat(string? str, char separator) =>
        ToList<float>(str, separator, piece => float.TryParse(piece, CultureInfo.InvariantCulture, out float number) ? number : null);

    /// <summary>Parses the names or numbers of enum members. Returns null if any part isn't valid.</summary>
    public static List<T>? ToListEnum<T>(string? str, char separator) where T : struct, Enum =>
        ToList<T>(str, separator, piece => Enum.TryParse(piece, out T value) ? value : null);

    public static string? ToLowerFirstChar(string? input) =>
        string.IsNullOrEmpty(input) ? input : char.ToLowerInvariant(input[0]) + input[1..];

    static List<T>? ToList<T>(string? str, char separator, Func<string, T?> parse) where T : struct
    {
        var list = new List<T>();
        foreach (string piece in str?.Split(separator) ?? [""])
        {
            if (parse(piece) is not { } value) return null;
            list.Add(value);
        }
        return list;
    }
}
