using Velkora.Services.Haptics;

namespace Velkora.Game.Ui;

/// <summary>Plays short haptic ticks, with a cooldown so that they don't run together.</summary>
public sealed class VibrateManager : ClassSingleton<VibrateManager>
{
    HapticSettings settings = new();
    double nextTime;

    public static HapticSettings Settings => Instance.settings;

    static IHaptics Device => ExternalServices.Instance.Haptics;

    public static void ResetToDefaults() => Instance.settings = new();

    public static void Haptic() => HapticSoft();

    public static void HapticVerySoft() =>
        Tick(Settings.AndroidVerySoftFeedbackConstant, Settings.AndroidVerySoftPredefinedEffectId, Settings.HapticVerySoftIntensity);

    public static void HapticSoft() =>
        Tick(Settings.AndroidSoftFeedbackConstant, Settings.AndroidSoftPredefinedEffectId, Settings.HapticSoftIntensity);

    public static void HapticMedium() =>
        Tick(Settings.AndroidMediumFeedbackConstant, Settings.AndroidMediumPredefinedEffectId, Settings.HapticMediumIntensity);

    /// <summary>Returns a routine that plays soft ticks for the given number of seconds.</summary>
    public static IEnumerator HapticSoftForDuration(float duration, float pulseInterval, float startDelay)
    {
        if (duration <= 0) yield break;
        if (startDelay > 0) yield return Wait.Seconds(startDelay);
        float interval = Math.Max(pulseInterval, Settings.HapticCoolDown);
        for (float left = duration; left > 0; left -= interval)
        {
            HapticSoft();
            if (interval <= 0) yield break;
            yield return Wait.Seconds(Math.Min(interval, left));
        }
    }

    static void Tick(int feedbackConstant, int predefinedEffectId, float intensity)
    {
        if (!Instance.TryBeginHaptic()) return;
        if (Settings.UseAndroidKeyboardLikeHaptic && TryPlaySystemLike(feedbackConstant, predefinedEffectId)) return;
        Device.Vibrate((int)MathF.Round(10 + 15 * Math.Clamp(intensity, 0, 1)));
    }

    static bool TryPlaySystemLike(int feedbackConstant, int predefinedEffectId) => Settings.PreferAndroidPredefinedEffect
        ? Device.PlayEffect(predefinedEffectId) || Device.PlayFeedback(feedbackConstant)
        : Device.PlayFeedback(feedbackConstant) || Device.PlayEffect(predefinedEffectId);

    /// <summary>
    /// Starts the cooldown and returns true, unless the player has switched haptics off or the last cooldown is still running.
    /// </summary>
    bool TryBeginHaptic()
    {
        double now = Runtime.Current.Clock.RealTime;
        if (!SettingOptions.Instance.VibrateOn || now < nextTime) return false;
        nextTime = now + Math.Max(0, settings.HapticCoolDown);
        return true;
    }
}
