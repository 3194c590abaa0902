namespace Velkora.Engine.Tests.Objects;

public sealed class LifeCycleTests : IDisposable
{
    readonly HeadlessHost host = new();
    readonly List<string> calls = [];

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_scene_is_complete_before_its_first_callback_and_ends_when_the_next_one_loads()
    {
        host.Runtime.Scenes.Register("First", scene =>
        {
            var root = scene.Add(new SceneObject("Root"));
            var friend = new Noisy(calls, "b");
            root.Add(new Noisy(calls, "a") { Friend = friend });
            new SceneObject("Child", root.Transform).Add(friend);
        });
        host.Runtime.Scenes.Register("Second", scene => scene.Add(new SceneObject("Root")).Add(new Noisy(calls, "c")));

        host.Runtime.Scenes.Load("First");
        host.Step();
        Assert.Equal(["a create, knows b", "a enable", "b create", "b enable"], calls);

        calls.Clear();
        host.Step();
        Assert.Equal(["a start", "b start", "a update", "b update"], calls);

        calls.Clear();
        host.Runtime.Scenes.Load("Second");
        host.Step();
        Assert.Equal(["a update", "b update", "b disable", "b destroy", "a disable", "a destroy", "c create", "c enable"], calls);
    }

    [Fact]
    public void An_inactive_object_isn_t_created_until_it_is_switched_on_and_stops_when_it_is_switched_off()
    {
        var parent = host.Runtime.Scenes.Active.Add(new SceneObject("Parent"));
        var child = new SceneObject("Child", parent.Transform) { Active = false };
        child.Add(new Noisy(calls, "a"));
        host.Step();
        Assert.Empty(calls);

        child.Active = true;
        host.Step();
        parent.Active = false;
        host.Step();
        parent.Active = true;
        host.Step();
        Assert.Equal(["a create", "a enable", "a start", "a update", "a disable", "a enable", "a update"], calls);
    }

    [Fact]
    public void A_destroyed_object_lives_until_the_end_of_the_frame_and_takes_its_subscriptions_with_it()
    {
        var tick = new Event();
        var target = host.Runtime.Scenes.Active.Add(new SceneObject("Target"));
        var noisy = target.Add(new Noisy(calls, "a"));
        noisy.Listen(tick, () => calls.Add("tick"));
        target.Destroy();
        Assert.Same(noisy, host.Runtime.Scenes.Find<Noisy>());
        tick.Invoke();
        host.Step();
        tick.Invoke();

        Assert.Null(host.Runtime.Scenes.Find<Noisy>());
        Assert.True(noisy.IsDestroyed);
        Assert.Single(calls, "tick");
    }

    [Fact]
    public void A_component_that_is_added_while_others_start_or_update_starts_before_it_updates()
    {
        var target = host.Runtime.Scenes.Active.Add(new SceneObject("Target"));
        target.Add(new Noisy(calls, "a")
        {
            Starts = () => target.Add(new Noisy(calls, "b") { Updates = () => target.Add(new Late(calls)) }),
        });
        host.Step();
        Assert.Equal(
            ["a create", "a enable", "a start", "b create", "b enable", "b start", "a update", "b update", "late start", "late update"],
            calls);
    }

    [Fact]
    public void A_component_can_destroy_others_while_it_is_destroyed_and_ends_only_once()
    {
        var other = host.Runtime.Scenes.Active.Add(new SceneObject("Other")).Add(new Noisy(calls, "b"));
        var target = host.Runtime.Scenes.Active.Add(new SceneObject("Target"));
        target.Add(new Noisy(calls, "a") { Ends = () => { other.Destroy(); target.DestroyNow(); } });
        calls.Clear();
        target.DestroyNow();
        host.Step();
        Assert.Equal(["a disable", "a destroy", "b start", "b update", "b disable", "b destroy"], calls);
    }

    [Fact]
    public void An_object_may_leave_its_scene_while_that_opens()
    {
        host.Runtime.Scenes.Register("First", scene =>
        {
            scene.Add(new SceneObject("Leaves")).Add(new Settler());
            scene.Add(new SceneObject("Stays")).Add(new Noisy(calls, "a"));
        });
        host.Runtime.Scenes.Load("First");
        host.Step();
        Assert.Equal(["a create", "a enable"], calls);
        Assert.Single(host.Runtime.Scenes.Persistent.Roots);
    }

