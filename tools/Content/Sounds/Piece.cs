namespace Velkora.Content.Sounds;

/// <summary>A piece of music that loops for ever.</summary>
/// <param name="Beats">The number of beats in a minute.</param>
/// <param name="Steps">The number of steps in a bar, two for each beat.</param>
sealed record Piece(string Name, int Beats, int Steps, params Section[] Sections)
{
    /// <summary>The loudness of every piece, in decibels.</summary>
    const double Level = -21;

    /// <summary>The seconds before the first beat. The loop point and the game's fade-in both fall into this pause.</summary>
    const double Lead = 0.35;

    /// <summary>How late every second step is played, as a fraction of a step.</summary>
    public double Swing { get; init; }

    double Step => 30.0 / Beats;

    public Tape Record()
    {
        var tape = NewTape();
        foreach (var musician in Sections.SelectMany(section => section.Parts).Select(part => part.Musician).Distinct())
            tape.Add(Record(musician));
        tape.Amplify(Level - Loudness.Measure(tape, tape.Seconds));
        tape.Fade(0.01, 0.01);
        return tape;
    }

    Tape NewTape() => new(Step * Steps * Sections.Sum(section => section.Chords.Length), loops: true);

    Tape Record(Musician musician)
    {
        var tape = NewTape();
        var hand = new RandomSource(1);
        double begin = Lead;
        foreach (var section in Sections)
        {
            foreach (var part in section.Parts.Where(part => part.Musician == musician)) Play(part, section.Chords, begin, tape, hand);
            begin += section.Chords.Length * Steps * Step;
        }
        tape.AddReverb(1.4);
        tape.Amplify(musician.Level - Loudness.Measure(tape, 3));
        return tape;
    }

    /// <summary>
    /// Plays a part less evenly than a machine would: notes come a little early or late, those of a chord one after another, and the
    /// beats are stronger.
    /// </summary>
    void Play(Part part, Chord[] chords, double begin, Tape tape, RandomSource hand)
    {
        int end = chords.Length * Steps, length = Notes.Words(part.Text).Length, before = -1;
        double strum = 0;
        for (int round = 0; round < end; round += length)
            foreach (var note in Notes.Read(part.Text))
            {
                int step = round + note.Step;
                if (step >= end) break;
                strum = step == before ? strum + 0.012 : 0;
                before = step;
                double late = (step % 2 == 1 ? Swing : 0) * Step + strum + hand.Range(-0.006f, 0.006f);
                double strength = part.Strength * (step % Steps == 0 ? 1.1 : step % 2 == 1 ? 0.85 : 1) * hand.Range(0.9f, 1.1f);
                int pitch = part.Pitch(note.Name, chords[step / Steps]);
                float[] sound = part.Musician.Play(Notes.Hertz(pitch), strength, note.Steps * Step);
                tape.Add(sound, begin + step * Step + late, pan: part.Musician.Pan, reverb: part.Musician.Reverb);
            }
    }
}
