using System.Collections;

namespace Velkora.Engine.Tests.Motion;

public sealed class TweenTests : IDisposable
{
    readonly HeadlessHost host = new();
    readonly List<string> calls = [];
    readonly Actor actor;

    public TweenTests() => actor = host.Runtime.Scenes.Active.Add(new SceneObject("Actor")).Add(new Actor());

    public void Dispose() => host.Dispose();

    Tweens Tweens => host.Runtime.Tweens;
    Transform Place => actor.Transform;

    [Fact]
    public void A_move_starts_from_where_things_are_and_arrives_on_time()
    {
        Place.MoveTo(new(6, 0, 0), 0.1f).Ease(Ease.Linear).Then(() => calls.Add("there"));
        Place.Position = new(0, 3, 0);
        var xs = new List<float>();
        for (int i = 0; i < 6; i++)
        {
            host.Step();
            xs.Add(MathF.Round(Place.Position.X, 3));
        }
        Assert.Equal([1, 2, 3, 4, 5, 6], xs);
        Assert.Equal(new(6, 0, 0), Place.Position);
        Assert.Equal(["there"], calls);
        Assert.Equal(0, Tweens.Count);
    }

    [Fact]
    public void A_routine_continues_in_the_frame_in_which_its_tween_ends_and_the_next_one_follows_without_a_gap()
    {
        IEnumerator Steps()
        {
            yield return Place.MoveTo(new(1, 0, 0), 2 * HeadlessHost.Frame);
            calls.Add($"there in frame {host.Runtime.Clock.Frame}");
            Tweens.Value(0f, 1f, HeadlessHost.Frame, value => calls.Add($"{value} in frame {host.Runtime.Clock.Frame}"));
        }

        actor.OnUpdate = () => actor.StartRoutine(Steps());
        host.Run(0.1f);
        Assert.Equal(["there in frame 3", "1 in frame 4"], calls);
    }

    [Theory]
    [InlineData(false, 0f, 0f)]
    [InlineData(false, 2f, 1f)]
    [InlineData(true, 0f, 0.5f)]
    public void Game_time_can_stand_still_while_real_time_runs_on(bool inRealTime, float scale, float expected)
    {
        host.Runtime.Clock.Scale = scale;
        float now = 0;
        var tween = Tweens.Value(0f, 1f, 1, value => now = value).Ease(Ease.Linear);
        if (inRealTime) tween.InRealTime();
        host.Run(0.5f);
        Assert.Equal(expected, now, 0.001f);
    }

    [Fact]
    public void Loops_start_over_or_run_back()
    {
        Assert.Equal([0.5f, 1, 1], Seen(tween => tween));
        Assert.Equal([0.5f, 0.25f, 0.25f], Seen(tween => tween.Loop()));
        Assert.Equal([0.5f, 0.25f, 1], Seen(tween => tween.Loop(2)));
        Assert.Equal([0.5f, 0.75f, 0.75f], Seen(tween => tween.YoYo()));
        Assert.Equal([0.5f, 0.75f, 0], Seen(tween => tween.YoYo(2)));
        Assert.Equal([-1, 0.25f, 1], Seen(tween => tween.Delay(1)));

        float[] Seen(Func<Tween, Tween> set)
        {
            float now = -1;
            var tween = set(Tweens.Value(0f, 1f, 1, value => now = value).Ease(Ease.Linear));
            var seen = new float[3];
            foreach (var (i, seconds) in new[] { 0.5f, 0.75f, 2 }.Index())
            {
                host.Run(seconds);
                seen[i] = MathF.Round(now, 3);
            }
            tween.Kill();
            return seen;
        }
    }

