using static Velkora.Content.Sounds.Band;

namespace Velkora.Content.Sounds;

static partial class Music
{
    /// <summary>Quiet hands: there is time to look at the toy from all sides.</summary>
    static Piece Music1()
    {
        const string verse = "F9 | F9 | Dm7 | Dm7 | Bbmaj7 | Bbmaj7 | C | C", bridge = "Gm7 | Gm7 | Am7 | Am7 | Bbmaj7 | Bbmaj7 | C | C";
        const string tune = """
            .  .  .  .  C5 -  -  -  | A5 -  -  -  G5 -  -  -  | F5 -  -  -  -  -  C5 -  | D5 -  -  -  -  -  -  .
            .  .  .  .  D5 -  F5 -  | A5 -  -  -  F5 -  -  -  | G5 -  -  -  -  -  E5 -  | C5 -  -  -  -  -  -  .
            """;
        const string answer = """
            .  .  C5 -  F5 -  G5 -  | A5 -  -  -  C6 -  A5 -  | F5 -  -  -  -  -  A5 -  | G5 -  F5 -  D5 -  -  .
            .  .  .  .  F5 -  D5 -  | C5 -  -  -  D5 -  F5 -  | G5 -  -  -  -  -  -  -  | E5 -  -  -  G5 -  -  .
            """;
        const string high = """
            Bb5 - -  -  -  -  G5 -  | D5 -  -  -  F5 -  -  -  | E5 -  -  -  -  -  G5 -  | C6 -  -  -  -  -  -  .
            D6 -  -  -  C6 -  A5 -  | F5 -  -  -  -  -  A5 -  | G5 -  -  -  -  -  -  -  | .  .  .  .  .  .  .  .
            """;

        var ripples = (Kalimba with { Level = -6, Pan = -0.3, Lowest = "A3" }).Chords("1 3 2 4 3 5 4 3 | 1 4 3 5 4 2 3 2");
        Part bass = Bass.Basses("1 - - - - - 5 -"), harmonium = Harmonium.Chords("1+2+3 - - - - - - -");
        return new("Music1", Beats: 76, Steps: 8,
            new(verse, ripples, harmonium, Vibraphone.Tune(tune)),
            new(verse, ripples, harmonium, bass, Vibraphone.Tune(answer)),
            new(bridge, harmonium, bass, Guitar.Chords("1 2 3 4 5 4 3 2"), MusicBox.Tune(high)),
            new(verse, ripples, harmonium, bass, Vibraphone.Tune(tune), Bells.Tune(tune, higher: 1)),
            End(Vibraphone));
    }
}
