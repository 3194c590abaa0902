namespace Velkora.Game.Ui;

/// <summary>The testers' options for haptic feedback.</summary>
public sealed class HapticOptions : IDebugOptions
{
    static HapticSettings Settings => VibrateManager.Settings;

    public void AddTo(DebugOptions options)
    {
        DebugRange constant = new(-1, 64), effect = new(0, 32), share = new(0, 1, 0.01m);
        options.Category("Vibration", "vibration")
            .Button(VibrateManager.HapticVerySoft, "Test Very Soft")
            .Button(VibrateManager.HapticSoft, "Test Soft")
            .Button(VibrateManager.HapticMedium, "Test Medium")
            .Button(ResetVibrationToDefault)
            .Field("Cooldown", () => ref Settings.HapticCoolDown, new(0, 0.5m, 0.01m))
            .Field("Use Android Keyboard-like", () => ref Settings.UseAndroidKeyboardLikeHaptic)
            .Field("Prefer Android Predefined Effect", () => ref Settings.PreferAndroidPredefinedEffect)
            .Field("Android VerySoft Feedback Constant", () => ref Settings.AndroidVerySoftFeedbackConstant, constant)
            .Field("Android Soft Feedback Constant", () => ref Settings.AndroidSoftFeedbackConstant, constant)
            .Field("Android Medium Feedback Constant", () => ref Settings.AndroidMediumFeedbackConstant, constant)
            .Field("Android VerySoft Effect ID", () => ref Settings.AndroidVerySoftPredefinedEffectId, effect)
            .Field("Android Soft Effect ID", () => ref Settings.AndroidSoftPredefinedEffectId, effect)
            .Field("Android Medium Effect ID", () => ref Settings.AndroidMediumPredefinedEffectId, effect)
            .Field("Very Soft Intensity", () => ref Settings.HapticVerySoftIntensity, share)
            .Field("Soft Intensity", () => ref Settings.HapticSoftIntensity, share)
            .Field("Medium Intensity", () => ref Settings.HapticMediumIntensity, share)
            .Field("Sharpness", () => ref Settings.HapticSharpness, share)
            .Field("Duration", () => ref Settings.HapticDuration, new(0, 0.2m, 0.005m));
    }

    public void ResetVibrationToDefault() => VibrateManager.ResetToDefaults();
}
