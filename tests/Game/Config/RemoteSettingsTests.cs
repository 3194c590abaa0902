using System.Text.RegularExpressions;
using Velkora.Game.Director;
using Velkora.Services.Analytics;
using Velkora.Services.Remote;

namespace Velkora.Game.Tests.Config;

/// <summary>Tests the examples from content/remote-values.md in the whole game.</summary>
public sealed class RemoteSettingsTests
{
    static readonly DateTime monday = new(2026, 2, 2, 12, 0, 0, DateTimeKind.Utc);

    static readonly ContentFiles content = new(ContentFiles.DefaultFolder);

    /// <summary>The usual remote values, with all examples written into them.</summary>
    static readonly string file = content.Text(LocalRemoteValues.File).TrimEnd()[..^1] + string.Concat(
        Regex.Matches(content.Text("remote-values.md"), "```jsonc(.*?)```", RegexOptions.Singleline)
            .Select(example => $",{example.Groups[1]}")) + "}";

    static PlayerStatus Player => PlayerStatus.Instance;
    static int? Drill => BoosterConfig.Instance[ItemID.DrillBooster]?[0]?.Cost;

    [Fact]
    public void The_examples_and_the_frozen_records_pass_the_check()
    {
        using var folder = new TestFolder();
        folder.Copy(content.Folder, "config", "sounds");
        folder.Write(LocalRemoteValues.File, file);
        Assert.Empty(ConfigCheck.Faults(new(folder)));
    }

    [Theory]
    [InlineData("H4", LevelSource.Option_1)]
    [InlineData("H5", LevelSource.Main)]
    public void Values_calendar_and_routes_take_effect(string groups, LevelSource source)
    {
        using var game = Begin(groups);
        Assert.Equal((30, 60), (FirebaseRemote.TeamUnlockLevel, WinRewardConfig.Instance[LevelMark.Hard]));
        Assert.False(LiveOpsConfig.Instance.IsActive(LiveOpsID.Lava, newUnlock: false).active);
        Assert.Equal(source, LevelFileManager.Instance.GetLevelRemote(20).Source);

        game.Restart(); // no frame has run yet
        Assert.False(LiveOpsConfig.Instance.IsActive(LiveOpsID.Lava, newUnlock: false).active);
    }

    [Theory]
    [InlineData("A2", "fr", 1, false, 400)]
    [InlineData("A1", "fr", 1, false, 600)]
    [InlineData("A9", "fr", 20, false, 600)]
    [InlineData("A9", "de", 19, false, 600)]
    [InlineData("A9", "de", 20, false, 450)]
    [InlineData("A2", "de", 20, false, 400)]
    [InlineData("A2", "de", 20, true, 500)]
    public void A_test_and_a_segment_only_change_a_price_for_their_own_players(string groups, string land, int level, bool buys, int price)
    {
        using var game = Begin(groups);
        game.Backend.Stop(); // it would report another country
        Player.Country = land;
        Player.SetLevel(level);
        if (buys) Player.IapCount = 1;
        Restart(game);
        Assert.Equal(price, Drill);
        Restart(game, isOffline: true);
        Assert.Equal(price, Drill);
    }

    [Fact]
    public void The_director_gets_the_plans_of_a_segment_even_if_the_first_level_has_used_others()
    {
        const string Segments = """{"allSegments":[{"segmentConfigApply":[{"key":55,"value":"{}"}]}]}""";
        using var game = RunningGame.Launch(host => host.SetRemote("AllSegmentData", Segments));
        var shipped = FirebaseRemote.AllDifficultyWithSegmentConfig;
        game.Until(() => FirebaseRemote.IsFetchSuccess);
        Assert.NotSame(shipped, FirebaseRemote.AllDifficultyWithSegmentConfig);
    }

