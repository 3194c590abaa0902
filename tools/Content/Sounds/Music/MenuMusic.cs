using static Velkora.Content.Sounds.Band;

namespace Velkora.Content.Sounds;

static partial class Music
{
    /// <summary>A bright morning in the workshop.</summary>
    static Piece MenuMusic()
    {
        const string begin = "F | Dm7 | Bb | C7";
        const string verse = "F | Dm7 | Bb | C7 | F | Dm7 | Gm7 | C7";
        const string bridge = "Bb | C | Am7 | Dm7 | Bb | C7 | F | C7";
        const string tune = """
            C5 -  F5 G5 A5 -  -  G5 | F5 -  D5 -  C5 -  -  .  | D5 -  F5 G5 F5 -  D5 -  | G5 -  E5 -  C5 -  -  .
            C5 -  F5 G5 A5 -  -  C6 | A5 -  F5 -  D5 -  F5 -  | G5 -  F5 -  D5 -  Bb4 - | C5 -  E5 -  G5 -  -  .
            """;
        const string answer = """
            C5 -  F5 G5 A5 -  G5 F5 | A5 -  -  F5 D5 -  -  .  | D5 F5 -  G5 F5 -  D5 -  | G5 -  -  E5 C5 -  -  .
            C5 -  F5 G5 A5 -  -  C6 | D6 -  C6 -  A5 -  F5 -  | G5 -  A5 -  Bb5 - G5 -  | E5 -  G5 -  C5 -  -  .
            """;
        const string high = """
            D5 -  F5 -  Bb5 - A5 -  | G5 -  -  -  E5 -  G5 -  | C6 -  A5 -  G5 -  E5 -  | F5 -  -  -  A4 -  -  .
            D5 -  F5 -  Bb5 - A5 -  | G5 -  Bb5 - G5 -  E5 -  | F5 -  -  G5 A5 -  F5 -  | G5 -  -  -  .  .  .  .
            """;

        var guitar = Guitar.Chords("1 3 4 5 4 3 4 3 | 1 3 4 3 5 4 3 4");
        var bass = Bass.Basses("1 - - . 5 - 1 - | 1 - - . 5 - 3 -");
        var shaker = Shaker.Beats(". x x x . x x x");
        var harmonium = Harmonium.Chords("1+2+3 - - - - - - -");
        return new("MenuMusic", Beats: 92, Steps: 8,
            new(begin, guitar),
            new(verse, guitar, bass, Kalimba.Tune(tune)),
            new(verse, guitar, bass, shaker, harmonium, Kalimba.Tune(answer)),
            new(bridge, Guitar.Chords("1 - 3+4+5 - . 2 3+4+5 -"), bass, shaker, Marimba.Tune(high)),
            new(verse, guitar, bass, shaker, harmonium, Kalimba.Tune(tune), Bells.Tune(tune, higher: 1)),
            End(Kalimba))
        {
            Swing = 0.12,
        };
    }
}
