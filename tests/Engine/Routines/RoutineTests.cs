using System.Collections;

namespace Velkora.Engine.Tests.Routines;

public sealed class RoutineTests : IDisposable
{
    readonly HeadlessHost host = new();
    readonly List<string> calls = [];
    readonly Actor actor;

    public RoutineTests() => actor = host.Runtime.Scenes.Active.Add(new SceneObject("Actor")).Add(new Actor());

    public void Dispose() => host.Dispose();

    [Fact]
    public void Steps_run_at_once_up_to_the_first_wait_and_then_frame_by_frame()
    {
        IEnumerator Steps()
        {
            calls.Add("first");
            yield return null;
            calls.Add("second");
            yield return Inner();
            calls.Add("last");
        }
        IEnumerator Inner()
        {
            calls.Add("inner");
            yield return null;
        }

        var routine = actor.StartRoutine(Steps())!;
        Assert.Equal(["first"], calls);
        host.Step();
        Assert.Equal(["first", "second", "inner"], calls);
        host.Step();
        Assert.Equal("last", calls[^1]);
        Assert.True(routine.IsDone);
    }

    [Theory]
    [InlineData("game", 0f, 120)]      // game time stands still
    [InlineData("game", 1f, 60)]
    [InlineData("game", 2f, 30)]
    [InlineData("wall", 0f, 60)]
    public void A_shared_wait_counts_for_each_routine_by_itself(string kind, float scale, int frames)
    {
        var wait = kind == "game" ? Wait.Seconds(0.999f) : Wait.RealSeconds(0.999f);
        IEnumerator Steps(string name)
        {
            yield return wait;
            calls.Add(name);
        }

        host.Runtime.Clock.Scale = scale;
        actor.StartRoutine(Steps("early"));
        for (int i = 0; i < 10; i++) host.Step();
        actor.StartRoutine(Steps("late"));
        for (int i = 10; i < frames; i++) host.Step();
        Assert.Equal(scale == 0 && kind == "game" ? [] : ["early"], calls);
        if (calls.Count == 0) return;
        for (int i = 0; i < 10; i++) host.Step();
        Assert.Equal(["early", "late"], calls);
    }

    [Fact]
    public void Routines_end_with_their_owner_and_never_start_on_one_that_is_off()
    {
        IEnumerator Steps()
        {
            try { while (true) yield return null; }
            finally { calls.Add("left"); }
        }

        actor.StartRoutine(Steps());
        actor.Object.Active = false;
        Assert.Equal(["left"], calls);
        Assert.Null(actor.StartRoutine(Steps()));
        Assert.Equal(0, Count());

        int Count()
        {
            host.Step();
            return host.Runtime.Routines.Count;
        }
    }

    [Fact]
    public void A_failing_routine_is_reported_and_releases_those_that_wait_for_it()
    {
        IEnumerator Failing()
        {
            yield return null;
            throw new InvalidOperationException("broken");
        }
        IEnumerator Waiting(Routine other)
        {
            yield return other;
            calls.Add("went on");
        }

        actor.StartRoutine(Waiting(actor.StartRoutine(Failing(), () => calls.Add("failed"))!));
        host.Step();
        host.Step();
        Assert.Equal(["failed", "went on"], calls);
        Assert.Single(host.Lines, line => line.Error is InvalidOperationException);
    }

    sealed class Actor : Component;
}
