namespace Velkora.Game.Tests.Config;

public sealed class RemoteRecordTests : IDisposable
{
    static readonly RemoteValue<string> key = new("Prices", "", KeyAssignConfig.ShopConfig);

    readonly HeadlessHost host = new();

    public RemoteRecordTests() => AssignConfigHandler.Instance.InitVariableMap();

    public void Dispose() => host.Dispose();

    /// <summary>Each case reads a text, then the price 9 arrives, and it reads again. The price that ships with the game is 1.</summary>
    [Theory]
    [InlineData("none", "", "nothing 9")]
    [InlineData("none", "5", "5 5")]
    [InlineData("none", "broken", "nothing 9")]
    [InlineData("after errors", "", "nothing 9")]
    [InlineData("after errors", "broken", "1 1")]
    [InlineData("kept", "", "1 1")]
    [InlineData("kept", "5", "5 5")]
    [InlineData("kept", "empty", "empty empty")]
    [InlineData("kept", "null", "1 1")]
    [InlineData("kept", "broken", "nothing 9")]
    [InlineData("kept, lists", "empty", "1 1")]
    [InlineData("kept, also after errors", "broken", "1 1")]
    [InlineData("not kept", "", "1 9")]
    [InlineData("not kept", "5", "5 5")]
    [InlineData("not kept", "broken", "nothing 9")]
    public void A_missing_record_is_replaced_by_the_shipped_one_as_configured(string fallback, string text, string expected)
    {
        Func<Prices> shipped = () => new() { list = [1] };
        RemoteRecord<Prices> record = fallback switch
        {
            "none" => new(key, "Prices"),
            "after errors" => new(key, "Prices", shipped) { Fallback = Fallback.OnError | Fallback.Cached },
            "kept, lists" => new(key, "Prices", shipped) { IsEmpty = prices => prices.list.Count == 0 },
            "kept, also after errors" =>
                new(key, "Prices", shipped) { Fallback = Fallback.WhenMissing | Fallback.OnError | Fallback.Cached },
            "not kept" => new(key, "Prices", shipped) { Fallback = Fallback.WhenMissing },
            _ => new(key, "Prices", shipped),
        };
        FirebaseRemote.Instance.Init();
        Assert.Equal(expected, $"{Read(text)} {Read("9")}");
        Assert.Equal(text == "broken" ? 1 : 0, host.Messages().Count(text => text.StartsWith("FirebaseRemote Prices")));

        record.Update();
        Assert.Equal("9", Price(record.Read()));

        string Read(string sent)
        {
            string value = sent switch { "" or "null" => sent, "empty" => "{}", "broken" => "{\"list\":", _ => $"{{\"list\":[{sent}]}}" };
            ExternalServices.Instance.RemoteValues.SetDefaults(new Dictionary<string, object> { [key.Key] = value }, () => { });
            return Price(record.Read());
        }
    }

    [Theory]
    [InlineData("""{"list":[5]}""", "5", 0)]
    [InlineData("""{"list":""", "1", 1)]
    public void A_record_that_was_read_early_changes_with_later_assignments_and_their_removal(string assigned, string price, int reports)
    {
        var record = new RemoteRecord<Prices>(key, "Prices", () => new() { list = [1] });
        Assert.Equal("1", Price(record.Read()));

        Assign(KeyAssignConfig.ShopConfig, assigned);
        Assert.Equal((price, price), (Price(record.Read()), Price(record.Read())));
        Assert.Equal(reports, host.Messages().Count(text => text.StartsWith("FirebaseRemote Prices")));

        AssignConfigHandler.Instance.InitVariableMap();
        Assert.Equal("1", Price(record.Read()));
    }

    [Fact]
    public void Features_and_win_coins_follow_the_server_or_otherwise_the_files()
    {
        Assert.True(FeatureUnlockConfig.Instance.IsFeatureUnlocked(FeatureUnlockId.RoyalLeague));
        Assign(KeyAssignConfig.FeatureUnlockConfig, """{"cl":[{"id":1,"u":false},{"id":1,"u":true},{"id":3,"u":true}]}""");
        Assert.Equal([false, false, true], new[] { FeatureUnlockId.RoyalLeague, FeatureUnlockId.Leaderboard, FeatureUnlockId.SyncData }
            .Select(FeatureUnlockConfig.Instance.IsFeatureUnlocked));

        Assign(KeyAssignConfig.WinRewardConfig, """{"cl":[{"m":0,"c":30}]}""");
        Assert.Equal((30, 10), (WinRewardConfig.Instance[LevelMark.Normal], WinRewardConfig.Instance[LevelMark.SuperHard]));
    }

    static void Assign(KeyAssignConfig key, string value) => AssignConfigHandler.Instance.SetVariable(key, value);

    static string Price(Prices? prices) => prices == null ? "nothing" : prices.list is [int price] ? $"{price}" : "empty";

    sealed class Prices { public List<int> list = []; }
}