    [Theory]
    [InlineData("let it run", 10f, true)]
    [InlineData("switch off", 10f, true)]
    [InlineData("destroy", 5f, false)]
    [InlineData("kill", 5f, false)]
    [InlineData("finish", 10f, true)]
    [InlineData("finish silently", 10f, false)]
    public void A_tween_can_be_ended_in_several_ways(string way, float x, bool isTold)
    {
        var other = Tweens.After(0.7f, () => calls.Add("other"));
        Place.MoveTo(new(10, 0, 0), 1).Ease(Ease.Linear).Then(() => calls.Add("end"));
        host.Run(0.5f);
        switch (way)
        {
            case "switch off": actor.Object.Active = false; break;
            case "destroy": actor.Object.DestroyNow(); break;
            case "kill": Tweens.Kill(actor.Object); break;
            case "finish" or "finish silently":
                Tweens.Finish(actor.Object, withCalls: way == "finish");
                Assert.Equal(x, Place.Position.X);
                break;
        }
        host.Run(0.6f);
        Assert.Equal(x, Place.Position.X, 0.001f);
        Assert.Equal(isTold, calls.Contains("end"));
        Assert.Contains("other", calls);
        Assert.True(other.IsDone);
        Assert.Empty(host.Lines);
    }

    [Fact]
    public void A_failing_callback_is_reported_once_and_the_others_continue()
    {
        Tweens.Value(0f, 1f, 0.1f, _ => throw new InvalidOperationException());
        Tweens.After(0, () => throw new InvalidOperationException());
        Tweens.After(0.1f, () => calls.Add("went on"));
        host.Run(0.2f);
        Assert.Equal(2, host.Lines.Count);
        Assert.Equal(["went on"], calls);
    }

    [Fact]
    public void A_sequence_plays_its_steps_in_time_and_can_start_over()
    {
        Tweens.Sequence(actor)
            .Call(() => calls.Add("go"))
            .Add(Place.MoveLocalTo(new(1, 0, 0), 0.2f))
            .With(Place.ScaleTo(3, 0.4f).Ease(Ease.Linear).Then(() => calls.Add($"scaled at {Place.LocalPosition.X}")))
            .Pause(0.1f)
            .Call(() => calls.Add("back"))
            .Add(Place.MoveLocalTo(Vector3.Zero, 0.1f))
            .Loop(2);

        host.Run(0.2f);
        Assert.Equal((1, 2), (Place.LocalPosition.X, MathF.Round(Place.LocalScale.X, 3)));
        host.Run(0.45f);
        Assert.Equal(["go", "scaled at 1", "back", "go"], calls);
        Assert.InRange(Place.LocalScale.X, 1.1f, 1.9f);
        host.Run(0.6f);
        Assert.Equal(["go", "scaled at 1", "back", "go", "scaled at 1", "back"], calls);
        Assert.Equal((0, 3), (Place.LocalPosition.X, Place.LocalScale.X));
        Assert.Equal(0, Tweens.Count);
    }

    [Fact]
    public void A_sequence_can_run_back_and_its_steps_return_to_where_they_began()
    {
        Place.LocalPosition = new(2, 0, 0);
        var pulse = Tweens.Sequence().Add(Place.MoveLocalTo(new(3, 0, 0), 0.2f)).Add(Place.MoveLocalTo(new(3, 5, 0), 0.2f)).YoYo();
        host.Run(0.4f);
        Assert.Equal(new(3, 5, 0), Place.LocalPosition);
        host.Run(0.2f);
        Assert.Equal(0, Place.LocalPosition.Y, 0.001f);
        host.Run(0.35f);
        pulse.Finish();
        Assert.Equal(new(2, 0, 0), Place.LocalPosition);
        Assert.True(pulse.IsDone);
    }

    [Fact]
    public void Turns_go_past_a_full_circle_and_jumps_fly_in_an_arc()
    {
        Place.TurnBy(Vector3.UnitY, 810, 1).Ease(Ease.Linear);
        Place.JumpTo(new(4, 2, 0), height: 3, 1).Ease(Ease.Linear);
        host.Run(0.5f);
        Assert.Equal(MathF.Cos(float.DegreesToRadians(405)), Place.Right.X, 0.001f);
        Assert.Equal(new(2, 4, 0), Round(Place.Position));
        host.Run(0.5f);
        Assert.Equal(new(0, 0, -1), Round(Place.Right));
        Assert.Equal(new(4, 2, 0), Place.Position);
    }

