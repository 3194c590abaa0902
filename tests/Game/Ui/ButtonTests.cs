using Velkora.Services.Analytics;
using Velkora.Services.Haptics;

namespace Velkora.Game.Tests.Ui;

public sealed class ButtonTests : IDisposable
{
    readonly RunningGame game = RunningGame.Launch(_ => ExternalServices.Instance.Haptics = new RecordingHaptics());
    readonly List<string> calls = [];
    readonly RectTransform screen;

    public ButtonTests() => screen = game.Host.AddScreen();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Only_the_button_that_was_pressed_first_can_be_clicked()
    {
        var (a, b) = (Add("a", 200), Add("b", 800));
        Point(PointerPhase.Down, a, 0);
        Point(PointerPhase.Down, b, 1);
        Point(PointerPhase.Up, b, 1);
        Assert.Empty(calls);
        Point(PointerPhase.Up, a, 0);
        game.Tap(b);
        Assert.Equal(["a", "b"], calls);
    }

    [Fact]
    public void Escape_presses_its_button_while_the_mouse_still_rests_on_another()
    {
        var (a, close) = (Add("a", 200), Add("close", 800));
        close.Shortcut = Key.Escape;
        game.Tap(a);
        game.Press(Key.Escape);
        Assert.Equal(["a", "close"], calls);
    }

    [Fact]
    public void A_button_sinks_under_the_finger_and_then_springs_back()
    {
        var button = Add("a", 200);
        var scaler = button.Get<ButtonScaler>()!;
        (button.TouchMargin, scaler.canBeDisable) = (new(5), true);
        for (int i = 0; i < 2; i++)
        {
            Point(PointerPhase.Down, button);
            game.Run(0.3f);
            Assert.Equal((scaler.scaleFactor, new Edges(100)), (MathF.Round(button.Transform.LocalScale.X, 3), button.TouchMargin));
            if (i == 0) Point(PointerPhase.Up, button);
            else scaler.Enabled = false;
            game.Run(0.4f);
            Assert.Equal((Vector3.One, new Edges(5), true), (button.Transform.LocalScale, button.TouchMargin, scaler.Enabled));
        }
    }

    [Fact]
    public void A_button_whose_click_refills_its_list_looks_as_before()
    {
        var pool = new ObjectPool(() => ((RectTransform)new SceneObject("Row", transform: new RectTransform()).Transform)
            .AddButton(ButtonLook.Green, place: Place.Middle(300, 140)).Transform.Parent!.Object);
        var row = pool.Spawn(screen);
        var button = row.GetBelow<SingleTouchButton>()!;
        game.Step();
        button.Clicked.Add(() =>
        {
            row.Despawn();
            pool.Spawn(screen);
        });
        Point(PointerPhase.Down, button);
        game.Run(0.3f);
        Point(PointerPhase.Up, button);
        game.Run(0.5f);
        Assert.Equal((Vector2.Zero, Vector3.One), (((RectTransform)button.Face().Transform).Shift, button.Transform.LocalScale));
    }

    [Fact]
    public void Each_blocker_of_the_screen_can_only_end_its_own_blocking()
    {
        var button = Add("a", 200);
        var blocker = ClickPreventer.Instance!;
        blocker.Show("ChestShow");
        blocker.Show("ChestShow");
        blocker.ShowInDuration("TutDelay", 1);
        Tap();
        blocker.Hide("ChestShow");
        Tap();
        game.Run(1.1f);
        Tap();
        Assert.Equal(["a"], calls);

        blocker.Show();
        blocker.Show("SpawnPrizes");
        blocker.HideAll();
        game.Step();
        Tap();
        Assert.Equal(["a", "a"], calls);

        void Tap()
        {
            game.Step();
            game.Tap(button);
        }
    }

    [Fact]
    public void A_tap_beside_a_panel_is_reported_and_one_on_it_is_not()
    {
        var (inside, outside) = (Add("inside", 200), Add("outside", 800));
        var detector = screen.Add(Place.Fill()).Object.Add<ClickOutsideDetector>();
        inside.Transform.SetParent(detector.Transform);
        detector.OnClickOutside.Add(() => calls.Add("left"));
        game.Run(0.1f);
        game.Tap(inside);
        game.Run(0.1f);
        game.Tap(outside);
        Assert.Equal(["inside", "left", "outside"], calls);
    }

    [Fact]
    public void A_click_vibrates_and_is_counted_before_anybody_acts_on_it()
    {
        var (play, other) = (Add("play", 200), Add("other", 800));
        (play.popupID, play.btnID) = (PopupID.StartLevelPopup, ButtonID.Play);
        var haptics = (RecordingHaptics)ExternalServices.Instance.Haptics;
        var analytics = (RecordingAnalytics)ExternalServices.Instance.Analytics;
        play.Clicked.Add(() => calls.Add($"{haptics.Vibrations.Count} {analytics.Events.Count(sent => sent.Name == "i_button")}"));
        game.Tap(play);
        game.Run(0.1f);
        game.Tap(other);
        Assert.Equal(["play", "1 1", "other"], calls);
        Assert.Equal((2, 1), (haptics.Vibrations.Count, analytics.Events.Count(sent => sent.Name == "i_button")));
    }

    SingleTouchButton Add(string name, float top)
    {
        var button = screen.AddButton(ButtonLook.Green, place: Place.At(100, top, 300, 140));
        button.Clicked.Add(() => calls.Add(name));
        game.Step();
        return button;
    }

    void Point(PointerPhase phase, Element at, int pointer = InputState.Mouse)
    {
        game.Runtime.Input.Feed(new PointerEvent(pointer, phase, at.WindowCenter));
        game.Step();
    }
}
