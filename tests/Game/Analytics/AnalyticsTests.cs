using System.Text;
using Velkora.Services.Analytics;

namespace Velkora.Game.Tests.Analytics;

public sealed class AnalyticsTests : IDisposable
{
    readonly RunningGame game = RunningGame.Launch();
    readonly RecordingAnalytics service;

    public AnalyticsTests()
    {
        service = (RecordingAnalytics)ExternalServices.Instance.Analytics;
        game.Runtime.Preferences.Set("FirstOpenSent", 1);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void User_properties_wait_for_the_service_while_early_events_are_lost()
    {
        FirebaseManager.SetUserProperties("fact", "A1");
        FirebaseManager.SetUserProperties("fact", "A2");
        FirebaseManager.SetUserProperties("nothing", null);
        FirebaseManager.LogEvent("early", [new WQParameter("a", 1)]);
        game.Run(0.1f);
        Assert.Equal([("fact", "A2")], service.UserProperties.Where(each => each.Name is "fact" or "nothing"));
        Assert.Empty(service.Events);

        FirebaseManager.LogEvent("late", [new DBParameter("text", "b"), new DBParameter("whole", 2), new DBParameter("real", 0.5)]);
        Assert.Equal("late", service.Events.Single().Name);
        Assert.Equal([("text", "b"), ("whole", 2L), ("real", (object)0.5)], Details(0));
    }

    [Fact]
    public void Without_the_service_nothing_is_sent()
    {
        service.IsAvailable = false;
        game.Run(0.1f);
        FirebaseManager.SetUserProperties("a", 1);
        WQAnalytic.g_startDay();
        WQAnalytic.Error("Test Failure");
        Assert.Empty(service.Events);
        Assert.Empty(service.UserProperties);
    }

    [Fact]
    public void A_failing_service_does_not_affect_the_game()
    {
        game.Run(0.1f);
        service.Fault = new InvalidOperationException("full");
        WQAnalytic.g_startDay();
        WQAnalytic.Error("Test Failure");
        Assert.Equal(2, service.Errors.Count(text => text.Contains("full")));
    }

    [Fact]
    public void An_error_logged_by_a_report_triggers_no_further_report()
    {
        game.Run(0.1f);
        var noisy = new NoisyService();
        ExternalServices.Instance.Analytics = noisy;
        game.Runtime.Log.Error("first");
        game.Run(0.1f);
        Assert.Equal(4, noisy.Calls); // an event and a crash report, both twice
    }

    [Fact]
    public void The_first_twenty_early_errors_are_sent_later()
    {
        for (int i = 0; i <= 20; i++) WQAnalytic.Error($"Test {i}");
        game.Run(0.1f);
        Assert.Equal(Enumerable.Range(0, 20).Select(i => $"BeforeInitTest {i}"), service.Events.Select(sent => sent.Parameters[0].Value));

        WQAnalytic.Error("Test Failure");
        Assert.Equal("Error", service.Events[^1].Name);
        var details = Details(^1);
        Assert.Equal(["trace", "user_info_1", "deviceId", "abTestVersion", .. Enumerable.Range(0, 8).Select(key => $"prArray_{key}")],
            details.Select(each => each.Name));
        const string Caller = $"{nameof(AnalyticsTests)}.{nameof(The_first_twenty_early_errors_are_sent_later)}";
        Assert.StartsWith($"WQAnalytic.Error,{Caller}", $"{details[4].Value}");
    }

    [Fact]
    public void Which_events_are_sent_depends_on_the_player()
    {
        const long Block = 1 << (int)WQAnalytic.EventName.Error | 1 << (int)WQAnalytic.EventName.g_startDay;
        game.Run(0.1f);
        DataPersistent.ClearAll();
        string record = $$"""{"collectDataBlock":{{Block}}, "runningIds":[3, 14]}""";
        game.Runtime.Records.Write(nameof(PlayerStatus), Encoding.UTF8.GetBytes(record));
        WQAnalytic.g_startDay();
        Assert.Equal(("user_info_1", ""), Details(^1)[0]);
        Assert.True(WQAnalytic.isDisableCollectData(WQAnalytic.EventName.offerAds));

        Assert.Equal(Block, PlayerStatus.Instance.CollectDataBlock);
        WQAnalytic.g_startDay();
        WQAnalytic.Error("Test Failure");
        WQAnalytic.DataBucketLoadingStart("MenuScene");
        WQAnalytic.g_sceneLoaded(SceneName.MenuScene, 1);
        Assert.Equal(["g_startDay", "loading_start", "g_sceneLoadedMenuScene"], service.Events.Select(sent => sent.Name));
        Assert.Equal(("user_info_1", "3&14"), Details(^1)[1]);
    }

    [Fact]
    public void Logged_errors_are_reported_from_every_thread()
    {
        game.Run(0.1f);
        game.Runtime.Log.Warning("mild");
        game.Runtime.Log.Exception(new IOException("disk"));
        var other = new Thread(() => game.Runtime.Log.Error("network"));
        other.Start();
        other.Join();
        Assert.Equal(2, service.Events.Count);
        game.Step();
        string[] expected = ["Exception", "Exception", "Error"];
        Assert.Equal(expected.Select(kind => $"Tembrovan HandleLog {kind}"), service.Events.Select(sent => sent.Parameters[0].Value));
        Assert.Equal([true, true, false], service.Errors.Select(text => text.Contains("disk")));
        Assert.Single(game.Host.Lines, line => line.Error != null);
    }

    [Fact]
    public void Loading_a_scene_is_measured()
    {
        game.Run(0.1f);
        game.Runtime.Scenes.Register($"{SceneName.GameScene}", _ => { });
        SceneLoader.Instance!.LoadScene(SceneName.GameScene);
        SceneLoader.Instance.LoadScene(SceneName.GameScene);
        game.Run(2.5f);
        SceneLoader.Instance.OnSceneLoadReadyEvent();
        game.Step();
        Assert.Equal(["loading_start", "loading_start", "g_sceneLoadedGameScene", "loading_finish", "g_startDay"],
            service.Events.Select(sent => sent.Name));
        Assert.Equal(("elapsedTime", "2"), Details(2)[0]);
        Assert.Equal(20, Details(2).Length);
        Assert.InRange((long)Details(3)[2].Value!, 2500, 2550);
    }

    [Fact]
    public void Play_time_only_counts_while_the_player_is_looking()
    {
        game.Run(1);
        WQAnalytic.IsPlaying = true;
        game.Runtime.Clock.Scale = 0;
        game.Run(2);
        game.Host.Minimize();
        game.Run(1);
        game.Host.Restore();
        WQAnalytic.IsPlaying = false;
        game.Run(1);
        Assert.Equal(2, WQAnalytic.PlayedTime, 0.01f);
    }

    (string Name, object? Value)[] Details(Index index) => [.. service.Events[index].Parameters.Select(each => (each.Name, each.Value))];

    sealed class NoisyService : IAnalyticsSink
    {
        public int Calls { get; private set; }
        public string UserId { set { } }
        public string CrashUserId { set { } }
        public TimeSpan SessionTimeout { set { } }

        public void Start(Action<bool> done) => done(true);
        public void SetUserProperty(string name, string? value) { }
        public void Send(string name, IReadOnlyList<AnalyticsParameter> parameters) => RecordError(name);

        public void RecordError(string text)
        {
            if (++Calls < 100) Runtime.Current.Log.Error("The service is unwell");
        }
    }
}
