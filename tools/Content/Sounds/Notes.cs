namespace Velkora.Content.Sounds;

/// <summary>A note of a tune, as it is written, counted in steps from the tune's begin.</summary>
readonly record struct Note(int Step, int Steps, string Name);

/// <summary>
/// Tunes as texts, a word for each step: "F4" is a note, "F4+A4" are two at once, "-" lets them go on, "." is a rest.
/// "|" parts the bars, for the reader alone.
/// </summary>
static class Notes
{
    const int A4 = 69;

    public static IEnumerable<Note> Read(string tune)
    {
        string[] words = Words(tune);
        for (int i = 0; i < words.Length; i++)
        {
            if (words[i] is "-" or ".") continue;
            int length = 1 + words.Skip(i + 1).TakeWhile(word => word == "-").Count();
            foreach (string name in words[i].Split('+')) yield return new(i, length, name);
        }
    }

    /// <summary>All words but the bars' lines.</summary>
    public static string[] Words(string text) =>
        [.. text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Where(word => word != "|")];

    public static double Hertz(string name) => Hertz(Pitch(name));

    public static double Hertz(int pitch) => 440 * Math.Pow(2, (pitch - A4) / 12.0);

    /// <summary>"A4" is 69, and each half-tone one more.</summary>
    public static int Pitch(string name) => 12 * (name[^1] - '0' + 1) + Class(name[..^1]);

    /// <summary>"C" is 0, "Bb" is 10.</summary>
    public static int Class(string name) => name switch
    {
        "C" => 0,
        "Db" => 1,
        "D" => 2,
        "Eb" => 3,
        "E" => 4,
        "F" => 5,
        "Gb" => 6,
        "G" => 7,
        "Ab" => 8,
        "A" => 9,
        "Bb" => 10,
        "B" => 11,
        _ => throw new FormatException($"{name} is no note"),
    };
}
