using Velkora.Game.Director;

namespace Velkora.Game.Tests.Director;

public sealed class TableTests : IDisposable
{
    readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    public static TheoryData<string, Action<DifficultyConfigAtSegment>> Slips => new()
    {
        { "segment Easy: there are no plans", easy => easy.dl.Clear() },
        { "the band up to level 10 must come earlier", easy => easy.dl.Reverse() },
        { "up to level 10, type SuperEasy has no plan", easy => easy.dl[0].d.RemoveAt(0) },
        { "type Normal has no plan", easy => easy.dl[1].d[2].d.Clear() },
        { "type Normal has an empty plan", easy => easy.dl[1].d[2].d[0].ld.Clear() },
        { "a target other than", easy => easy.dl[1].d[2].tg++ },
        { "never relents", easy => easy.dl[1].d[2].d[0].df[0].d = Difficulty.Hard },
    };

    [Theory, MemberData(nameof(Slips))]
    public void A_missing_or_empty_plan_is_reported(string expected, Action<DifficultyConfigAtSegment> slip)
    {
        var table = DifficultyWithSegmentConfig.Instance.AllDifficultyWithSegmentConfig;
        slip(table.ds[0]);
        Assert.Contains(table.Faults(), fault => fault.Contains(expected));
    }

    [Fact]
    public void A_missing_table_is_reported()
    {
        using var folder = new TestFolder();
        folder.Write("remote-values.json", "{}");
        Assert.Contains("config/DifficultyWithSegmentConfig.json: it is missing", ConfigCheck.Faults(new(folder)));
    }

    [Theory]
    [InlineData("""{ "ld": [{ "d": 2 }, { "d": 3 }], "df": [{ "d": 5 }, { "d": 4 }], "tg": 3 }""", "Hard Normal Hard Win Easy")]
    [InlineData("""{ "ld": [{ "d": 2 }], "df": [{ "d": 5 }] }""", "Win Win Win Win Win")]
    [InlineData("""{ "ld": [{ "d": 1 }], "tg": 1 }""", "SuperHard Normal Normal Normal Normal")]
    public void A_plan_repeats_before_its_target_and_after_it(string text, string attempts)
    {
        var plan = Json.Read<DifficultyInstanceNew>(text);
        Assert.Equal(attempts, string.Join(' ', Enumerable.Range(0, 5).Select(retry => plan.GetLevelDifficulty(retry).d)));
    }

    [Theory]
    [InlineData("0.2", "0.8", 200)]
    [InlineData("0.2", "0.3", 450)]
    [InlineData("many", "1.5", 0)]
    public void Plans_are_drawn_by_their_weights(string first, string second, int ofThousand)
    {
        var plans = new DifficultyAtLevelType { d = [new() { ps = first }, new() { ps = second }] };
        int drawn = Enumerable.Range(0, 1000).Count(_ => plans.GetRandomDifficultyConfig() == plans.d[0]);
        Assert.InRange(drawn, ofThousand * 0.85, ofThousand * 1.15);
    }

    [Theory]
    [InlineData(10, 10, 8)]
    [InlineData(11, 20, 0)]
    [InlineData(21, 20, 0)]
    public void A_level_falls_into_the_first_band_that_reaches_it(int level, int band, int drill)
    {
        PlayerStatus.Instance.SetLevel(level);
        var plans = Json.Read<AllDifficultyConfigNew>("""{ "dl": [{ "ml": 10 }, { "ml": 20 }] }""");
        var saves = Json.Read<AllBoosterSaveConfig>("""{ "cf": [{ "lv": 10, "bv": [{ "bt": 5, "vl": 5 }, { "bt": 5, "vl": 8 }] }] }""");
        Assert.Equal((band, drill), (plans.GetDifficultyConfigAtLevel(level)!.ml, saves[ItemID.DrillBooster]));
    }

    [Fact]
    public void The_oldest_table_can_still_be_edited_and_read()
    {
        var config = DifficultyConfig.Instance;
        config.AllDifficultyConfig.dl[0].CloneToHard();
        config.CloneLastConfig();
        config.Generate();
        config.ParseFromString();
        var bands = config.AllDifficultyConfig.dl;
        Assert.Equal([3, 0], bands.Select(band => band.hd.Count));
        var plan = bands[1].GetRandomHardDifficultyConfig(targetRetry: 2)!;
        Assert.Equal("Hard Normal Win", string.Join(' ', Enumerable.Range(0, 3).Select(retry => plan.GetLevelDifficulty(retry).d)));
    }
}
