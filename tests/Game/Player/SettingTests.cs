using System.Text;

namespace Velkora.Game.Tests.Player;

public sealed class SettingTests
{
    [Fact]
    public void Each_setting_is_saved_immediately()
    {
        using var host = new HeadlessHost();
        SettingOptions.Instance.MusicVolume = 0.25f;
        SettingOptions.Instance.VibrateOn = false;
        Assert.True(host.Runtime.Records.Read("SettingOptions", out byte[] text));
        Assert.StartsWith(
            """{"musicV":0.25,"soundV":1,"vibrateOn":false,"hintsOn":true,"full_Lives_On":true,"musicOn":true,"soundOn":true}""",
            Encoding.UTF8.GetString(text));
    }
}
