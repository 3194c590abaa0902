namespace Velkora.Game.Ui;

/// <summary>The settings for haptic feedback. All of them can be tuned while the game runs.</summary>
public sealed class HapticSettings
{
    /// <summary>The minimum real time between two ticks, in seconds.</summary>
    public float HapticCoolDown = 0.05f;

    /// <summary>The strengths of plain vibrations, from 0 to 1.</summary>
    public float HapticVerySoftIntensity = 0.1f, HapticSoftIntensity = 0.15f, HapticMediumIntensity = 0.2f;

    /// <summary>Not supported by any device yet.</summary>
    public float HapticSharpness, HapticDuration = 0.01f;

    /// <summary>Whether to try the system's own haptics before a plain vibration.</summary>
    public bool UseAndroidKeyboardLikeHaptic = true;

    /// <summary>Whether to try the system's predefined effects before its touch feedback.</summary>
    public bool PreferAndroidPredefinedEffect;

    public int AndroidVerySoftFeedbackConstant = 1, AndroidSoftFeedbackConstant = 16, AndroidMediumFeedbackConstant = 3;
    public int AndroidVerySoftPredefinedEffectId = 5, AndroidSoftPredefinedEffectId, AndroidMediumPredefinedEffectId = 2;
}
