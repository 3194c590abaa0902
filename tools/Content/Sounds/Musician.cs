namespace Velkora.Content.Sounds;

/// <summary>A member of the band.</summary>
/// <param name="Play">Returns the samples of a note from its pitch in hertz, its strength and its length in seconds.</param>
/// <param name="Level">The musician's loudness in relation to the others, in decibels.</param>
sealed record Musician(Func<double, double, double, float[]> Play, double Level)
{
    /// <summary>The place in the stereo field, from -1 (left) to 1 (right).</summary>
    public double Pan { get; init; }

    /// <summary>How much of the sound goes into the reverb.</summary>
    public double Reverb { get; init; } = 0.35;

    /// <summary>The note from which chords and basses are played upwards.</summary>
    public string Lowest { get; init; } = "A3";

    /// <summary>Plays the notes as they are written, or some octaves higher.</summary>
    public Part Tune(string tune, int higher = 0) => new(this, tune, 0.8, (name, _) => Notes.Pitch(name) + 12 * higher);

    /// <summary>Plays the chord's notes by number, from the lowest one up, over and over.</summary>
    public Part Chords(string pattern) =>
        new(this, pattern, 0.65, (number, chord) => chord.From(Notes.Pitch(Lowest), int.Parse(number)));

    /// <summary>Plays root (1), third (3), fifth (5) and octave (8), over and over.</summary>
    public Part Basses(string pattern) =>
        new(this, pattern, 0.7, (degree, chord) => chord.Degree(Notes.Pitch(Lowest), int.Parse(degree)));

    /// <summary>Strikes at each x, over and over.</summary>
    public Part Beats(string pattern) => new(this, pattern, 0.6, (_, _) => Notes.Pitch(Lowest));
}