    [Fact]
    public void The_game_quits_in_order_and_a_failing_listener_keeps_nobody_from_saving()
    {
        var application = host.Runtime.Application;
        application.FocusChanged.Add(focus => calls.Add($"focus {focus}"));
        application.PauseChanged.Add(paused => calls.Add($"paused {paused}"));
        application.Quitting.Add(() => calls.Add("quit"));
        application.Quitting.Add(() => throw new InvalidOperationException("broken"));
        application.Closing.Add(() => calls.Add("saved"));
        Assert.Throws<InvalidOperationException>(host.Dispose);
        Assert.Equal(["focus False", "paused True", "quit", "saved"], calls);
        Assert.Contains(host.Lines, line => line.Error is InvalidOperationException);
    }

    [Fact]
    public void A_close_handler_that_fails_keeps_nobody_from_closing_the_window()
    {
        var application = host.Runtime.Application;
        application.AsksBeforeClosing = () => true;
        host.CloseWindow();
        Assert.False(application.WantsToQuit);
        application.AsksBeforeClosing = () => throw new InvalidOperationException("broken");
        host.CloseWindow();
        Assert.True(application.WantsToQuit);
        Assert.Contains(host.Lines, line => line.Error is InvalidOperationException);
    }

    [Fact]
    public void A_failing_component_is_reported_and_the_others_continue()
    {
        var root = host.Runtime.Scenes.Active.Add(new SceneObject("Root"));
        root.Add(new Faulty());
        root.Add(new Noisy(calls, "a"));
        host.Step();
        Assert.Contains("a update", calls);
        Assert.Contains(host.Lines, line => line.Error is InvalidOperationException);
    }

    [Fact]
    public void A_moved_object_keeps_its_place_in_the_world()
    {
        var box = new SceneObject("Box");
        box.Transform.LocalPosition = new(3, 2, 1);
        box.Transform.LocalRotation = Quaternion.CreateFromYawPitchRoll(1, 0.5f, 0);
        box.Transform.LocalScale = new(2);
        var screw = new SceneObject("Screw");
        screw.Transform.LocalPosition = new(-1, 5, 2);

        screw.Transform.SetParent(box.Transform);
        AssertNear(new(-1, 5, 2), screw.Transform.Position);
        AssertNear(Vector3.One, screw.Transform.Scale);
        AssertNear(Vector3.UnitY, screw.Transform.Up);

        box.Transform.Position += Vector3.UnitX;
        AssertNear(new(0, 5, 2), screw.Transform.Position);
    }

    static void AssertNear(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 1e-4f, $"{actual} is not near {expected}");

    sealed class Noisy(List<string> calls, string name) : Component, IUpdate
    {
        public Noisy? Friend { get; init; }
        public Action? Starts { get; init; }
        public Action? Updates { get; init; }
        public Action? Ends { get; init; }
        string Label => name;

        protected override void OnCreate() => calls.Add(Friend == null ? $"{name} create" : $"{name} create, knows {Friend.Label}");
        protected override void OnEnable() => calls.Add($"{name} enable");
        protected override void OnStart() => Say("start", Starts);
        protected override void OnDisable() => calls.Add($"{name} disable");
        protected override void OnDestroy() => Say("destroy", Ends);
        public void Update() => Say("update", Updates);

        void Say(string what, Action? then)
        {
            calls.Add($"{name} {what}");
            then?.Invoke();
        }
    }

    sealed class Settler : Component
    {
        protected override void OnCreate() => Runtime.Scenes.Persistent.Add(Object);
    }

    sealed class Late(List<string> calls) : Component, ILateUpdate
    {
        protected override void OnStart() => calls.Add("late start");
        public void LateUpdate() => calls.Add("late update");
    }

    sealed class Faulty : Component, IUpdate
    {
        public void Update() => throw new InvalidOperationException("broken");
    }
}
