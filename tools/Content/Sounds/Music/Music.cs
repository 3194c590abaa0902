using static Velkora.Content.Sounds.Band;

namespace Velkora.Content.Sounds;

/// <summary>All music, with each piece in a file of its own. It is calm, and in F like the short sounds.</summary>
static partial class Music
{
    public static readonly Piece[] All = [MenuMusic(), MenuMusic1(), Music1(), Music2(), Music3(), GameMusic1(), GameMusic2()];

    /// <summary>The last chord, which fades away before the piece starts over.</summary>
    static Section End(Musician solo, string bars = "F") => new(bars,
        Guitar.Chords("1+2+3+4 - - - - - - - . . . ."),
        Bass.Basses("1 - - - - - - - . . . ."),
        solo.Tune("F5 - - - - - - - . . . ."),
        Bells.Tune(". . . C6 F6 - - - . . . ."));
}
