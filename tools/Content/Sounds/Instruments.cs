namespace Velkora.Content.Sounds;

/// <summary>All the instruments of the game's sounds. Their tones have the pitches of real bars, tines and plates.</summary>
static class Instruments
{
    /// <summary>The knock of mallets, thumbs and picks.</summary>
    static readonly Tone[] mallet = [new(190, 0.1, 0.06), new(740, 0.12, 0.03), new(2350, 0.14, 0.014), new(4300, 0.08, 0.009)];
    static readonly Tone[] woodenBox =
        [new(118, 0.2, 0.12), new(210, 0.2, 0.09), new(385, 0.12, 0.05), new(1650, 0.1, 0.02), new(3600, 0.08, 0.01)];

    public static readonly Instrument Marimba = new(new(1, 1, 1.1), new(3.98, 0.6, 0.45), new(9.9, 0.35, 0.18)) { Body = mallet };

    /// <summary>Metal tines on a wooden box, plucked with the thumbs.</summary>
    public static readonly Instrument Kalimba = new(new(1, 1, 1.9), new(2.01, 0.25, 0.9), new(5.9, 0.4, 0.45), new(6.3, 0.15, 0.3))
    {
        Body = woodenBox,
    };

    public static readonly Instrument Vibraphone =
        new(new(1, 1, 4.5), new(4, 0.4, 1.8), new(10.1, 0.15, 0.5)) { Body = mallet, Release = 0.5 };

    public static readonly Instrument MusicBox = new(new(1, 1, 2.6), new(2, 0.12, 1.2), new(6.27, 0.3, 0.7), new(6.31, 0.15, 0.5))
    {
        Body = [new(900, 0.06, 0.02), new(5200, 0.06, 0.01)],
    };

    public static readonly Instrument Bells = new(new(1, 1, 2.6), new(2.76, 0.4, 1.3), new(5.4, 0.2, 0.5));

    public static readonly Instrument Guitar = new(Instrument.String(at: 0.2, seconds: 2.6, dullness: 0.85))
    {
        Body = [new(103, 0.1, 0.16), new(204, 0.1, 0.1), new(1900, 0.08, 0.015)],
        Release = 0.18,
    };

    /// <summary>Strings that are damped right after they are plucked.</summary>
    public static readonly Instrument Pizzicato = new(Instrument.String(at: 0.28, seconds: 0.75, dullness: 1)) { Body = woodenBox };

    public static readonly Instrument Bass = new(Instrument.String(at: 0.3, seconds: 1.8, dullness: 1.3))
    {
        Attack = 0.006,
        Release = 0.12,
    };

    /// <summary>A warm, steady background for the others.</summary>
    public static readonly Instrument Harmonium = new(
        new(1, 1, double.PositiveInfinity), new(1.003, 0.7, double.PositiveInfinity), new(2, 0.3, double.PositiveInfinity),
        new(3.004, 0.12, double.PositiveInfinity), new(4.01, 0.05, double.PositiveInfinity))
    {
        Attack = 0.5,
        Release = 0.9,
    };

    public static readonly Instrument Block = new(new(1, 1, 0.2), new(2.42, 0.6, 0.1), new(4.1, 0.35, 0.05)) { Body = mallet };

    /// <summary>A round metal plate, which rings with many tones.</summary>
    public static readonly Instrument Coin =
        new(new(1, 1, 0.8), new(1.73, 0.7, 0.7), new(2.33, 0.6, 0.55), new(3.91, 0.4, 0.35), new(5.95, 0.15, 0.15));

    /// <summary>A short metal rod.</summary>
    public static readonly Instrument Rod = new(new(1, 1, 0.4), new(2.76, 0.6, 0.25), new(5.4, 0.3, 0.12)) { Body = mallet };

    public static readonly Instrument Drum = new(new(1, 1, 0.3), new(1.59, 0.5, 0.16), new(2.14, 0.3, 0.1))
    {
        Body = mallet,
        Attack = 0.002,
    };
}
