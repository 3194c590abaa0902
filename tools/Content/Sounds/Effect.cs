namespace Velkora.Content.Sounds;

/// <summary>A short sound of the game.</summary>
sealed record Effect(string Name, Action<Tape> Play)
{
    /// <summary>
    /// The loudness of an effect that isn't <see cref="Softer"/>, in decibels, and the seconds of its loudest part in which that is
    /// measured.
    /// </summary>
    const double Level = -21, LoudestPart = 0.2;

    /// <summary>The maximum length of an effect, in seconds.</summary>
    const double Longest = 4;

    /// <summary>How much quieter it is than the other effects, in decibels. Sounds that are heard all the time mustn't shout.</summary>
    public double Softer { get; init; }

    /// <summary>The seconds after which it starts over, or 0 if it plays only once.</summary>
    public double Loop { get; init; }

    /// <summary>Creates the same sound at several pitches, one of which is picked at random each time.</summary>
    public static IEnumerable<Effect> Each(string name, string notes, Action<Tape, string> play, double softer = 0) =>
        notes.Split(' ').Select((note, i) => new Effect($"{name}{i + 1}", tape => play(tape, note)) { Softer = softer });

    public Tape Record()
    {
        var tape = new Tape(Loop > 0 ? Loop : Longest, loops: Loop > 0);
        Play(tape);
        tape.AddReverb(0.5);
        tape.Amplify(Level - Softer - Loudness.Measure(tape, LoudestPart));
        if (Loop == 0) tape.Trim();
        return tape;
    }
}
