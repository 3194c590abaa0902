namespace Velkora.Game.LevelFlow;

/// <summary>Makes a bar blink in a warning colour while this component is enabled, even if the game is paused.</summary>
public sealed class ProgressWarningBlinkEffect : Component
{
    ILook? defaultSprite;
    Color defaultColor;
    Tween? blinkTween;

    /// <summary>The shape that blinks. By default, it is the one on the same object.</summary>
    public Shape? targetImage;

    /// <summary>Replaces the bar's own look while it blinks.</summary>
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
