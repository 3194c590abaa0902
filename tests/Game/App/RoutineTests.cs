namespace Velkora.Game.Tests.App;

public sealed class RoutineTests : IDisposable
{
    readonly RunningGame game = RunningGame.Launch();
    readonly List<string> calls = [];

    static CoroutineHandler Handler => CoroutineHandler.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Each_function_runs_at_most_once_per_scene_and_once_across_scenes()
    {
        Assert.NotNull(Handler.RunCoroutine(Count("scene"), isSceneCoroutine: true));
        Assert.Null(Handler.RunCoroutine(Count("again"), isSceneCoroutine: true));
        Assert.NotNull(Handler.RunCoroutine(Count("for good"), isSceneCoroutine: false));
        Assert.NotNull(Handler.RunCoroutine(End(), isSceneCoroutine: true));
        Assert.NotNull(Handler.RunCoroutine(End(), isSceneCoroutine: true));

        game.Runtime.Scenes.Register("MenuScene", _ => { });
        SceneLoader.Instance!.LoadScene(SceneName.MenuScene);
        calls.Clear();
        game.Step();
        Assert.Equal(["for good"], calls);
        Assert.NotNull(Handler.RunCoroutine(Count("next scene"), isSceneCoroutine: true));

        Handler.Stop(Count("any"));
        calls.Clear();
        game.Step();
        Assert.Empty(calls);
    }

    [Fact]
    public void A_routine_that_fails_is_reported_and_can_be_started_again()
    {
        Handler.RunCoroutine(Fail(), isSceneCoroutine: false);
        CoroutineUtils.StartThrowingCoroutine(Handler, Fail(), () => calls.Add("told"));
        game.Step();
        Assert.Equal(["told"], calls);
        Assert.Equal(2, game.Host.Lines.Count(line => line.Error?.Message == "broken"));
        Assert.NotNull(Handler.RunCoroutine(Fail(), isSceneCoroutine: false));
    }

    [Theory]
    [InlineData(0.2f, 0.5f, 12)]
    [InlineData(2f, 0.5f, 30)]
    public void A_wait_with_a_condition_ends_with_it_or_after_its_time(float condition, float delay, int frames)
    {
        var clock = game.Runtime.Clock;
        var routine = Handler.StartRoutine(Steps())!;
        for (int i = 0; i < frames - 2; i++) game.Step();
        Assert.False(routine.IsDone);
        for (int i = 0; i < 4; i++) game.Step();
        Assert.True(routine.IsDone);

        IEnumerator Steps() { yield return new WaitForSecondsWhile(() => clock.Time < condition, delay); }
    }

    IEnumerator Count(string name)
    {
        while (true)
        {
            calls.Add(name);
            yield return null;
        }
    }

    static IEnumerator End() { yield break; }

    static IEnumerator Fail()
    {
        yield return WaitForSecondsCache.Get(0);
        throw new InvalidOperationException("broken");
    }
}
