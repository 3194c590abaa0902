using static Velkora.Content.Sounds.Band;

namespace Velkora.Content.Sounds;

static partial class Music
{
    /// <summary>A waltz that a toy carousel might play.</summary>
    static Piece MenuMusic1()
    {
        const string verse = "F | C7 | Dm | Am | Bb | F | Gm7 | C7 | F | C7 | Dm | Am | Bb | C7 | F | F";
        const string bridge = "Dm | Gm7 | C7 | F | Dm | Gm7 | C7 | C7";
        const string tune = """
            A5 -  -  -  C6 -  | Bb5 - -  -  G5 -  | A5 -  -  -  F5 -  | E5 -  -  -  -  .
            D5 -  F5 -  Bb5 - | A5 -  -  -  F5 -  | G5 -  A5 -  Bb5 - | G5 -  -  -  -  .
            A5 -  -  -  C6 -  | Bb5 - A5 -  G5 -  | A5 -  G5 -  F5 -  | E5 -  -  -  C5 -
            D5 -  F5 -  Bb5 - | G5 -  -  -  E5 -  | F5 -  -  -  -  -  | -  .  .  .  .  .
            """;
        const string answer = """
            A5 -  Bb5 - C6 -  | Bb5 - -  A5 G5 -  | A5 -  F5 -  A5 -  | E5 -  -  -  C5 -
            D5 -  F5 -  Bb5 - | C6 -  A5 -  F5 -  | G5 -  Bb5 - D6 -  | C6 -  -  -  -  .
            A5 -  Bb5 - C6 -  | Bb5 - -  -  G5 -  | A5 -  G5 -  F5 -  | E5 -  -  -  C5 -
            D5 -  F5 -  D6 -  | C6 -  Bb5 - G5 -  | F5 -  -  -  -  -  | -  .  .  .  .  .
            """;
        const string high = """
            F5 -  E5 -  D5 -  | D5 -  -  -  Bb4 - | E5 -  D5 -  C5 -  | C5 -  -  -  A4 -
            F5 -  G5 -  A5 -  | Bb5 - -  -  G5 -  | G5 -  -  -  E5 -  | G5 -  -  -  -  .
            """;

        var guitar = Guitar.Chords("1 2 3 4 3 2 | 1 3 4 5 4 3");
        var bass = Bass.Basses("1 - - - . .");
        var steps = Pizzicato.Chords(". . 2+3 . 2+3 .");
        var harmonium = Harmonium.Chords("1+2+3 - - - - -");
        return new("MenuMusic1", Beats: 104, Steps: 6,
            new(verse, guitar, MusicBox.Tune(tune)),
            new(verse, steps, bass, harmonium, MusicBox.Tune(answer)),
            new(bridge, guitar, bass, Marimba.Tune(high)),
            new(bridge, guitar, bass, steps, Marimba.Tune(high), Kalimba.Tune(high, higher: 1)),
            new(verse, guitar, bass, steps, harmonium, MusicBox.Tune(tune)),
            End(MusicBox, "F | F"));
    }
}
