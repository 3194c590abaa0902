namespace Velkora.Engine.Tests.Audio;

public sealed class VoiceTests : IDisposable
{
    static readonly Sound OneSecond = new("second", 8000, 1, new short[8000]);

    readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(1f, false, 0.0, 0.5f, 0.5)]
    [InlineData(2f, false, 0.0, 0.25f, 0.5)]
    [InlineData(1f, false, 0.75, 0.5f, null)]
    [InlineData(1f, true, 0.75, 0.5f, 0.25)]
    public void Voices_follow_real_time(float pitch, bool loop, double start, float seconds, double? position)
    {
        host.Runtime.Clock.Scale = 0;
        var voice = host.Runtime.Audio.Play(OneSecond, 0.5f, pitch, loop, start);
        host.Run(seconds);
        Assert.Equal(position != null, voice.IsPlaying);
        if (position != null) Assert.Equal(position.Value, voice.Position, 0.001);
        Assert.Equal([("second", 0.5f)], host.Audio.Played.Select(each => (each.Sound.Name, each.Volume)));
    }

    [Fact]
    public void A_voice_waits_while_it_or_the_game_is_paused()
    {
        var voice = host.Runtime.Audio.Play(OneSecond);
        host.Run(0.25f);
        voice.IsPaused = true;
        host.Run(2);
        voice.IsPaused = false;
        host.Minimize();
        host.Run(2);
        host.Restore();
        voice.Pitch = 2;
        host.Run(0.25f);
        Assert.Equal(0.75, voice.Position, 0.001);
        voice.Stop();
        Assert.False(voice.IsPlaying);
    }

    [Fact]
    public void The_output_is_only_turned_down_while_many_voices_play()
    {
        using var mixer = new SdlMixer();
        mixer.Open(host.Runtime.Log);
        mixer.IsPaused = true;
        mixer.Play(OneSecond, loop: true);
        for (int i = 0; i < 39; i++) mixer.Play(new("click", 8000, 1, new short[80]));
        Assert.Equal(0.5f, mixer.Gain);
        mixer.IsPaused = false;
        Assert.True(SpinWait.SpinUntil(() => { mixer.Balance(); return mixer.Gain == 1; }, 10000));
    }
}
