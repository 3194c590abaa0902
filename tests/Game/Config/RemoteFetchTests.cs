using Velkora.Services.Remote;

namespace Velkora.Game.Tests.Config;

public sealed class RemoteFetchTests : IDisposable
{
    readonly TestFolder folder = new();
    readonly Dictionary<string, string> server = new() { ["win_gold_base"] = "33" };
    HeadlessHost host = null!;
    int asked, heard;

    public RemoteFetchTests() => Launch();

    public void Dispose()
    {
        try { host.Dispose(); }
        finally { folder.Dispose(); }
    }

    [Fact]
    public void Without_a_network_the_values_are_requested_on_each_reconnection_until_they_arrive()
    {
        var connection = host.Runtime.Scenes.Active.Add(new SceneObject("Connection")).Add<Connection>();
        Service.IsOffline = true;
        Fetch();
        connection.OnInternetReconnect.Invoke();
        host.Run(0.1f);
        Assert.Equal((false, 20, 0), (FirebaseRemote.IsFetchSuccess, FirebaseRemote.GetWinGoldBase(), heard));

        Service.IsOffline = false;
        for (int i = 0; i < 3; i++) connection.OnInternetReconnect.Invoke();
        host.Run(0.1f);
        connection.OnInternetReconnect.Invoke();
        host.Run(0.1f);
        Assert.Equal((true, 33, 1, 1), (FirebaseRemote.IsFetchSuccess, FirebaseRemote.GetWinGoldBase(), heard, asked));
    }

    [Fact]
    public void A_missing_number_without_a_default_is_not_reported_before_the_server_has_answered()
    {
        FirebaseRemote.Instance.Init();
        Assert.Equal((999999, 0), (FirebaseRemote.GetIapAtLevel(), host.Messages().Count));
        host.Run(0.1f);
        Assert.Equal((999999, 1), (FirebaseRemote.GetIapAtLevel(), host.Messages().Count));
    }

    [Fact]
    public void Fetched_values_stay_valid_in_later_runs_until_there_are_newer_ones()
    {
        Fetch();
        Relaunch();
        Service.IsOffline = true;
        Fetch();
        Assert.Equal(33, FirebaseRemote.GetWinGoldBase());

        Relaunch();
        server.Clear();
        Fetch();
        Assert.Equal(20, FirebaseRemote.GetWinGoldBase());
    }

    [Fact]
    public void Only_the_servers_answer_changes_which_events_are_sent()
    {
        const int All = (1 << 21) - 1;
        // Blocks all events or, for buyers, only the first.
        server["CollectDataBlock"] = $"[[0,1,0,0,0,0]{string.Concat(Enumerable.Repeat(",[0,1,0,0,1,0]", 20))}]";
        Fetch();
        PlayerStatus.Instance.IapCount = 1;
        Relaunch();
        Service.IsOffline = true;
        Fetch();
        Assert.Equal(All, PlayerStatus.Instance.CollectDataBlock);
        Relaunch();
        Fetch();
        Assert.Equal(1, PlayerStatus.Instance.CollectDataBlock);
    }

    [Fact]
    public void New_values_replace_old_records_before_any_listener_is_notified()
    {
        Assert.Equal(600, BoosterConfig.Instance[ItemID.DrillBooster]?[0]?.Cost);
        server["all_booster_config"] = """{"cl":[{"id":5,"ul":3,"bc":[{"c":70},{"c":90}]}]}""";
        int? cost = 0;
        FirebaseRemote.OnFetchSuccess.Add(() => cost = BoosterConfig.Instance[ItemID.DrillBooster]?[8]?.Cost);
        Fetch();
        Assert.Equal(90, cost);
    }

    [Theory]
    [InlineData("all_booster_config", "OnFetchedSuccess: all_booster_config: Line 1", 0)]
    [InlineData("CountryTestPlaytimeConfig", "OnFetchedSuccess: CountryTestPlaytimeConfig: Line 1", 0)]
    [InlineData("AllSegmentData", "OnFetchedSuccess: Line 1", 0)]
    [InlineData("HardThresholdConfig", "UpdateHardThresholdConfig", 1)]
    public void Most_broken_records_keep_listeners_from_being_notified(string key, string report, int told)
    {
        server[key] = "{\"cl\":";
        Fetch();
        Assert.Equal((true, told), (FirebaseRemote.IsFetchSuccess, heard));
        Assert.Single(host.Lines, line => line.Text.StartsWith($"FirebaseRemote {report}"));
    }

    [Fact]
    public void Records_that_say_null_are_treated_as_missing()
    {
        string[] keys = ["AllAbTestData", "AllSegmentData", "LevelRemoteConfig", "all_booster_config"];
        foreach (string key in keys) server[key] = "null";
        Fetch();
        Assert.Equal((1, 0), (heard, host.Messages().Count));
        Assert.Equal(600, BoosterConfig.Instance[ItemID.DrillBooster]?[0]?.Cost);
    }

    [Fact]
    public void Broken_tests_of_an_earlier_run_are_replaced_when_the_network_is_back()
    {
        server["AllAbTestData"] = "{";
        Fetch();
        Assert.Single(host.Lines);
        Relaunch();
        var connection = host.Runtime.Scenes.Active.Add(new SceneObject("Connection")).Add<Connection>();
        Service.IsOffline = true;
        Fetch();
        Assert.Single(host.Lines, line => line.Error != null);

        (Service.IsOffline, server["AllAbTestData"]) = (false, "{}");
        connection.OnInternetReconnect.Invoke();
        host.Run(0.1f);
        Assert.Equal(1, heard);
    }

    [Fact]
    public void A_fetch_undoes_earlier_assignments_except_for_the_version_of_this_run()
    {
        AssignConfigHandler tests = AssignConfigHandler.Instance, segment = SegmentConfigVariable.Instance;
        tests.SetVariable(KeyAssignConfig.WinGoldBase, "50");
        PlayerStatus.Instance.AbTestVersion = "of an earlier run";
        Fetch();
        Assert.Equal((33, "of an earlier run"), (FirebaseRemote.GetWinGoldBase(), PlayerStatus.Instance.AbTestVersion));

        tests.SetVariable(KeyAssignConfig.WinGoldBase, "50");
        tests.SetVariable(KeyAssignConfig.AbTestVersion, "2");
        segment.SetVariable(KeyAssignConfig.WinGoldBase, "60");
        segment.InitVariableMap();
        Assert.Equal((50, "2", ""),
            (FirebaseRemote.GetWinGoldBase(), tests[KeyAssignConfig.AbTestVersion], segment[KeyAssignConfig.WinGoldBase]));
        tests.InitVariableMap();
        Assert.Equal((33, ""), (FirebaseRemote.GetWinGoldBase(), PlayerStatus.Instance.AbTestVersion));
    }

    [Fact]
    public void A_player_permanently_belongs_to_one_group_of_each_letter()
    {
        string groups = FirebaseRemote.MyGroupIDs();
        Assert.Matches("^A[0-9]B[0-9]C[0-9].*O[0-9]$", groups);
        Relaunch();
        Assert.Equal(groups, FirebaseRemote.MyGroupIDs());
    }

    LocalRemoteValues Service => (LocalRemoteValues)ExternalServices.Instance.RemoteValues;

    void Launch()
    {
        host = new HeadlessHost(data: folder);
        Service.Server = () => { asked++; return server; };
        FirebaseRemote.OnFetchSuccess.Add(() => heard++);
    }

    void Relaunch()
    {
        host.Dispose();
        Launch();
    }

    void Fetch()
    {
        FirebaseRemote.Instance.Init();
        host.Run(0.1f);
    }
}
