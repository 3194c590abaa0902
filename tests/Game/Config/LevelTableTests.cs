namespace Velkora.Game.Tests.Config;

public sealed class LevelTableTests : IDisposable
{
    const UserSkillLevel Weak = UserSkillLevel.A_Kem;

    const string Times = """
        [{"c":["us"],"l":[{"l":10,"t":[{"s":2,"m":5},{"s":1,"m":60},{"s":1,"m":61}]},{"l":20,"t":[{"s":1,"m":0}]}]},
         {"c":[],"l":[{"l":15,"t":[{"s":1,"m":30}]}]},
         {"c":["vn"],"l":[{"l":10,"t":[{"s":1,"m":99}]}]}]
        """;

    readonly HeadlessHost host = new();

    public LevelTableTests() => AssignConfigHandler.Instance.InitVariableMap();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData("us", "60 -1 -1 -1", "60 0 0 -1")]
    [InlineData("vn", "-1 30 -1 -1", "30 30 -1 -1")]
    [InlineData("", "-1 -1 -1 -1", "-1 -1 -1 -1")]
    public void Times_come_from_the_first_entry_for_the_country(string country, string ofJustTheLevel, string upToALevel)
    {
        PlayerStatus.Instance.Country = country;
        Assign(KeyAssignConfig.CountryLevelMoveConfig, $$"""{"c":{{Times}}}""");
        Assign(KeyAssignConfig.CountryTestMoveConfig, $$"""{"p":{{Times}}}""");
        Assign(KeyAssignConfig.EarlyLevelWinMoveThreshold, $$"""{"p":{{Times}}}""");
        Assign(KeyAssignConfig.CountryPlusMoveConfig, $$"""{"p":{{Times}}}""");
        Assign(KeyAssignConfig.CountryRemainMoveAddConfig, $$"""{"p":{{Times}}}""");

        Assert.Equal(ofJustTheLevel, Levels(level => CountryLevelPlayTimeConfig.Instance.GetPlaytime(level, -1)));
        Assert.Equal(ofJustTheLevel, Levels(level => CountryTestPlaytimeConfig.Instance.GetTestPlaytime(level, -1, Weak)));
        Assert.Equal(ofJustTheLevel, Levels(level => EarlyLevelWinPlaytimeThreshold.Instance.GetWinThreshold(level, -1, Weak)));
        Assert.Equal(upToALevel, Levels(level => CountryPlusPlaytimeConfig.Instance.GetPlusPlaytimeBySkill(level, -1, Weak)));
        Assert.Equal(upToALevel, Levels(level => CountryRemainTimeAddConfig.Instance.GetRemainTimeAdd(level, -1, Weak)));
    }

    [Theory]
    [InlineData("vn", "[5, 2] [8, 4]", "1 3 3 1")]
    [InlineData("us", "[5, 1] [8, 4]", "0 0 0 0")]
    [InlineData("", "", "0 0 0 0")]
    public void For_losses_and_timed_play_groups_without_a_country_apply_to_nobody(string country, string losses, string times)
    {
        PlayerStatus.Instance.Country = country;
        Assign(KeyAssignConfig.CountryHardModeConfig, """
            {"c":[{"s":2},{"s":1,"d":[{"l":5,"t":1},{"l":5,"t":3},{"l":8,"t":4}],
            "c":[{"t":[{"l":8,"t":9}]},{"c":["vn"],"t":[{"l":5,"t":7},{"l":5,"t":2}]}]}]}
            """);
        Assert.Equal(losses, string.Join(' ', CountryHardModeConfig.Instance.GetHarModeConfig()));

        var pipeline = new PipelineConfig
        {
            c = Json.Read<PipelineConfigManager>("""
                {"bupc":[{"l":[{"l":99,"vL":[{"t":5,"v":9}]}]},
                {"c":["vn"],"l":[{"l":10,"vL":[{"t":5,"v":1}]},{"l":20,"vL":[{"t":6,"v":2},{"t":5,"v":3}]}]}]}
                """),
        };
        Assert.Equal(times, Levels(level => pipeline.GetBoosterUsePercent(level, ItemID.DrillBooster)));
    }

    [Fact]
    public void A_bonus_table_copied_from_a_spreadsheet_replaces_an_empty_one()
    {
        PlayerStatus.Instance.Country = "vn";
        var shipped = CountryPlusPlaytimeConfig.Instance.allCountryBonusPlaytime;
        shipped.remoteStr = "Level\tBonus\r\n10\t 7\r\n20\t8\tnote";
        shipped.ParseConfigExcelData();
        Assign(KeyAssignConfig.CountryBonusPlaytimeConfig, "{}");
        Assert.Equal("7 8 8 -1", Levels(level => CountryPlusPlaytimeConfig.Instance.GetBonusPlaytime(level, -1)));
        Assert.Equal(["Error parse CountryBonusPlaytime"], host.Messages());
    }

    [Fact]
    public void Thresholds_are_found_by_range_and_targets_by_position()
    {
        Assign(KeyAssignConfig.HardThresholdConfig, """{"h":[{"l":10,"h":4},{"l":20,"n":3,"h":6}]}""");
        Assert.Equal("4 6 6 1", Levels(level => HardThresholdConfig.Instance.GetHardThreshold(level, LevelMark.Hard)));

        Assign(KeyAssignConfig.LevelTargetConfig, """{"at":[{"t":1,"lvs":[{"lv":7,"tg":3},{"lv":1,"tg":4}]}]}""");
        var targets = FirebaseRemote.AllLevelTargetConfig![TargetType.Good]!;
        Assert.Equal((3, 4, -1), (targets[1], targets[2], targets[3]));
    }

    [Fact]
    public void The_last_chain_of_levels_repeats()
    {
        LevelChainConfig.LevelPhanLoaiFinal = 30;
        var chains = Json.Read<AllLevelChainConfig>("""{"c":"5,5,10","w":[{"l":15,"w":70,"o":30}]}""");
        Assert.Equal([35, 40, 50, 60, 70], Enumerable.Range(1, 75).Where(chains.IsCalculateSkillLevel));
        Assert.Equal((35, 46), (chains.FromLevel(40), chains.FromLevel(55)));
        Assert.Equal("70 70 60 60", Levels(level => chains.GetChainWinLosePercent(level).WinPercent));
    }

    static void Assign(KeyAssignConfig key, string value) => AssignConfigHandler.Instance.SetVariable(key, value);

    static string Levels(Func<int, int> look) => string.Join(' ', new[] { 10, 15, 20, 21 }.Select(look));
}
