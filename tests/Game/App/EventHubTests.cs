namespace Velkora.Game.Tests.App;

public sealed class EventHubTests : IDisposable
{
    readonly HeadlessHost host = new();
    readonly List<string> calls = [];

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_failing_listener_stops_the_event_but_not_the_code_that_raised_it()
    {
        Project.OnSpendCoin.Add(coins => calls.Add($"first {coins}"));
        Project.OnSpendCoin.Add(_ => throw new InvalidOperationException("broken"));
        Project.OnSpendCoin.Add(_ => calls.Add("third"));
        Project.OnSpendCoin.SafeInvoke(5);

        Action<int> callback = _ => throw new InvalidOperationException("broken too");
        callback.SafeInvoke([5]);
        ((Event?)null).SafeInvoke();
        ((Delegate?)null).SafeInvoke([]);
        Assert.Equal(["first 5"], calls);
        Assert.Equal(["broken", "broken too"], host.Lines.Select(line => line.Error?.Message));
    }

    [Fact]
    public void Disabling_the_hub_removes_all_listeners_but_adding_a_second_one_does_not()
    {
        var hub = host.Runtime.Scenes.Active.Add(new SceneObject("Project")).Add<Project>();
        Project.OnLevelLoaded.Add(() => calls.Add("loaded"));
        Project.OnSpendCoin.Add(_ => calls.Add("spent"));

        host.Runtime.Scenes.Active.Add(new SceneObject("Second")).Add<Project>();
        host.Step();
        Project.OnLevelLoaded.SafeInvoke();
        Assert.Equal(["loaded"], calls);

        hub.Enabled = false;
        Project.OnLevelLoaded.SafeInvoke();
        Project.OnSpendCoin.SafeInvoke(5);
        Assert.Equal(["loaded"], calls);
    }
}
