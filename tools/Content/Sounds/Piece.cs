namespace Velkora.Content.Sounds;

/// <summary>A piece of music that goes round for ever.</summary>
/// <param name="Beats">In a minute.</param>
/// <param name="Steps">In a bar, two for each beat.</param>
sealed record Piece(string Name, int Beats, int Steps, params Section[] Sections)
{
    const double Level = -21;

    /// <summary>The first beat comes after this much. So the end, and the moment when the music fades in, lie in a pause.</summary>
    const double Lead = 0.35;

    /// <summary>The part of a step by which every second one comes late.</summary>
    public double Swing { get; init; }

    double Step => 30.0 / Beats;

    public Tape Record()
    {
        var tape = NewTape();
        foreach (var player in Sections.SelectMany(section => section.Parts).Select(part => part.Player).Distinct())
            tape.Add(Record(player));
        tape.Amplify(Level - Loudness.Measure(tape, tape.Seconds));
        tape.Fade(0.01, 0.01);
        return tape;
    }

    Tape NewTape() => new(Step * Steps * Sections.Sum(section => section.Chords.Length), loops: true);

    Tape Record(Player player)
    {
        var tape = NewTape();
        var hand = new RandomSource(1);
        double begin = Lead;
        foreach (var section in Sections)
        {
            foreach (var part in section.Parts.Where(part => part.Player == player)) Play(part, section.Chords, begin, tape, hand);
            begin += section.Chords.Length * Steps * Step;
        }
        tape.AddEcho(1.4);
        tape.Amplify(player.Level - Loudness.Measure(tape, 3));
        return tape;
    }

    /// <summary>
    /// No hand is as even as a machine: notes come a little early or late, those of a chord one after the other, and the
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
                float[] sound = part.Player.Play(Notes.Hertz(pitch), strength, note.Steps * Step);
                tape.Add(sound, begin + step * Step + late, place: part.Player.Place, room: part.Player.Room);
            }
    }
}
