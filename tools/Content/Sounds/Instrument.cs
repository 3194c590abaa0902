namespace Velkora.Content.Sounds;

/// <summary>
/// One of the tones that make up a sound: its pitch (in hertz, or as a multiple of the lowest tone), its relative volume, and the
/// seconds until it has faded away.
/// </summary>
readonly record struct Tone(double Pitch, double Volume, double Seconds);

/// <summary>A bar, a string or a plate that is struck or plucked, as the sum of its tones.</summary>
sealed record Instrument(params Tone[] Tones)
{
    /// <summary>Tones above this frequency, in hertz, are held back so that nothing sounds harsh.</summary>
    const double Bright = 8000;

    /// <summary>The tones that all notes have in common, with pitches in hertz: the knock of the wooden body.</summary>
    public Tone[] Body { get; init; } = [];

    /// <summary>The seconds until a note is at its loudest.</summary>
    public double Attack { get; init; } = 0.001;

    /// <summary>The seconds that a note keeps sounding after its end. By default, it rings until it has faded.</summary>
    public double Release { get; init; } = double.PositiveInfinity;

    /// <param name="strength">From 0 to 1. Soft notes also sound duller.</param>
    public float[] Play(double hertz, double strength, double length)
    {
        double age = Math.Pow(440 / hertz, 0.6); // high notes fade sooner
        double rings = Math.Max(Tones.Max(tone => tone.Seconds) * age, Body.Select(tone => tone.Seconds).DefaultIfEmpty().Max());
        var sound = new float[Tape.Samples(Math.Min(rings, length + Release))];
        foreach (var tone in Tones)
            Add(sound, hertz * tone.Pitch, strength * tone.Volume * Math.Pow(tone.Pitch, 0.5 * (strength - 1)), tone.Seconds * age);
        foreach (var tone in Body) Add(sound, tone.Pitch, strength * tone.Volume, tone.Seconds);
        Envelope.Fade(sound, Attack, double.IsFinite(Release) ? Release : 0.01);
        return sound;
    }

    /// <summary>
    /// Returns the tones of a string that is plucked at this fraction of its length: near the end it sounds bright, in the middle
    /// hollow.
    /// </summary>
    public static Tone[] String(double at, double seconds, double dullness) =>
    [
        .. from number in Enumerable.Range(1, 20)
           let volume = Math.Abs(Math.Sin(Math.PI * number * at)) / Math.Pow(number, dullness)
           select new Tone(number * Math.Sqrt(1 + 0.00005 * number * number), volume, seconds / Math.Pow(number, 0.75)),
    ];

    /// <summary>Adds a tone that decays like a pendulum: each sample follows from the two before it.</summary>
    static void Add(float[] sound, double hertz, double volume, double seconds)
    {
        if (hertz > 15000) return;
        volume /= 1 + Math.Pow(hertz / Bright, 2);
        double turn = Math.Tau * hertz / Tape.Rate, keep = Math.Pow(0.001, 1 / (seconds * Tape.Rate));
        double next = 2 * keep * Math.Cos(turn), last = keep * keep, before = 0, now = volume * keep * Math.Sin(turn);
        for (int i = 1; i < sound.Length; i++)
        {
            sound[i] += (float)now;
            (before, now) = (now, next * now - last * before);
        }
    }
}
