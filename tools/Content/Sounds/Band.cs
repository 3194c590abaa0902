namespace Velkora.Content.Sounds;

/// <summary>The musicians, at volumes that leave the tune in front.</summary>
static class Band
{
    public static readonly Musician Kalimba = new(Instruments.Kalimba.Play, 0) { Pan = 0.1 };
    public static readonly Musician Marimba = new(Instruments.Marimba.Play, -1) { Pan = 0.3 };
    public static readonly Musician MusicBox = new(Instruments.MusicBox.Play, -2) { Pan = -0.15, Reverb = 0.45 };
    public static readonly Musician Vibraphone = new(Instruments.Vibraphone.Play, -1) { Pan = 0.2, Reverb = 0.4 };
    public static readonly Musician Bells = new(Instruments.Bells.Play, -12) { Pan = -0.4, Reverb = 0.6 };

    public static readonly Musician Guitar = new(Instruments.Guitar.Play, -4) { Pan = -0.35, Lowest = "F3" };
    public static readonly Musician Pizzicato = new(Instruments.Pizzicato.Play, -4) { Pan = 0.4, Lowest = "A3" };
    public static readonly Musician Bass = new(Instruments.Bass.Play, -5) { Reverb = 0.05, Lowest = "F2" };
    public static readonly Musician Harmonium = new(Instruments.Harmonium.Play, -9) { Pan = 0.15, Reverb = 0.4, Lowest = "F3" };

    public static readonly Musician Shaker =
        new((_, strength, _) => new Noise(5200, 4300) { Attack = 0.02 }.Play(strength, 0.08), -23) { Pan = 0.5 };
    public static readonly Musician Block = new(Instruments.Block.Play, -19) { Pan = -0.5, Lowest = "G4" };
}
