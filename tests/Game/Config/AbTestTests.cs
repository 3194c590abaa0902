namespace Velkora.Game.Tests.Config;

public sealed class AbTestTests : IDisposable
{
    readonly HeadlessHost host = new();

    public AbTestTests()
    {
        host.Device.UtcNow = new(2026, 2, 10, 22, 0, 0, DateTimeKind.Utc);
        Player.MyGroupIDs = "A3B5";
    }

    static PlayerStatus Player => PlayerStatus.Instance;

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData("10/2/2026", "10/02/2026", "11/2/2026", 0, true)]
    [InlineData("10/2/2026", "10/2/2026", "11/2/2026", 2, true)]
    [InlineData("10/2/2026", "10/2/2026", "11/2/2026", 3, false)]
    [InlineData("11/2/2026", "12/2/2026", "1/3/2026", 0, false)]
    [InlineData("01/2/2026", "9/02/2026", "1/3/2026", 0, false)]
    [InlineData("1/2/2026", "10/2/2026", null, 0, false)]
    [InlineData("1/2/2026", "11/2/2026", null, 0, true)]
    public void A_test_admits_players_who_started_during_its_period_until_it_ends_in_local_time(
        string start, string end, string? over, int hoursEast, bool admits)
    {
        host.Device.UtcOffset = TimeSpan.FromHours(hoursEast);
        string ending = over == null ? "" : $""","_endTimeAbTestStr":"{over}" """;
        var test = Json.Read<BaseABTest>(
            $$"""{"groupA":{"groups":[3],"isActive":true},"_startTimeStr":"{{start}}","_endTimeStr":"{{end}}"{{ending}}}""");
        Assert.Equal(admits, test.CheckCondition(new UserDataAbTest()));
    }

    /// <summary>
    /// The tests that the server sends at each start, as ids. A word after the id says what is special about the player's variant.
    /// </summary>
    [Theory]
    [InlineData("1 2", "running 1 2, joined , gold 2")]
    [InlineData("2; 1 2", "running 2 1, joined , gold 1")]
    [InlineData("1 2; ", "running , joined 1 2, gold ")]
    [InlineData("1; 1:over; 1", "running , joined 1, gold ")]
    [InlineData("1; 1:off; 1", "running , joined 1, gold ")]
    [InlineData("1:off; 1", "running 1, joined , gold 1")]
    [InlineData("1:unmet", "running , joined , gold ")]
    [InlineData("1:unmet; 1", "running 1, joined , gold 1")]
    [InlineData("1; 1:changed", "running 1, joined , gold 1")]
    [InlineData("1:both; 1:both", "running 1, joined , gold B")]
    [InlineData("1 2:locked 3:locked", "running 2, joined , gold 2")]
    [InlineData("2:locked; 1 2:locked", "running 2, joined , gold 2")]
    [InlineData("1; 1 2:locked 3", "running 1 3, joined , gold 3")]
    [InlineData("1; 1:over 2:locked", "running 2, joined 1, gold 2")]
    [InlineData("1:locked; 1 2", "running 2, joined 1, gold 2")]
    [InlineData("1; 1:locked 2", "running 1 2, joined , gold 2")]
    public void Tests_begin_and_end_as_the_server_changes_them(string starts, string expected)
    {
        foreach (string start in starts.Split(';'))
        {
            AllDataAbTest.Instance.AllABTests = [.. start.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Test)];
            AssignConfigHandler.Instance.InitVariableMap();
            AllDataAbTest.Instance.RunAllLocalABTests();
            Player.AbTestsRunning = Json.Read<List<BaseABTest>>(Json.Write(Player.AbTestsRunning));
        }
        string running = string.Join(' ', Player.RunningIds), joined = string.Join(' ', Player.JoinedIds);
        Assert.Equal(expected, $"running {running}, joined {joined}, gold {AssignConfigHandler.Instance[KeyAssignConfig.WinGoldBase]}");
    }

    [Fact]
    public void Tests_are_exported_only_when_all_dates_can_be_read()
    {
        var tests = AllDataAbTest.Instance;
        tests.AllABTests = [Test("1"), Test("2")];
        tests.AllABTests[0]._endTimeStr = tests.AllABTests[1]._endTimeStr = "31/02/2025";
        tests.Validate();
        tests.ExportAllABTests();
        Assert.Equal(("", "31/02/2025", ""), (tests.AllABTests[0]._endTimeStr, tests.AllABTests[1]._endTimeStr, tests.AllAbTestData));
        Assert.Throws<FormatException>(tests.RunAllLocalABTests);

        tests.AllABTests = [Test("5")];
        tests.Validate(switchBothSides: true);
        tests.ExportAllABTests();
        tests.AllABTests = [];
        tests.ImportAllABTestsFromString();
        Assert.Equal((5, true), (tests.AllABTests.Single().id, tests.AllABTests[0].groupB.isActive));
    }

    static BaseABTest Test(string words)
    {
        string number = words.Split(':')[0];
        return new()
        {
            id = int.Parse(number),
            _startTimeStr = "1/2/2026",
            _endTimeStr = "28/2/2026",
            _endTimeAbTestStr = Is("over") ? "9/2/2026" : "1/4/2026",
            conditionalClause = new() { t = Is("unmet") ? ClauseType.OrAnd : ClauseType.AndOr },
            groupA = Variant(GroupUser.A3, isActive: !Is("off"), gold: Is("changed") ? "99" : number),
            groupB = Variant(GroupUser.B5, isActive: Is("both"), gold: "B"),
        };

        bool Is(string word) => words.EndsWith($":{word}");

        GroupUserConfig Variant(GroupUser group, bool isActive, string gold) => new()
        {
            groups = [group],
            isActive = isActive,
            isLocked = Is("locked"),
            assignConfig = [new(KeyAssignConfig.WinGoldBase, gold, "")],
        };
    }
}
