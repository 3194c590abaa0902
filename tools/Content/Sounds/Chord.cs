namespace Velkora.Content.Sounds;

/// <summary>The notes of a chord with a name such as "F", "Dm7" or "Bbmaj7".</summary>
sealed class Chord
{
    readonly int root;
    readonly int[] steps;

    public Chord(string name)
    {
        int split = name[1..].StartsWith('b') ? 2 : 1;
        root = Notes.PitchClass(name[..split]);
        steps = name[split..] switch
        {
            "" => [0, 4, 7],
            "m" => [0, 3, 7],
            "7" => [0, 4, 7, 10],
            "9" => [0, 4, 7, 2],
            "m7" => [0, 3, 7, 10],
            "maj7" => [0, 4, 7, 11],
            _ => throw new FormatException($"{name} isn't a chord"),
        };
    }

    /// <summary>
    /// Returns one of the chord's notes, counted upwards from the lowest pitch. This keeps neighbouring chords close to each other.
    /// </summary>
    public int From(int lowest, int number) =>
        Enumerable.Range(lowest, 60).Where(pitch => steps.Contains((pitch - root + 120) % 12)).ElementAt(number - 1);

    /// <summary>Returns a note for a bass: 1 is the root, 3 the third, 5 the fifth, 8 the octave.</summary>
    public int Degree(int lowest, int degree) => lowest + (root - lowest % 12 + 12) % 12 + degree switch
    {
        1 => 0,
        3 => steps[1],
        5 => 7,
        8 => 12,
        _ => throw new FormatException($"A bass has no {degree}"),
    };
}
