using static Velkora.Content.Sounds.Band;

namespace Velkora.Content.Sounds;

static partial class Music
{
    /// <summary>A long afternoon. The light moves across the floor.</summary>
    static Piece GameMusic2()
    {
        const string verse = "Dm7 | Bbmaj7 | F | C | Dm7 | Bbmaj7 | F | C", bridge = "Gm7 | Am7 | Bbmaj7 | C | Gm7 | Am7 | Bbmaj7 | C";
        const string tune = """
            A4 -  D5 -  F5 -  -  G5 | F5 -  D5 -  -  -  .  .  | C5 -  F5 -  A5 -  -  G5 | E5 -  -  C5 -  -  .  .
            A5 -  -  G5 F5 -  D5 -  | F5 -  -  -  D5 -  F5 -  | A5 -  G5 -  F5 -  C5 -  | G5 -  -  -  -  -  .  .
            """;
        const string answer = """
            D5 -  F5 -  A5 -  -  C6 | A5 -  F5 -  -  -  .  .  | F5 -  A5 -  C6 -  -  A5 | G5 -  -  E5 -  -  .  .
            D6 -  -  C6 A5 -  F5 -  | D5 -  F5 -  A5 -  F5 -  | C5 -  F5 -  G5 -  A5 -  | G5 -  -  -  -  -  .  .
            """;
        const string high = """
            Bb4 - D5 -  G5 -  -  -  | E5 -  -  -  C5 -  -  .  | D5 -  F5 -  A5 -  -  -  | G5 -  -  -  E5 -  -  .
            Bb5 - -  G5 D5 -  -  -  | C5 -  E5 -  G5 -  -  .  | F5 -  A5 -  D6 -  -  -  | C6 -  -  -  G5 -  -  .
            """;

        var guitar = Guitar.Chords("1 2 3 4 3 4 3 2 | 1 3 2 4 3 5 4 2");
        var bass = Bass.Basses("1 - - - 1 - 5 - | 1 - - - 5 - 3 -");
        var shaker = Shaker.Beats(". . x . . . x x");
        var harmonium = Harmonium.Chords("1+2+3 - - - - - - -");
        return new("GameMusic2", Beats: 84, Steps: 8,
            new("Dm7 | Bbmaj7 | F | C", guitar, harmonium),
            new(verse, guitar, bass, Marimba.Tune(tune)),
            new(verse, guitar, bass, shaker, harmonium, Kalimba.Tune(answer)),
            new(bridge, guitar, bass, harmonium, Vibraphone.Tune(high)),
            new(verse, guitar, bass, shaker, harmonium, Marimba.Tune(tune), Bells.Tune(tune, higher: 1)),
            End(Marimba))
        {
            Swing = 0.1,
        };
    }
}