    [Fact]
    public void A_curve_is_travelled_at_an_even_speed_through_all_its_points()
    {
        var stops = new Vector3[] { new(0, 0, 0), new(1, 0, 0), new(1, 9, 0), new(5, 9, 4) };
        var curve = Curve.Through(stops);
        Assert.Equal((stops[0], stops[3]), (Round(curve.At(0)), Round(curve.At(1))));
        var way = Enumerable.Range(0, 1001).Select(i => curve.At(i / 1000f)).ToList();
        foreach (var stop in stops) Assert.True(way.Min(point => Vector3.Distance(point, stop)) < 0.02f);
        foreach (var (before, after) in way.Zip(way.Skip(1)))
            Assert.InRange(Vector3.Distance(before, after), curve.Length / 1000 * 0.85f, curve.Length / 1000 * 1.15f);

        Assert.Equal(new(3, 3, 3), Curve.Bezier(new(3), new(3), new(3), new(3)).At(0.5f));
    }

    [Fact]
    public void Shakes_reach_their_strength_and_come_to_rest_where_they_began()
    {
        Place.LocalPosition = new(1, 1, 1);
        float widest = 0;
        Place.PunchScale(new(0.5f), 0.5f);
        Place.ShakePosition(new(0.2f), 0.5f);
        for (int i = 0; i < 29; i++)
        {
            host.Step();
            widest = MathF.Max(widest, Place.LocalScale.X);
            Assert.NotEqual(new(1, 1, 1), Place.LocalPosition);
            Assert.True(Vector3.Distance(new(1, 1, 1), Place.LocalPosition) < 0.35f);
        }
        host.Step();
        Assert.InRange(widest, 1.4f, 1.5f);
        Assert.Equal((Vector3.One, new(1, 1, 1)), (Place.LocalScale, Place.LocalPosition));
    }

    [Fact]
    public void A_counter_reports_only_a_few_numbers_and_ends_on_the_last()
    {
        var shown = new List<int>();
        Tweens.Counter(0, 1000, 1, shown.Add);
        Tweens.Counter(5, 3, 1, number => calls.Add($"{number}"));
        host.Run(1);
        Assert.InRange(shown.Count, 10, 24);
        Assert.Equal(1000, shown[^1]);
        Assert.Equal(["5", "4", "3"], calls);
    }

    [Fact]
    public void Every_ease_leads_from_0_to_1()
    {
        var eases = typeof(Ease).GetFields().Select(field => (field.Name, Ease: (Ease)field.GetValue(null)!)).ToList();
        Assert.Equal(31, eases.Count);
        foreach (var (name, ease) in eases)
        {
            Assert.True(MathF.Abs(ease.At(0)) < 1e-3f && MathF.Abs(ease.At(1) - 1) < 1e-6f, name);
            if (name.StartsWith("InOut", StringComparison.Ordinal)) Assert.Equal(0.5f, ease.At(0.5f), 0.001f);
        }
        Assert.Equal(0.75f, Ease.OutQuad.At(0.5f));
        Assert.Equal(1.0877f, Ease.OutBack.At(0.5f), 0.0001f);
        Assert.Equal(0.8024f, Ease.Bezier(0.25f, 0.1f, 0.25f, 1).At(0.5f), 0.0001f);
        Assert.InRange(Ease.Bezier(0.34f, 1.56f, 0.64f, 1).At(0.7f), 1.05f, 1.2f);
    }

    [Fact]
    public void A_frame_without_motion_allocates_nothing()
    {
        host.Run(0.1f);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++) host.Runtime.RunFrame(HeadlessHost.Frame);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    static Vector3 Round(Vector3 point) => new(MathF.Round(point.X, 3), MathF.Round(point.Y, 3), MathF.Round(point.Z, 3));

    sealed class Actor : Component, IUpdate
    {
        public Action? OnUpdate { get; set; }

        public void Update()
        {
            OnUpdate?.Invoke();
            OnUpdate = null;
        }
    }
}
