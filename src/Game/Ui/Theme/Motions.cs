namespace Velkora.Game.Ui;

/// <summary>The interface's easing curves, and the animations with which things come and go.</summary>
public static class Motions
{
    public static readonly Ease Out = Ease.Bezier(0.33f, 1, 0.68f, 1), In = Ease.Bezier(0.32f, 0, 0.67f, 0),
        Sine = Ease.Bezier(0.37f, 0, 0.63f, 1), Overshoot = Ease.Bezier(0.34f, 1.56f, 0.64f, 1);

    public static Clip Show(CanvasGroup popup, string name = "Show") => new Clip(name, 0.3f)
        .Scale(popup.Transform, Overshoot, (0, 0.82f), (0.3f, 1))
        .Fade(popup, Ease.Linear, (0, 0), (0.12f, 1));

    public static Clip Hide(CanvasGroup popup, string name = "Hide") => new Clip(name, 0.15f)
        .Scale(popup.Transform, In, (0, 1), (0.15f, 0.9f))
        .Fade(popup, In, (0, 1), (0.15f, 0));

    /// <summary>Fades in a page that covers the whole screen. It must not scale, because its edges would show.</summary>
    public static Clip ShowPage(CanvasGroup page) => new Clip("Show", 0.2f).Fade(page, Ease.Linear, (0, 0), (0.2f, 1));

    public static Clip HidePage(CanvasGroup page) => new Clip("Hide", 0.15f).Fade(page, Ease.Linear, (0, 1), (0.15f, 0));

    /// <summary>Slides in a row or a card from below.</summary>
    public static Clip ShowRow(CanvasGroup row) => new Clip("Show", 0.24f)
        .Shift((RectTransform)row.Transform, Out, (0, new(0, -40)), (0.24f, Vector2.Zero))
        .Fade(row, Ease.Linear, (0, 0), (0.24f, 1));

    /// <summary>Shows a toast for long enough to read it, then fades it out.</summary>
    public static Clip Toast(CanvasGroup toast, float seconds) => new Clip("TextInfoPopup", seconds)
        .Scale(toast.Transform, Overshoot, (0, 0.82f), (0.26f, 1))
        .Fade(toast, Ease.Linear, (0, 0), (0.12f, 1), (seconds - 0.2f, 1), (seconds, 0));

    /// <summary>Makes a number that was won pop up and float away. This is faster than a toast, because words take time to read.</summary>
    public static Clip Gain(CanvasGroup number) => new Clip("Gain", 1.3f)
        .Scale(number.Transform, Overshoot, (0, 0.4f), (0.3f, 1))
        .Shift((RectTransform)number.Transform, In, (0.8f, Vector2.Zero), (1.3f, new(0, 130)))
        .Fade(number, Ease.Linear, (0, 0), (0.12f, 1), (1, 1), (1.3f, 0));
}
