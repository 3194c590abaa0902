namespace Velkora.Content.Sounds;

/// <summary>Some bars of music.</summary>
/// <param name="Harmony">A chord for each bar.</param>
sealed record Section(string Harmony, params Part[] Parts)
{
    public Chord[] Chords { get; } = [.. Notes.Words(Harmony).Select(name => new Chord(name))];
}

/// <summary>What one musician plays in a section. A text that is shorter than the section starts over.</summary>
sealed record Part(Musician Musician, string Text, double Strength, Func<string, Chord, int> Pitch);
