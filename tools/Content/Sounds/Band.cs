namespace Velkora.Content.Sounds;

/// <summary>The players of the music, at volumes that leave the tune in front.</summary>
static class Band
{
    public static readonly Player Kalimba = new(Instruments.Kalimba.Play, 0) { Place = 0.1 };
    public static readonly Player Marimba = new(Instruments.Marimba.Play, -1) { Place = 0.3 };
    public static readonly Player MusicBox = new(Instruments.MusicBox.Play, -2) { Place = -0.15, Room = 0.45 };
    public static readonly Player Vibraphone = new(Instruments.Vibraphone.Play, -1) { Place = 0.2, Room = 0.4 };
    public static readonly Player Bells = new(Instruments.Bells.Play, -12) { Place = -0.4, Room = 0.6 };

    public static readonly Player Guitar = new(Instruments.Guitar.Play, -4) { Place = -0.35, Lowest = "F3" };
    public static readonly Player Pizzicato = new(Instruments.Pizzicato.Play, -4) { Place = 0.4, Lowest = "A3" };
    public static readonly Player Bass = new(Instruments.Bass.Play, -5) { Room = 0.05, Lowest = "F2" };
    public static readonly Player Harmonium = new(Instruments.Harmonium.Play, -9) { Place = 0.15, Room = 0.4, Lowest = "F3" };

    public static readonly Player Shaker =
        new((_, strength, _) => new Air(5200, 4300) { Rise = 0.02 }.Play(strength, 0.08), -23) { Place = 0.5 };
    public static readonly Player Block = new(Instruments.Block.Play, -19) { Place = -0.5, Lowest = "G4" };
}