    [Fact]
    public void The_first_start_is_reported_once_with_the_players_tests()
    {
        using var game = Begin("A2");
        Assert.Equal("1", FirstOpens().Single().Single().Value);
        Restart(game);
        Assert.Empty(FirstOpens());

        static IEnumerable<IReadOnlyList<AnalyticsParameter>> FirstOpens() =>
            ((RecordingAnalytics)ExternalServices.Instance.Analytics).Events
                .Where(sent => sent.Name == "i_firstOpen").Select(sent => sent.Parameters);
    }

    [Fact]
    public void A_test_that_has_ended_does_not_restart_when_the_clock_is_set_back_or_after_a_restore()
    {
        using var game = Begin("A2", () => Player.SetLevel(12));
        Restart(game, after: TimeSpan.FromDays(90));
        Assert.Equal((600, 0, 1), (Drill, Player.RunningIds.Count, Player.JoinedIds.Single()));
        Restart(game, after: TimeSpan.FromDays(-90));
        Assert.Equal((600, 0), (Drill, Player.RunningIds.Count));
        game.UntilOnline();

        game.Backend.Stop();
        UserAssistant.ClearAll();
        Player.MyGroupIDs = "A3";
        Restart(game);
        Assert.Equal((1, 400), (Player.Level, Drill));

        game.Backend.Start();
        game.Until(() => Player.Level == 12, seconds: 120);
        Assert.Equal((600, 0, 1, "A3"), (Drill, Player.RunningIds.Count, Player.JoinedIds.Single(), Player.MyGroupIDs));
        Restart(game);
        Assert.Equal((600, 0), (Drill, Player.RunningIds.Count));
    }

    [Theory]
    [InlineData(true, 600)]
    [InlineData(false, 400)]
    public void Tests_that_the_cloud_save_restores_before_the_fetch_are_kept(bool hasEnded, int price)
    {
        using var game = Begin("A2", () => Player.RestoreAbTests(hasEnded ? [7] : [1, 7], hasEnded ? [1] : []));
        Restart(game);
        Assert.Equal(price, Drill);
        Assert.Equal(hasEnded ? [1, 7] : [7], Player.JoinedIds);
    }

    [Fact]
    public void A_tester_s_files_fix_the_groups_and_the_country()
    {
        using var game = RunningGame.Launch();
        Assert.Equal(("A0B0", "vn"), (GroupUserStore.GetUserGroup()[..4], GroupUserStore.GetCountryID()));
        Assert.Null(DataFiles.Read("SaveData.txt"));

        Player.MyGroupIDs = "A5";
        GroupUserStore.GetUserGroup();
        GroupUserStore.SaveToFileCountry("de");
        Player.MyGroupIDs = "A6";
        game.Restart();
        Assert.Equal(("A5", "de"), (GroupUserStore.GetUserGroup(), GroupUserStore.GetCountryID()));
        Assert.Equal(("A5", "de"), (Player.MyGroupIDs, Player.Country));
    }

    [Theory]
    [InlineData(true, "jp")]
    [InlineData(false, "us")]
    public void A_fixed_country_only_survives_the_lookup_for_testers(bool isTester, string country)
    {
        using var game = RunningGame.Start(arrange: _ => DebugOptions.IsOn = isTester);
        new GroupOptions { Country = "jp" }.SetCountry();
        game.Restart();
        game.UntilOnline();
        Assert.Equal(country, Player.Country);
    }

    static RunningGame Begin(string groups, Action? arrange = null)
    {
        var game = RunningGame.Launch(host =>
        {
            host.Device.UtcNow = monday;
            Serve(isOffline: false);
        });
        Player.MyGroupIDs = groups;
        arrange?.Invoke();
        game.Until(() => FirebaseRemote.IsFetchSuccess);
        return game;
    }

    static void Restart(RunningGame game, TimeSpan after = default, bool isOffline = false)
    {
        game.Restart(after, _ => Serve(isOffline));
        Assert.NotNull(Drill); // the first scene reads it before anything is assigned
        game.Run(0.2f);
    }

    static void Serve(bool isOffline) => ExternalServices.Instance.RemoteValues =
        new LocalRemoteValues { Server = () => LocalRemoteValues.Read(file), IsOffline = isOffline };
}
