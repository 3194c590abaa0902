using Velkora.Content.Levels;
using Velkora.Game.Director;
using Velkora.Game.Tests.Board.Levels;
using Velkora.Services.Remote;

namespace Velkora.Game.Tests.Director;

public sealed class LevelCatalogueTests : IDisposable
{
    readonly TestFolder content = new();
    readonly HeadlessHost host;

    public LevelCatalogueTests()
    {
        Ship("main", 1, 2, 3, 4, 5, 10, 11, LevelFileManager.TestLevel);
        Ship("option_2", 2, 3, 11);
        host = new HeadlessHost(content: content);
    }

    static LevelFileManager Levels => LevelFileManager.Instance;

    public void Dispose()
    {
        try { host.Dispose(); }
        finally { content.Dispose(); }
    }

    [Fact]
    public void The_level_files_determine_the_list_of_levels()
    {
        Assert.Equal([1, 2, 3, 4, 5, 10, 11, 999], Levels[LevelSource.Main].Select(level => level.level));
        Assert.Equal((11, "levels/main/level_10.json", null), (Levels.maxLevel, Levels[10, true]?.key, Levels[6, true]));
        Assert.Equal([LevelMark.Hard, LevelMark.Normal], Levels[LevelSource.Main].Take(2).Select(level => level.type));
        Assert.Equal((true, false), (Levels.HasLevel(LevelSource.Option_2, 11), Levels.HasLevel(LevelSource.Option_2, 1)));
        Assert.Equal("6 7", string.Join(' ', LevelFiles.Gaps(new(content)).Select(gap => gap.Split('_', '.')[1])));
        Assert.Equal("Cannot parse level from file name: readme.json", Assert.Single(host.Lines).Text);
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(400, 12)]
    [InlineData(0, 1)]
    public void A_player_gets_no_further_than_one_past_the_last_level(int wanted, int reached)
    {
        PlayerStatus.Instance.Level = wanted;
        Assert.Equal(reached, PlayerStatus.Instance.Level);
    }

    [Fact]
    public void A_level_comes_from_another_set_once_it_is_loaded_from_there()
    {
        ExternalServices.Instance.RemoteValues = new LocalRemoteValues
        {
            Server = () => new Dictionary<string, string>
            {
                ["LevelRemoteConfig"] =
                    """{"l":[{"b":{"s":2,"l":[{"l":1,"a":true},{"l":2,"a":true},{"l":3,"g":["Z9"]},{"l":11,"a":true}]}}]}""",
            },
        };
        FirebaseRemote.Instance.Init();
        host.Run(0.1f);
        Assert.Equal(("main option_2 main main", false), (Sets(), Levels.IsLoadedLevel(11)));

        PlayerStatus.Instance.Level = 10;
        host.Runtime.Routines.Start(Levels.IE_PreloadLevel(2));
        host.Run(0.1f);
        Assert.Equal(("main option_2 main option_2", true), (Sets(), Levels.IsLoadedLevel(11)));

        LevelAssistant.IsPlayEditorLevel = true;
        LevelAssistant.levelSource = LevelSource.Option_2;
        Assert.Equal("none option_2 option_2 option_2", Sets());

        static string Sets() =>
            string.Join(' ', new[] { 1, 2, 3, 11 }.Select(level => Levels[level, onlyLoaded: true]?.key.Split('/')[1] ?? "none"));
    }

    void Ship(string set, params int[] levels)
    {
        const string Hard = """{"plates":[{"x":1}],"levelHardMark":1}""";
        foreach (int level in levels) content.Write($"levels/{set}/level_{level}.json", level == 1 ? Hard : LevelFileTests.Level);
        if (set == "main") content.Write("levels/main/readme.json", "");
    }
}
