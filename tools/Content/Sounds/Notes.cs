namespace Velkora.Content.Sounds;

/// <summary>A written note. Its start and its length are counted in steps of the tune.</summary>
readonly record struct Note(int Step, int Steps, string Name);

/// <summary>
/// Reads tunes from texts with one word for each step: "F4" is a note, "F4+A4" are two at once, "-" holds them, "." is a rest. "|"
/// separates bars, but only for the reader.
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

    /// <summary>Returns all words except the bar lines.</summary>
    public static string[] Words(string text) =>
        [.. text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Where(word => word != "|")];

    public static double Hertz(string name) => Hertz(Pitch(name));

    public static double Hertz(int pitch) => 440 * Math.Pow(2, (pitch - A4) / 12.0);

    /// <summary>Returns the pitch as a MIDI number: 69 for "A4", and one more for each semitone.</summary>
    public static int Pitch(string name) => 12 * (name[^1] - '0' + 1) + PitchClass(name[..^1]);

    /// <summary>Returns the note's place in the octave: 0 for "C", 10 for "Bb".</summary>
    public static int PitchClass(string name) => name switch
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
        _ => throw new FormatException($"{name} isn't a note"),
    };
}
