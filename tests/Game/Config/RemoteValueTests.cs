using Velkora.Services.Remote;

namespace Velkora.Game.Tests.Config;

public sealed class RemoteValueTests : IDisposable
{
    readonly HeadlessHost host = new();
    readonly Dictionary<string, string> server = [];

    public RemoteValueTests() => ((LocalRemoteValues)ExternalServices.Instance.RemoteValues).Server = () => server;

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(null, "", "", 100)]
    [InlineData("300", "", "", 300)]
    [InlineData(" +300 ", "", "", 300)]
    [InlineData("4294967396", "", "", 100)]
    [InlineData("many", "", "", 100, true)]
    [InlineData("", "", "", 100, true)]
    [InlineData("300", "250", "400", 250)]
    [InlineData("300", "", "400", 400)]
    [InlineData("300", "many", "400", 300)]
    [InlineData("300", "", "many", 300)]
    public void A_number_comes_from_the_test_the_segment_the_server_or_the_default(
        string? remote, string test, string segment, int expected, bool isReported = false)
    {
        Start("gold_start_config", remote);
        Assign(KeyAssignConfig.GoldStart, test, segment);
        Assert.Equal(expected, FirebaseRemote.GetGoldStart());
        Assert.Equal(isReported ? ["FirebaseRemote GetIntValue"] : [], Reports);
    }

    [Theory]
    [InlineData(null, "", true)]
    [InlineData("Off", "", false)]
    [InlineData("", "", false)]
    [InlineData("perhaps", "", true, true)]
    [InlineData("on", " False ", false)]
    [InlineData("n", "TRUE", true)]
    [InlineData("n", "1", false)]
    public void A_switch_accepts_more_words_from_the_server_than_from_a_test(
        string? remote, string test, bool expected, bool isReported = false)
    {
        Start("daily_rewards_open", remote);
        Assign(KeyAssignConfig.OpenDailyRewards, test, "");
        Assert.Equal(expected, FirebaseRemote.IsDailyRewardsOpen());
        Assert.Equal(isReported ? ["FirebaseRemote GetBooleanValue"] : [], Reports);
    }

    [Fact]
    public void Before_the_start_every_getter_returns_its_default_and_afterwards_unknown_keys_are_empty()
    {
        Assert.Equal((true, 999999), (FirebaseRemote.GetEnableLocalization(), FirebaseRemote.GetIapAtLevel()));
        Assert.Empty(Reports);
        Start("", null);
        Assert.Equal((false, 999999), (FirebaseRemote.GetEnableLocalization(), FirebaseRemote.GetIapAtLevel()));
        Assert.Equal(["FirebaseRemote GetIntValue"], Reports);
    }

    IEnumerable<string> Reports =>
        host.Messages().Where(text => text.StartsWith("FirebaseRemote")).Select(text => text.Split(':')[0]);

    void Start(string key, string? value)
    {
        if (value != null) server[key] = value;
        FirebaseRemote.Instance.Init();
        host.Run(0.2f);
        Assert.True(FirebaseRemote.IsFetchSuccess);
    }

    static void Assign(KeyAssignConfig key, string byTest, string bySegment)
    {
        AssignConfigHandler.Instance.SetVariable(key, byTest);
        SegmentConfigVariable.Instance.SetVariable(key, bySegment);
    }
}
