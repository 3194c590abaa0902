namespace Velkora.Game.Ui;

/// <summary>The animations with which a chest arrives, waits and bursts open.</summary>
public static class ChestMotions
{
    public const string Ready = "ChestRotateRoot";

    /// <summary>When an arriving chest first hits the ground, in seconds.</summary>
    public const float LandsAt = 0.22f;

    /// <summary>How long after the tap the lid flies up, in seconds.</summary>
    public const float LidAt = 0.46f;

    /// <summary>Wiggles a chest, as if something in it wants to get out.</summary>
    public static Clip Wiggle(RectTransform chest) => new Clip(Ready, 1.7f) { Loops = true }
        .Turn(chest, Motions.Sine, (0.5f, 0), (0.6f, 6), (0.72f, -6), (0.84f, 4), (0.96f, -3), (1.08f, 0));

    /// <summary>
    /// The rest position of a popup's chest while the chest can't be opened yet. It resets everything that <see cref="Fidget"/> moves.
    /// </summary>
    public static Clip Doze(string name, RectTransform chest, SceneObject glow) => new Clip(name, 0.1f)
        .Turn(chest, Motions.Sine, (0, 0))
        .Scale(chest, Motions.Sine, (0, 1))
        .Shift(chest, Motions.Sine, (0, Vector2.Zero))
        .Switch(glow, (0, false));

    /// <summary>Makes a chest that can be opened look impatient: it ducks, leaps, shakes in the air, and hops once more.</summary>
    public static Clip Fidget(string name, RectTransform chest, SceneObject glow) => new Clip(name, 1.3f) { Loops = true }
        .Scale(chest, Motions.Sine, (0, 1), (0.12f, 0.9f), (0.3f, 1.12f), (0.56f, 1.08f), (0.68f, 0.95f), (0.8f, 1.03f), (0.92f, 1))
        .Shift(chest, Motions.Sine, (0.12f, default), (0.34f, new(0, 30)), (0.66f, default), (0.79f, new(0, 10)), (0.92f, default))
        .Turn(chest, Motions.Sine, (0.16f, 0), (0.26f, 9), (0.36f, -9), (0.46f, 7), (0.56f, -4), (0.66f, 0))
        .Switch(glow, (0, true));

    /// <summary>Makes a chest fall in from above, and bounce.</summary>
    public static Clip Arrive(string name, RectTransform chest) => new Clip(name, 0.6f)
        .Shift(chest, Ease.OutBounce, (0, new(0, 620)), (0.6f, Vector2.Zero))
        .Scale(chest, Motions.Overshoot, (0, 0.2f), (0.36f, 1));

    /// <summary>Opens a chest: it sinks to make room, shakes harder and harder, ducks, and bursts open.</summary>
    /// <param name="down">How far the chest sinks.</param>
    public static Clip Open(string name, Image chest, Picture open, float down) => new Clip(name, 0.9f)
        .Shift(chest.Rect, Motions.Out, (0, Vector2.Zero), (0.36f, new(0, -down)))
        .Turn(chest.Rect, Motions.Sine, (0, 0), (0.08f, 4), (0.16f, -6), (0.24f, 8), (0.32f, -9), (0.39f, 7), (LidAt, 0))
        .Scale(chest.Rect, Motions.Out, (0, 1), (LidAt - 0.02f, 0.76f), (LidAt + 0.1f, 1.1f), (0.9f, 0.95f))
        .Change(chest, (0, chest.Picture!), (LidAt, open));
}
