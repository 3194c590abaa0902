namespace Velkora.Game.Tests.Ui;

public sealed class AudioTests : IDisposable
{
    readonly RunningGame game = RunningGame.Launch();
    readonly AudioAssistant audio;

    public AudioTests()
    {
        audio = AudioAssistant.Instance!;
        game.Runtime.Assets.AddLoader(Clip);
        audio.sounds = [Sound("Select", "knock"), Sound("Coin", "coin1", "coin2", "coin3"), Sound("Lost"), Sound("Broken", "missing")];
        string[] tracks = ["MenuMusic", "MenuMusic1", "GameMusic"];
        audio.musics = [.. tracks.Select(name => new AudioAssistant_SO.MusicTrack { name = name, trackRef = new($"{name} clip") })];
        game.Step();
    }

    IEnumerable<Voice> Playing => game.Host.Audio.Played.Where(voice => voice.IsPlaying);

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_same_sound_starts_once_in_a_fifth_of_a_second()
    {
        for (int frame = 0; frame < 60; frame++)
        {
            for (int i = 0; i < 3; i++) AudioAssistant.PlaySound("Select");
            AudioAssistant.PlaySound("Coin", 2);
            game.Step();
        }
        Assert.Equal(Enumerable.Repeat<string[]>(["knock", "coin3"], 5).SelectMany(both => both),
            game.Host.Audio.Played.Select(voice => voice.Sound.Name));
    }

    [Fact]
    public void A_sound_plays_one_of_its_clips_and_what_has_none_is_silent()
    {
        for (int i = 0; i < 30; i++)
        {
            AudioAssistant.PlaySound("Coin", i % 2 == 0 ? -1 : 3);
            AudioAssistant.PlaySound("Lost");
            AudioAssistant.PlaySound("Broken");
            AudioAssistant.PlaySound("Unknown");
            game.Run(0.3f);
        }
        Assert.Equal(["coin1", "coin2", "coin3"], game.Host.Audio.Played.Select(voice => voice.Sound.Name).Distinct().Order());
    }

    [Fact]
    public void The_twenty_first_sound_is_dropped()
    {
        for (int i = 0; i < 22; i++)
            Assert.Equal(i < 20 ? 1 : 0, AudioAssistant.PlaySound(Clip($"{i} clip"), isLoop: i == 0));
        game.Run(1.5f);
        Assert.Equal("0 clip", Assert.Single(Playing).Sound.Name);
        audio.StopSound("0 clip");
        Assert.Empty(Playing);
    }

    [Theory]
    [InlineData(-1f, 2.5f)]
    [InlineData(1f, 1f)]
    public void A_sound_repeats_while_its_condition_holds(float longest, float expected)
    {
        bool holds = true;
        AudioAssistant.PlaySoundWhile("Select", () => holds, longest);
        game.Run(expected - 0.1f);
        Assert.Single(Playing);
        game.Run(0.1f);
        holds = longest > 0; // then its time alone must end it
        game.Run(0.05f);
        Assert.Empty(Playing);
    }

    [Fact]
    public void A_track_is_found_by_the_start_of_its_name() => Assert.Equal((0, 1), (audio.PlayMusic("Music1"), audio.PlayMusic("Menu")));

    [Fact]
    public void A_condition_that_fails_ends_its_sound()
    {
        int asked = 0;
        AudioAssistant.PlaySoundWhile("Select", () => ++asked < 5 ? true : throw new InvalidOperationException("gone"));
        game.Run(0.2f);
        Assert.Empty(Playing);
        Assert.Single(game.Host.Lines, line => line.Error != null);
    }

    [Fact]
    public void Music_crossfades_to_another_track_and_plays_for_ever()
    {
        Assert.Equal(1, audio.PlayMusic("GameMusic"));
        Assert.Equal(0, audio.PlayMusic("GameMusic"));
        Assert.Equal(0, audio.PlayMusic("Unknown"));
        game.Run(5);
        Assert.Equal(("GameMusic clip", 0.5f), Heard());

        audio.PlayMusic("MenuMusic");
        game.Run(0.05f);
        Assert.InRange(Heard().Volume, 0, 0.05f);
        game.Run(0.25f);
        Assert.StartsWith("MenuMusic", Heard().Name);
        Assert.InRange(Heard().Volume, 0.01f, 0.15f);
        game.Run(0.2f);
        Assert.Equal(0.5f, Heard().Volume);

        (string Name, float Volume) Heard() => Playing.Select(voice => (voice.Sound.Name, voice.Volume)).Single();
    }

    [Fact]
    public void A_track_that_cannot_be_loaded_does_not_silence_those_after_it()
    {
        audio.musics.Add(new() { name = "Missing", trackRef = new("missing") });
        audio.PlayMusic("GameMusic");
        game.Run(1);
        Assert.Equal(0, audio.PlayMusic("Missing"));
        game.Run(1);
        Assert.Empty(Playing);
        audio.PlayMusic("GameMusic");
        game.Run(1);
        Assert.Equal(0.5f, Playing.Single().Volume);
    }

    [Fact]
    public void A_pause_silences_everything_and_then_restores_the_latest_settings()
    {
        audio.Pause();
        audio.Pause();
        Assert.Equal((0, 0), (audio.musicVolume, audio.soundVolume));
        AudioAssistant.PlaySound("Select");
        game.Run(0.1f);
        Assert.Equal(0, Playing.Single().Volume);
        audio.soundVolume = 0.7f;
        Assert.Equal(0.7f, Playing.Single().Volume);
        audio.Resume();
        audio.Resume();
        Assert.Equal((0.5f, 0.7f), (audio.musicVolume, audio.soundVolume));
    }

    [Fact]
    public void Nothing_can_play_what_the_settings_have_switched_off()
    {
        SettingOptions.Instance.MusicOn = SettingOptions.Instance.SoundOn = false;
        Assert.Equal((0, 0), (audio.musicVolume, audio.soundVolume));
        audio.MusicOn = audio.SoundOn = true;
        Assert.Equal((0, 0), (audio.musicVolume, audio.soundVolume));
        SettingOptions.Instance.MusicOn = SettingOptions.Instance.SoundOn = true;
        Assert.Equal((0.5f, 1), (audio.musicVolume, audio.soundVolume));
    }

    static AudioAssistant_SO.Sound Sound(string name, params string[] clips) =>
        new() { name = name, clipRefs = [.. clips.Select(clip => new AssetReference<Sound>(clip))] };

    /// <summary>Creates a second of silence.</summary>
    static Sound Clip(string name) => name == "missing" ? throw new FileNotFoundException() : new(name, 1000, 1, new short[1000]);
}
