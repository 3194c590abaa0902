using static Velkora.Content.Sounds.Band;

namespace Velkora.Content.Sounds;

static partial class Music
{
    /// <summary>Little wheels that turn one another.</summary>
    static Piece GameMusic1()
    {
        const string verse = "F | Bb | F | C | F | Bb | C7 | F", bridge = "Dm | Dm | Bb | Bb | Gm7 | Gm7 | C | C7";
        const string tune = """
            F5 .  A5 .  C6 .  A5 .  | Bb5 . F5 .  D5 -  -  .  | C5 .  F5 .  A5 .  G5 F5 | G5 -  E5 .  C5 -  -  .
            F5 .  A5 .  C6 .  A5 .  | Bb5 . D6 .  Bb5 - -  .  | G5 .  A5 .  Bb5 . G5 E5 | F5 -  -  -  .  .  .  .
            """;
        const string answer = """
            A5 .  C6 .  A5 .  F5 .  | D5 .  F5 .  Bb5 - -  .  | A5 .  F5 .  C5 .  F5 A5 | G5 -  -  .  E5 -  -  .
            A5 .  C6 .  F5 .  A5 .  | Bb5 . F5 .  D5 .  F5 .  | E5 .  G5 .  C5 .  E5 G5 | F5 -  -  -  .  .  .  .
            """;
        const string high = """
            D5 .  F5 .  A5 -  -  .  | .  .  G5 F5 D5 -  -  .  | D5 .  F5 .  Bb5 - -  .  | .  .  A5 F5 D5 -  -  .
            D5 .  G5 .  Bb5 - -  .  | .  .  A5 G5 D5 -  -  .  | E5 .  G5 .  C6 -  -  .  | .  .  Bb5 G5 E5 -  -  .
            """;

        var wheels = Pizzicato.Chords("1 3 2 3 4 3 2 3");
        var bass = Bass.Basses("1 - . . 5 - . . | 1 - . . 5 - 3 .");
        var block = Block.Beats("x . . . x . . .");
        var guitar = Guitar.Chords(". . 2+3+4 - . . 2+3+4 -");
        return new("GameMusic1", Beats: 96, Steps: 8,
            new(verse, wheels, bass, MusicBox.Tune(tune)),
            new(verse, wheels, bass, block, guitar, MusicBox.Tune(answer)),
            new(bridge, bass, block, guitar, Harmonium.Chords("1+2+3 - - - - - - -"), Marimba.Tune(high)),
            new(verse, wheels, bass, block, guitar, Marimba.Tune(answer)),
            new(verse, wheels, bass, block, guitar, MusicBox.Tune(tune)),
            End(MusicBox));
    }
}
