namespace Velkora.Game.Tests.Config;

public sealed class LevelRouteTests : IDisposable
{
    readonly TestFolder content = new();
    readonly HeadlessHost host;

    public LevelRouteTests() => host = new HeadlessHost(content: content);

    public void Dispose()
    {
        try { host.Dispose(); }
        finally { content.Dispose(); }
    }

    /// <param name="all">The set that each of levels 1 to 5 is routed to for everybody, or "-" for none.</param>
    /// <param name="own">The same for the player's groups.</param>
    [Theory]
    [InlineData("de", "A1B2", "1----", "-13--")]
    [InlineData("de", "A2B3", "1----", "--22-")]
    [InlineData("fr", "A1B2", "----0", "-----")]
    [InlineData("", "A1B2", "----0", "-----")]
    public void Levels_follow_the_first_matching_slot_of_the_country_s_first_entry(string country, string groups, string all, string own)
    {
        (PlayerStatus.Instance.Country, PlayerStatus.Instance.MyGroupIDs) = (country, groups);
        var routes = Json.Read<AllLevelRemoteOption>("""
            {"l":[{"f":["de"],
                   "a":{"s":1,"l":[{"l":1,"a":true},{"l":2,"g":["A1"]},{"l":2,"a":true}]},
                   "b":{"s":2,"g":["B3"],"f":3,"t":4},
                   "c":{"s":3,"f":1,"t":5,"l":[{"l":1,"a":true},{"l":3,"g":["B2","B3"]}]}},
                  {"e":{"l":[{"l":5,"a":true}]}},
                  {"f":["fr"],"a":{"s":1,"l":[{"l":1,"a":true}]}}]}
            """);
        Assert.Equal((all, own), (Sets(routes.GetApplyRemote), Sets(routes.GetRemoteByGroup)));

        static string Sets(Func<int, (LevelRemote? Route, LevelSource Source)> look) =>
            string.Concat(Enumerable.Range(1, 5).Select(look).Select(found => found.Route == null ? "-" : $"{(int)found.Source}"));
    }

    [Theory]
    [InlineData(false, "Option_1: 1 2 3A1; Option_2: 1")]
    [InlineData(true, "Option_1: 2 3A1; Option_2: ")]
    public void Cleaning_up_keeps_only_existing_levels_and_one_set_for_each_level_that_everybody_gets(bool showOnlyTesting, string expected)
    {
        foreach (string level in new[] { "1/level_1", "1/level_2", "1/level_3", "2/level_1", "2/level_2" })
            content.Write($"levels/option_{level}.json", "{}");
        var routes = Json.Read<LevelRemoteCountry>("""
            {"a":{"l":[{"l":3,"g":["Z9","A1"]},{"l":9,"a":true},{"l":2,"a":true}]},"b":{"l":[{"l":2,"a":true,"g":["B1"]}]}}
            """);
        routes.Validate(showOnlyTesting);
        Assert.Equal(expected, $"{Listed(routes.option1!)}; {Listed(routes.option2!)}");
        Assert.Empty(routes.Faults().Concat(routes.option1!.Faults()));

        static string Listed(LevelRemoteOption option) =>
            $"{option.levelSource}: {string.Join(' ', option.levelRemotes.Select(route => route.Level + string.Concat(route.Groups)))}";
    }
}
