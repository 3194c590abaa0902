using System.Collections;

namespace Velkora.Engine.Tests.Hosting;

public sealed class FrameTests : IDisposable
{
    readonly HeadlessHost host = new();
    readonly List<string> calls = [];

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_frame_runs_its_steps_in_order()
    {
        var worker = host.Runtime.Scenes.Active.Add(new SceneObject("Worker")).Add(new Worker(calls));
        host.Runtime.Tweens.Value(0, 1, 1, _ => calls.Add("tween"));
        worker.StartRoutine(Physics());
        worker.StartRoutine(Steps());
        host.Step(Clock.Step);
        calls.Clear();
        host.Runtime.MainThread.Post(() => calls.Add("posted"));
        host.Step(Clock.Step);
        Assert.Equal(["posted", "physics update", "physics step", "update", "tween", "routine", "late update", "end of frame"], calls);

        IEnumerator Physics()
        {
            yield return null;
            yield return Wait.PhysicsStep;
            calls.Add("physics step");
        }

        IEnumerator Steps()
        {
            yield return Wait.Until(() => calls.Contains("posted"));
            calls.Add("routine");
            yield return Wait.EndOfFrame;
            calls.Add("end of frame");
        }
    }

    [Fact]
    public void After_a_hitch_the_world_continues_where_it_was()
    {
        host.Runtime.Scenes.Active.Add(new SceneObject("Worker")).Add(new Worker(calls));
        host.Step(3);
        Assert.Equal((0.1, 3), (Math.Round(host.Runtime.Clock.Time, 3), host.Runtime.Clock.RealTime));
        Assert.InRange(calls.Count(call => call == "physics update"), 4, 5);
    }

    [Fact]
    public void The_first_exception_that_nobody_has_read_in_the_log_is_thrown_at_the_end()
    {
        var failing = new HeadlessHost();
        Fail("read");
        Assert.Single(failing.Lines);
        Fail("missed");
        Fail("later");
        Assert.Equal("missed", Assert.Throws<InvalidOperationException>(failing.Dispose).Message);

        void Fail(string message) => failing.Runtime.Log.Guard(() => throw new InvalidOperationException(message));
    }

    [Fact]
    public void A_log_line_that_a_closed_terminal_rejects_still_reaches_all_other_listeners()
    {
        List<string> heard = [];
        host.Runtime.Log.Written += _ => throw new IOException("Input/output error");
        host.Runtime.Log.Written += line => heard.Add(line.Text);
        host.Runtime.Log.Info("Lose");
        Assert.Equal(["Lose"], heard);
    }

    sealed class Worker(List<string> calls) : Component, IPhysicsUpdate, IUpdate, ILateUpdate
    {
        public void PhysicsUpdate() => calls.Add("physics update");
        public void Update() => calls.Add("update");
        public void LateUpdate() => calls.Add("late update");
    }
}
