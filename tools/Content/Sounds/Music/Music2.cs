using static Velkora.Content.Sounds.Band;

namespace Velkora.Content.Sounds;

static partial class Music
{
    /// <summary>Tea on the workbench, with a little sway.</summary>
    static Piece Music2()
    {
        const string verse = "Fmaj7 | Fmaj7 | Gm7 | C7 | Am7 | Dm7 | Gm7 | C7";
        const string bridge = "Bbmaj7 | C7 | Am7 | Dm7 | Gm7 | C7 | Fmaj7 | Fmaj7";
        const string tune = """
            C5 -  -  A4 C5 -  E5 -  | .  .  A5 -  -  -  G5 -  | F5 -  -  D5 F5 -  G5 -  | .  .  E5 -  -  -  C5 -
            E5 -  -  C5 E5 -  G5 -  | .  .  F5 -  -  -  A5 -  | Bb5 - A5 -  G5 -  F5 -  | E5 -  -  -  G5 -  -  .
            """;
        const string answer = """
            A5 -  -  G5 A5 -  C6 -  | .  .  A5 -  E5 -  -  -  | G5 -  -  F5 G5 -  Bb5 - | .  .  G5 -  E5 -  -  -
            G5 -  -  E5 G5 -  C6 -  | .  .  A5 -  F5 -  -  -  | D5 -  F5 -  Bb5 - A5 -  | G5 -  -  -  E5 -  -  .
            """;
        const string high = """
            D5 -  F5 -  A5 -  -  F5 | G5 -  -  -  E5 -  -  .  | C5 -  E5 -  G5 -  -  E5 | F5 -  -  -  D5 -  -  .
            Bb4 - D5 -  F5 -  -  D5 | E5 -  G5 -  Bb5 - -  G5 | A5 -  -  -  -  -  E5 -  | C5 -  -  -  -  -  -  .
            """;

        Part guitar = Guitar.Chords("1+2+3 - . 1+2+3 - . 1+2+3 ."), bass = Bass.Basses("1 - - 5 5 - - 5");
        Part block = Block.Beats("x . . x . . x . | . . x . x . . ."), shaker = Shaker.Beats("x x x x x x x x");
        return new("Music2", Beats: 88, Steps: 8,
            new("Fmaj7 | Fmaj7 | Gm7 | C7", guitar, bass),
            new(verse, guitar, bass, shaker, Marimba.Tune(tune)),
            new(verse, guitar, bass, shaker, block, Marimba.Tune(answer)),
            new(bridge, guitar, bass, shaker, Harmonium.Chords("1+2+3 - - - - - - -"), Vibraphone.Tune(high)),
            new(verse, guitar, bass, shaker, block, Marimba.Tune(tune)),
            End(Marimba));
    }
}
