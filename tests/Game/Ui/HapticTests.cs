using Velkora.Services.Haptics;

namespace Velkora.Game.Tests.Ui;

public sealed class HapticTests : IDisposable
{
    readonly HeadlessHost host = new();
    readonly RecordingHaptics device = new();

    public HapticTests() => ExternalServices.Instance.Haptics = device;

    public void Dispose() => host.Dispose();

    [Fact]
    public void Vibrations_keep_a_minimum_interval_and_can_be_switched_off()
    {
        VibrateManager.HapticSoft();
        host.Step(0.03f);
        VibrateManager.HapticMedium();
        Assert.Single(device.Vibrations);
        SettingOptions.Instance.VibrateOn = false;
        host.Step(0.03f);
        VibrateManager.Haptic();
        SettingOptions.Instance.VibrateOn = true;
        VibrateManager.HapticMedium();
        Assert.Equal(["vibrate 12", "vibrate 13"], device.Vibrations.Select(tick => tick.Kind));
    }

    [Theory]
    [InlineData(true, true, false, 0.1f, "feedback 1")]
    [InlineData(true, true, true, 0.1f, "effect 5")]
    [InlineData(false, true, false, 0.1f, "effect 5")]
    [InlineData(true, false, true, 0.1f, "feedback 1")]
    [InlineData(false, false, false, 0.1f, "vibrate 12")]
    [InlineData(false, false, false, 1.5f, "vibrate 25")]
    [InlineData(false, false, false, -0.3f, "vibrate 10")]
    public void The_system_s_vibrations_come_first(bool hasFeedback, bool hasEffects, bool prefersEffects, float intensity, string expected)
    {
        (device.HasFeedback, device.HasEffects) = (hasFeedback, hasEffects);
        VibrateManager.Settings.PreferAndroidPredefinedEffect = prefersEffects;
        VibrateManager.Settings.HapticVerySoftIntensity = intensity;
        VibrateManager.HapticVerySoft();
        Assert.Equal(expected, device.Vibrations.Single().Kind);
    }

    [Theory]
    [InlineData(1, 0.02f, 0, 20, 0.95)]
    [InlineData(0.12f, 0.05f, 0, 3, 0.1)]
    [InlineData(0.5f, 0.2f, 1, 3, 1.4)]
    [InlineData(0, 0.2f, 1, 0, 0)]
    public void A_series_of_vibrations_fills_its_duration(float duration, float interval, float delay, int count, double last)
    {
        host.Runtime.Routines.Start(VibrateManager.HapticSoftForDuration(duration, interval, delay));
        host.Run(3);
        Assert.Equal(count, device.Vibrations.Count);
        Assert.Equal(last, device.Vibrations.LastOrDefault().Time, 0.02);
    }
}
