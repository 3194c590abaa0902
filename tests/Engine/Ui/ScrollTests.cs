namespace Velkora.Engine.Tests.Ui;

public sealed class ScrollTests : UiTestBase
{
    readonly List<int> clicked = [];

    /// <summary>Creates ten buttons, each 200 high, in a window that is 500 high.</summary>
    ScrollView MakeView()
    {
        var view = Root.Add(Place.At(0, 0, 400, 500), new ScrollView());
        view.Content.Object.Add(new Column { Stretches = true });
        for (int i = 0; i < 10; i++)
        {
            int number = i;
            view.Content.Add(Place.Middle(100, 200), new Button()).Clicked.Add(() => clicked.Add(number));
        }
        Host.Step();
        return view;
    }

    [Fact]
    public void A_dragged_list_follows_the_finger_and_clicks_nothing()
    {
        var view = MakeView();
        Assert.Equal(new(0, 1500), view.Range);
        Down(100, 400, pointer: 0);
        Move(100, 350, pointer: 0);
        Move(100, 250, pointer: 0);
        Assert.Equal(130, view.Offset.Y, 0.01f);
        Host.Run(0.5f);
        Up(100, 250, pointer: 0);
        Host.Run(0.5f);
        Assert.Equal(130, view.Offset.Y, 1f);
        Assert.Empty(clicked);

        Tap(100, 150, pointer: 0);
        Assert.Equal([1], clicked);
    }

    [Theory]
    [InlineData(1 / 60f)]
    [InlineData(1 / 30f)]
    public void A_flung_list_glides_equally_far_at_any_frame_rate_and_stops_at_a_touch(float frame)
    {
        var view = MakeView();
        Fling(frame, from: 400, by: -1500 * frame);
        float let = view.Offset.Y;
        for (float time = 0; time < 0.399f; time += frame) Host.Step(frame);
        Assert.InRange(view.Offset.Y - let, 330, 480);

        Tap(100, 100, pointer: 0);
        float at = view.Offset.Y;
        Host.Run(0.5f);
        Assert.Equal(at, view.Offset.Y);
        Assert.Empty(clicked);
    }

    [Fact]
    public void A_list_that_only_creeps_takes_a_click()
    {
        MakeView();
        Fling(HeadlessHost.Frame, from: 400, by: -25);
        Host.Run(1.5f);
        Tap(50, 100, pointer: 0);
        Assert.Single(clicked);
    }

    [Fact]
    public void Past_its_end_a_list_resists_and_springs_back_even_while_the_game_is_paused()
    {
        var view = MakeView();
        Host.Runtime.Clock.Scale = 0;
        Down(100, 100, pointer: 0);
        for (int y = 130; y <= 430; y += 10) Move(100, y, pointer: 0);
        Assert.InRange(view.Offset.Y, -220, -80);
        Up(100, 430, pointer: 0);
        Host.Run(1);
        Assert.Equal(0, view.Offset.Y);
    }

    [Fact]
    public void The_wheel_scrolls_what_is_under_the_mouse_and_stops_at_both_ends()
    {
        var view = MakeView();
        Move(100, 100);
        Wheel(-1);
        Assert.InRange(view.Offset.Y, 150, 300);
        Wheel(3);
        Assert.Equal(0, view.Offset.Y);
        Move(900, 100);
        Wheel(-1);
        Assert.Equal(0, view.Offset.Y);
    }

    [Fact]
    public void Positions_run_from_the_lower_end_to_the_upper_one()
    {
        var view = MakeView();
        Assert.Equal(1, view.Position.Y);
        view.Position = new(0, 0.25f);
        Assert.Equal(1125, view.Offset.Y, 0.01f);
        view.ScrollTo(new(0, 9999), 0.3f);
        Host.Run(0.4f);
        Assert.Equal(0, view.Position.Y, 0.001f);
    }

    void Fling(float frame, float from, float by)
    {
        var input = Host.Runtime.Input;
        input.Feed(new PointerEvent(0, PointerPhase.Down, new(50, from / 2)));
        float y = from;
        for (float time = 0; time < 0.2f; time += frame)
        {
            y += by;
            input.Feed(new PointerEvent(0, PointerPhase.Move, new(50, y / 2)));
            Host.Step(frame);
        }
        input.Feed(new PointerEvent(0, PointerPhase.Up, new(50, y / 2)));
        Host.Step(frame);
    }

    void Wheel(float notches)
    {
        Host.Runtime.Input.FeedWheel(notches);
        Host.Run(1);
    }
}
