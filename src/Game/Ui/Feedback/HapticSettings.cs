namespace Velkora.Game.Ui;

/// <summary>How ticks feel. All of it can be tuned while the game runs.</summary>
public sealed class HapticSettings
{
    /// <summary>The least real time between two ticks, in seconds.</summary>
    public float HapticCoolDown = 0.05f;

    /// <summary>The strengths of plain vibrations, from 0 to 1.</summary>
    public float HapticVerySoftIntensity = 0.1f, HapticSoftIntensity = 0.15f, HapticMediumIntensity = 0.2f;

    /// <summary>No device takes these two yet.</summary>
    public float HapticSharpness, HapticDuration = 0.01f;

    /// <summary>Tries what the system itself has before a plain vibration.</summary>
    public bool UseAndroidKeyboardLikeHaptic = true;

    /// <summary>Tries its ready vibrations before its touch feedback.</summary>
    public bool PreferAndroidPredefinedEffect;

    public int AndroidVerySoftFeedbackConstant = 1, AndroidSoftFeedbackConstant = 16, AndroidMediumFeedbackConstant = 3;
    public int AndroidVerySoftPredefinedEffectId = 5, AndroidSoftPredefinedEffectId, AndroidMediumPredefinedEffectId = 2;
}
