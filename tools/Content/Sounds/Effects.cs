using static Velkora.Content.Sounds.Instruments;

namespace Velkora.Content.Sounds;

/// <summary>
/// All short sounds. They keep to the notes C, D, G and A, and F where something is complete: these always fit the music, which is in
/// F, whatever it is playing. Only the tunes at the end of a level use more notes, because the music is silent then.
/// </summary>
static class Effects
{
    public static readonly Effect[] All =
    [
        // Buttons and windows
        new("Select", tape =>
        {
            tape.Play(Block, "G5", strength: 0.7);
            tape.Play(Marimba, "C5", strength: 0.5, volume: 0.5);
        }) { Softer = 5 },
        new("PopupShow", tape =>
        {
            tape.Add(new Noise(350, 1100) { Attack = 0.08 }.Play(0.5, 0.24), 0);
            tape.Play(Marimba, "G4 C5", step: 0.07, at: 0.04, strength: 0.5);
        }) { Softer = 4 },

        // The board
        .. Effect.Each("RemoveScrew", "G5 A5 C6 D6", (tape, note) =>
        {
            Turn(tape, turns: 7, over: 0.2, volume: 0.7);
            tape.Add(new Slide(400, 900).Play(0.25, 0.06), 0.18);
            tape.Play(Rod, note, at: 0.2, strength: 0.9);
        }, softer: 2),
        .. Effect.Each("ScrewInBox", "G4 A4 C5 D5", (tape, note) =>
        {
            Turn(tape, turns: 4, over: 0.12, volume: 0.5);
            tape.Play(Block, note, at: 0.14);
            tape.Play(Marimba, note, at: 0.14, strength: 0.8);
        }, softer: 1),
        new("VelkoraHole", tape =>
        {
            tape.Add(new Slide(240, 560).Play(0.4, 0.1), 0);
            tape.Play(Kalimba, "G4 C5", step: 0.07, at: 0.03, strength: 0.6);
        }) { Softer = 2 },
        .. Effect.Each("BoxCollect", "A4 C5 F5", (tape, note) =>
        {
            tape.Play(Drum, "F2", volume: 0.8);
            tape.Play(Block, "F4", strength: 0.9);
            tape.Play(Marimba, Up(note), step: 0.045, at: 0.02, strength: 0.8, reverb: 0.5);
            tape.Play(Bells, "F6", at: 0.18, volume: 0.25, reverb: 0.6);
        }, softer: 1),
        .. Effect.Each("BoxOff", "G5 A5 C6", (tape, note) =>
        {
            tape.Add(new Noise(400, 1900) { Attack = 0.18 }.Play(0.6, 0.36), 0);
            tape.Play(Pizzicato, $"C5 {note}", step: 0.08, strength: 0.5);
        }, softer: 4),
        .. Effect.Each("BoxOn", "G5 A5 C6", (tape, note) =>
        {
            tape.Add(new Noise(1200, 400) { Attack = 0.1 }.Play(0.4, 0.24), 0);
            tape.Play(Block, "G3", at: 0.17);
            tape.Play(Marimba, $"C5 {note}", step: 0.09, at: 0.17, strength: 0.6);
        }, softer: 3),

        // Boosters
        new("DrillSound", tape =>
        {
            tape.Add(new Slide(98, 196) { Overtones = [1, 0.5, 0.45, 0.2, 0.15, 0.1], Attack = 0.35, Tremolo = 31 }.Play(0.6, 0.8), 0);
            tape.Play(Block, "C4 D4 G4", step: 0.08, at: 0.35, strength: 0.9);
            tape.Play(Kalimba, "G4 C5", step: 0.08, at: 0.72, strength: 0.8, reverb: 0.5);
        }),
        new("BroomSound", tape =>
        {
            for (int stroke = 0; stroke < 6; stroke++)
            {
                var (from, to, pan) = stroke % 2 == 0 ? (1300, 3000, 0.3) : (2600, 1400, -0.3);
                tape.Add(new Noise(from, to) { Attack = 0.13, Width = 1.1 }.Play(0.7, 0.34, seed: (ulong)stroke), 0.36 * stroke, pan: pan);
            }
            tape.Play(Kalimba, "D5 G5", step: 0.1, at: 2.1, strength: 0.6, volume: 0.3, reverb: 0.5);
        }) { Softer = 3 },
        new("MagnetSound", tape =>
        {
            tape.Add(new Slide(262, 392) { Overtones = [1, 0.4, 0.25, 0.1], Attack = 0.3, Tremolo = 11 }.Play(0.5, 1), 0, reverb: 0.5);
            tape.Play(Coin, "C6 D6 G6", step: 0.2, at: 0.25, strength: 0.5, volume: 0.5);
        }),
        new("BoosterHammer", tape => // it strikes after 0.8 seconds
        {
            tape.Add(new Noise(180, 900) { Attack = 0.65 }.Play(0.5, 0.8), 0);
            tape.Play(Drum, "G2", at: 0.8, volume: 0.6);
            tape.Play(Block, "C4+G4", at: 0.8, strength: 1, volume: 1.5, reverb: 0.5);
            tape.Add(new Noise(1800, 500) { Attack = 0.002, Width = 1.6 }.Play(0.5, 0.16), 0.8, reverb: 0.5);
            tape.Play(Block, "D5 A4 . G4 C5 . . D4", step: 0.05, at: 0.9, strength: 0.4, volume: 0.6);
        }),

        // Coins and prizes
        .. Effect.Each("CoinSpawn", "G5 A5 C6", (tape, note) => tape.Play(Coin, note, strength: 0.4), softer: 5),
        .. Effect.Each("CoinCollect", "C6 D6 G6 A6", (tape, note) =>
        {
            tape.Play(Coin, note, strength: 0.7);
            tape.Play(Bells, note, at: 0.03, strength: 0.4, volume: 0.5);
        }, softer: 3),
        .. Effect.Each("SmallPrizeAppear", "C5 D5 G5", (tape, note) =>
        {
            tape.Add(new Slide(330, 780).Play(0.6, 0.09), 0);
            tape.Play(Pizzicato, note, at: 0.05);
        }, softer: 3),
        .. Effect.Each("SmallPrizeOnLand", "G4 A4 C5 D5", (tape, note) =>
        {
            tape.Play(Block, note, strength: 0.4);
            tape.Play(Kalimba, note, strength: 0.7);
        }, softer: 2),
        new("PrizeAppear", tape =>
        {
            tape.Add(new Noise(500, 2200) { Attack = 0.2 }.Play(0.3, 0.4), 0);
            tape.Play(MusicBox, "C5 F5 G5 C6", step: 0.07, strength: 0.7, reverb: 0.6);
        }) { Softer = 1 },
        new("PrizeOnLand", tape =>
        {
            tape.Play(Drum, "C3", volume: 0.6);
            tape.Play(Marimba, "F4+C5", strength: 0.8);
            tape.Play(Bells, "A5+C6", at: 0.05, strength: 0.5, volume: 0.3, reverb: 0.6);
        }) { Softer = 1 },
        new("RewardClaim", tape =>
        {
            tape.Play(Marimba, "F4 A4 C5 F5 . A5+C5", step: 0.08, strength: 0.8, reverb: 0.5);
            tape.Play(Bells, "C6 F6", step: 0.08, at: 0.4, strength: 0.5, volume: 0.3, reverb: 0.6);
            tape.Play(Bass, "F2", at: 0.4);
        }),
        new("BoosterCreation", tape =>
            tape.Play(MusicBox, "C5 D5 F5 G5 A5 C6 D6 F6", step: 0.055, strength: 0.6, reverb: 0.6)) { Softer = 2 },
        new("BonusBoosterCreation", tape =>
        {
            tape.Play(Harmonium, "F3+C4+A4 - - - - -", volume: 0.2);
            tape.Play(Kalimba, "F4 C5 F5 A5 C6", step: 0.09, strength: 0.8, reverb: 0.6);
            tape.Play(Bells, "F6", at: 0.45, strength: 0.5, volume: 0.3, reverb: 0.7);
        }),

        // The season's track
        new("Paper", tape =>
        {
            tape.Add(new Noise(1500, 3200) { Attack = 0.03, Width = 1.4 }.Play(0.6, 0.12), 0);
            tape.Add(new Noise(2600, 1200) { Attack = 0.02, Width = 1.4 }.Play(0.5, 0.2, seed: 1), 0.09);
        }) { Softer = 6 },
        new("Unlock", tape =>
        {
            tape.Play(Block, "G4 D5", step: 0.05, strength: 0.7);
            tape.Play(Bells, "C6 G6", step: 0.07, at: 0.1, strength: 0.5, volume: 0.4, reverb: 0.6);
        }) { Softer = 3 },
        new("Chain", tape =>
        {
            Turn(tape, turns: 6, over: 0.2, volume: 0.7);
            tape.Play(Drum, "C3", at: 0.2, volume: 0.5);
            tape.Play(Rod, "C5+G5", at: 0.2, strength: 0.9);
        }) { Softer = 3 },

        // Numbers that count up, for as long as they do
        new("Score", tape => tape.Play(Kalimba, "C5 G5 D5 G5 C5 A5 D5 A5", step: 0.07, strength: 0.5)) { Loop = 0.56, Softer = 5 },
        new("ScoreRepeat", tape =>
        {
            tape.Play(Block, "C5 D5 C5 G5", step: 0.06, strength: 0.5);
            tape.Play(Rod, "C5 D5 C5 G5", step: 0.06, strength: 0.5, volume: 0.5);
        }) { Loop = 0.24, Softer = 5 },

        // The figures of the survival battle
        .. Effect.Each("SurvivalJump", "G4 C5 D5", (tape, note) =>
        {
            tape.Add(new Slide(260, 700).Play(0.5, 0.14), 0);
            tape.Play(Pizzicato, note, strength: 0.5);
        }, softer: 6),
        .. Effect.Each("SurvivalLand", "G3 C4 D4", (tape, note) =>
        {
            tape.Play(Block, note, strength: 0.6);
            tape.Play(Marimba, note, strength: 0.6);
        }, softer: 5),
        new("SurvivalSplash", tape =>
        {
            tape.Add(new Slide(420, 110).Play(0.7, 0.16), 0);
            tape.Add(new Noise(1900, 450) { Attack = 0.02, Width = 1.5 }.Play(0.5, 0.45), 0.03, reverb: 0.4);
            foreach (var (at, from) in new[] { (0.3, 180), (0.46, 240), (0.58, 200) })
                tape.Add(new Slide(from, 2.2 * from).Play(0.3, 0.08), at);
        }) { Softer = 3 },

        // How a level begins and ends
        new("HardWarning", tape =>
        {
            tape.Play(Drum, "D3 . D3 . A2", step: 0.15, volume: 0.6);
            tape.Play(Marimba, "D4+D5 . F4+F5 . A4+A5", step: 0.15, strength: 0.9, reverb: 0.5);
            tape.Play(Harmonium, "D3+A3 - - - - -", volume: 0.15);
        }),
        new("LevelLose", tape =>
        {
            tape.Play(Marimba, "A4 . G4 . F4 . D4", step: 0.13, strength: 0.6, reverb: 0.5);
            tape.Play(Pizzicato, "D4+A4", at: 0.78, strength: 0.6, volume: 0.5);
        }),
        new("LevelLoseSound", tape =>
        {
            tape.Play(Vibraphone, "C5 - A4 - G4 - F4 - G4 - - D4 - - - - - -", step: 0.13, strength: 0.6, reverb: 0.6);
            tape.Play(
                Guitar, "F3+A3 - - - - - Bb2+D3 - - - - Bb2+F3+A3 - - - - - - -", step: 0.13, strength: 0.5, volume: 0.5, reverb: 0.5);
        }),
        new("MultiplierSweep", tape => tape.Play(Block, "C5 . . . G4 . . .", step: 0.075, strength: 0.3)) { Loop = 0.6, Softer = 12 },
        new("MultiplierStop", tape => tape.Play(Block, "G4+C5", strength: 0.9)) { Softer = 4 },
        new("WinFirework", tape =>
        {
            tape.Play(Drum, "C3", volume: 0.7, reverb: 0.6);
            tape.Add(new Noise(2400, 700) { Attack = 0.004, Width = 1.6 }.Play(0.4, 0.3), 0, reverb: 0.6);
            tape.Play(Bells, "A6 F6 C6", step: 0.05, at: 0.1, strength: 0.3, volume: 0.12, reverb: 0.7);
        }) { Softer = 8 },
        new("LevelWinSound", tape =>
        {
            tape.Play(Marimba, "C5 . C5 C5 F5 - A5 - G5 . F5 G5 A5 - C6", step: 0.115, strength: 0.9, reverb: 0.5);
            tape.Play(Pizzicato, "A4 . A4 A4 C5 . F5 . D5 . D5 E5 F5 . A5", step: 0.115, strength: 0.7, volume: 0.7, pan: -0.3);
            tape.Play(Bass, "F2 - - . A2 - F2 - Bb2 - - C3 F2 - F2 - - - - -", step: 0.115, strength: 0.8);
            tape.Play(Bells, "F5+A5+C6", at: 1.61, strength: 0.6, volume: 0.35, reverb: 0.7);
            tape.Play(Drum, "F2 . . . F2 . . . F2 . F2 F2 F2 . F2", step: 0.115, strength: 0.7, volume: 0.7);
        }),
    ];

    /// <summary>Returns four notes of the chord of F, from this one upwards.</summary>
    static string Up(string note) => string.Join(' ', Notes.Words("A4 C5 F5 A5 C6 F6").SkipWhile(each => each != note).Take(4));

    /// <summary>Plays a screw that turns in its thread, faster and faster.</summary>
    static void Turn(Tape tape, int turns, double over, double volume)
    {
        for (int turn = 0; turn < turns; turn++)
            tape.Add(Rod.Play(1050 * (1 + 0.06 * turn), 0.4, 0.03), over * Math.Sqrt((double)turn / turns), volume);
    }
}
