using static Velkora.Content.Sounds.Band;

namespace Velkora.Content.Sounds;

static partial class Music
{
    /// <summary>Rain on the window, and it's warm inside.</summary>
    static Piece Music3()
    {
        const string verse = "Bbmaj7 | C | Am7 | Dm7 | Gm7 | C7 | F | F", bridge = "Dm7 | Am7 | Bbmaj7 | F | Gm7 | Dm7 | C | C7";
        const string tune = """
            F5 -  -  D5 -  -  F5 -  | G5 -  -  E5 -  -  C5 -  | E5 -  -  G5 -  -  E5 -  | F5 -  D5 -  A4 -  -  .
            D5 -  -  Bb4 - -  D5 -  | E5 -  G5 -  E5 -  C5 -  | F5 -  -  -  A4 -  C5 -  | F5 -  -  -  -  -  -  .
            """;
        const string answer = """
            A5 -  -  F5 -  -  D5 -  | C5 -  -  E5 -  -  G5 -  | C6 -  -  A5 -  -  G5 -  | A5 -  F5 -  D5 -  -  .
            Bb5 - -  G5 -  -  D5 -  | E5 -  G5 -  Bb5 - G5 -  | A5 -  -  -  G5 -  F5 -  | C5 -  -  -  -  -  -  .
            """;
        const string high = """
            A5 -  -  -  F5 -  D5 -  | C5 -  -  -  E5 -  -  .  | D5 -  F5 -  A5 -  -  -  | C6 -  -  -  A5 -  -  .
            Bb5 - -  -  G5 -  D5 -  | F5 -  -  -  A5 -  -  .  | G5 -  E5 -  C5 -  E5 -  | G5 -  -  -  -  -  -  .
            """;

        var solo = Guitar with { Level = 0, Pan = 0.05 };
        var drops = Pizzicato.Chords("1 . 3 . 4 . 3 . | 2 . 4 . 3 . 5 .");
        var bass = Bass.Basses("1 - - - 5 - - -");
        var harmonium = Harmonium.Chords("1+2+3 - - - - - - -");
        return new("Music3", Beats: 72, Steps: 8,
            new(verse, drops, harmonium, solo.Tune(tune)),
            new(verse, drops, harmonium, bass, Kalimba.Tune(answer)),
            new(bridge, Guitar.Chords("1 2 3 4 5 4 3 2"), bass, Vibraphone.Tune(high)),
            new(verse, drops, harmonium, bass, solo.Tune(tune), Bells.Tune(tune, higher: 1)),
            End(solo));
    }
}
