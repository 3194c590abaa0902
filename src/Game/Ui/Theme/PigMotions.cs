namespace Velkora.Game.Ui;

/// <summary>The piggy bank's animations. They all move the same things, so that any of them can follow any other.</summary>
public static class PigMotions
{
    /// <summary>For a bank that has room for more.</summary>
    public static Clip Trot(string name, RectTransform pig) => new Clip(name, 2.5f) { Loops = true }
        .Turn(pig, Motions.Sine, (0, 0), (0.6f, 4), (1.9f, -4), (2.5f, 0))
        .Scale(pig, Motions.Sine, (0, 1), (1.25f, 1.04f), (2.5f, 1));

    /// <summary>For a bank that is about to burst.</summary>
    public static Clip Rattle(string name, RectTransform pig) => new Clip(name, 1.25f) { Loops = true }
        .Turn(pig, Motions.Sine, (0, 0), (0.07f, 7), (0.16f, -7), (0.25f, 6), (0.34f, -5), (0.43f, 3), (0.52f, 0))
        .Scale(pig, Motions.Sine, (0, 1), (0.15f, 1.1f), (0.45f, 1.1f), (0.7f, 1));

    /// <summary>For a coin that has just fallen in.</summary>
    public static Clip Gulp(string name, RectTransform pig) => new Clip(name, 0.2f)
        .Turn(pig, Motions.Sine, (0, 0), (0.06f, -4), (0.2f, 0))
        .Scale(pig, Motions.Sine, (0, 1), (0.06f, 1.08f), (0.2f, 1));

    /// <summary>Makes the bank swell, burst, and reappear empty.</summary>
    public static Clip Burst(string name, RectTransform pig) => new Clip(name, 1.3f)
        .Turn(pig, Motions.Sine, (0, 0), (0.05f, 10), (0.12f, -10), (0.2f, 0))
        .Scale(pig, Motions.Out, (0, 1.2f), (0.12f, 1.45f), (0.2f, 0), (0.9f, 0), (1.3f, 1));
}
