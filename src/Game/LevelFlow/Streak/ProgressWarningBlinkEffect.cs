namespace Velkora.Game.LevelFlow;

/// <summary>Lets a bar blink in a warning colour for as long as this is switched on, also while the game stands still.</summary>
public sealed class ProgressWarningBlinkEffect : Component
{
    ILook? defaultSprite;
    Color defaultColor;
    Tween? blinkTween;

    /// <summary>Without one, that of its own object.</summary>
    public Shape? targetImage;

    /// <summary>Shown in place of the bar's own look while it blinks.</summary>
    public ILook? loseSprite;

    public Color loseColor = new(1, 0.25f, 0.25f);
    public float blinkHalfDuration = 0.18f, minAlpha = 0.35f;
    public Ease blinkEase = Ease.InOutSine;

    public void ShowLoseBlink()
    {
        if (targetImage == null) return;
        KillBlinkTween();
        if (loseSprite != null) targetImage.Look = loseSprite;
        targetImage.Tint = loseColor.WithAlpha(1);
        blinkTween = targetImage.FadeTo(Math.Clamp(minAlpha, 0, 1), Math.Max(0.05f, blinkHalfDuration)).Ease(blinkEase).YoYo().InRealTime();
    }

    public void StopBlinkAndRestore()
    {
        KillBlinkTween();
        targetImage?.SetLook(defaultSprite);
        targetImage?.Tint = defaultColor.WithAlpha(1);
    }

    public void ShowWinStyle() => StopBlinkAndRestore();

    public void KillBlinkTween() => blinkTween?.Kill();

    protected override void OnCreate()
    {
        targetImage ??= Get<Shape>();
        if (targetImage != null) (defaultSprite, defaultColor) = (targetImage.Look, targetImage.Tint);
    }

    protected override void OnEnable() => ShowLoseBlink();

    protected override void OnDisable() => StopBlinkAndRestore();
}
