namespace Velkora.Engine.Tests.Ui;

public sealed class PointerTests : UiTestBase
{
    readonly List<string> calls = [];

    Recorder Add(RectTransform parent, Place place, string name)
    {
        var recorder = parent.Add(place, new TouchArea()).Object.Add(new Recorder(calls, name));
        Host.Step();
        return recorder;
    }

    [Fact]
    public void Release_comes_before_click_and_unhandled_events_bubble_up()
    {
        var button = Add(Root, Place.At(100, 100, 300, 100), "button");
        ((RectTransform)button.Transform).Add(Place.Fill(20), new TouchArea());
        button.Object.Add(new Recorder(calls, "scaler"));

        Tap(150, 150);
        Assert.Equal("button enter, scaler enter, button down, scaler down, button up, scaler up, button click, scaler click", Calls());

        Down(150, 150);
        Move(800, 800);
        Up(800, 800);
        Assert.Equal("button down, scaler down, button exit, scaler exit, button up, scaler up", Calls());
    }

    [Fact]
    public void Two_fingers_press_two_buttons()
    {
        Add(Root, Place.At(0, 0, 200, 200), "a");
        Add(Root, Place.At(300, 0, 200, 200), "b");
        Down(100, 100, pointer: 0);
        Down(400, 100, pointer: 1);
        Up(100, 100, pointer: 0);
        Up(100, 100, pointer: 1);
        Assert.Equal("a enter, a down, b enter, b down, a up, a click, a exit, b exit, a enter, b up, a exit", Calls());
    }

    [Fact]
    public void A_drag_takes_the_press_from_the_button_below_it_but_a_trembling_hand_still_clicks()
    {
        var list = Root.Add(Place.At(0, 0, 1000, 1000), new TouchArea());
        list.Object.Add(new Dragged(calls));
        Add(list.Rect, Place.At(0, 0, 300, 300), "row");

        Down(100, 100);
        Move(110, 110);
        Up(110, 110);
        Assert.Equal("row enter, row down, row up, row click, let go", Calls());

        Down(100, 100);
        Move(100, 130);
        Move(100, 180);
        Up(100, 180);
        Assert.Equal("row down, row up, start, drag 30, drag 50, drop", Calls());
    }

    [Fact]
    public void Elements_that_move_under_a_still_mouse_are_entered_and_left()
    {
        var cloud = Add(Root, Place.At(0, 0, 200, 200), "cloud");
        Move(300, 100);
        cloud.Transform.LocalPosition += new Vector3(200, 0, 0);
        Host.Run(0.1f);
        Assert.Equal("cloud enter", Calls());
        cloud.Object.Active = false;
        Host.Run(0.1f);
        Assert.False(Host.Runtime.Pointers.IsOverUi);
    }

    [Fact]
    public void Only_what_can_be_seen_and_reached_is_hit()
    {
        var window = Root.Add(Place.At(100, 100, 400, 400), "Window");
        window.Object.Add(new ClipArea());
        var group = window.Object.Add(new CanvasGroup());
        Add(window, Place.At(-50, 0, 200, 200), "inside");
        var cover = Host.Runtime.Scenes.Active.Add(new SceneObject("Cover", transform: new RectTransform())).Add(new Canvas { Order = 10 });
        Add(cover.Rect, Place.At(0, 150, 1080, 100), "cover");
        Host.Step();

        Assert.Equal("", Hits(75, 125));
        Assert.Equal("inside", Hits(125, 125));
        Assert.Equal("cover inside", Hits(125, 175));
        cover.TakesTouches = false;
        Host.Step();
        Assert.Equal("inside", Hits(125, 175));
        group.TakesTouches = false;
        Host.Step();
        Assert.Equal("", Hits(125, 175));
    }

    [Fact]
    public void A_press_elsewhere_clears_the_selection()
    {
        var field = Root.Add(Place.At(0, 0, 200, 200), new TouchArea());
        field.Object.Add(new Chosen(calls));
        Tap(100, 100);
        Tap(100, 100);
        Assert.Same(field.Object, Host.Runtime.Pointers.Selected);
        Tap(500, 500);
        Assert.Equal("select, deselect", Calls());
    }

    [Fact]
    public void A_key_presses_the_uppermost_button_that_nothing_covers()
    {
        var lower = Add(Root, Place.At(0, 0, 200, 200), "lower");
        lower.Get<TouchArea>()!.Shortcut = Key.Escape;
        var dim = Root.Add(Place.Fill(), new TouchArea());
        var upper = Add(Root, Place.At(500, 0, 200, 200), "upper");
        upper.Get<TouchArea>()!.Shortcut = Key.Escape;
        Host.Step();

        Press(Key.Escape);
        Assert.Equal("upper enter, upper down, upper up, upper click, upper exit", Calls());
        upper.Object.Active = false;
        Host.Step();
        Press(Key.Escape);
        Assert.Equal("", Calls());
        dim.Object.Active = false;
        Host.Step();
        Press(Key.Escape);
        Assert.StartsWith("lower", Calls());
    }

    [Theory]
    [InlineData(0, 0.2f, 0, "page, page again")]
    [InlineData(1, 0.2f, 0, "popup1")]
    [InlineData(1, 0.2f, 50, "popup1, page")]
    [InlineData(1, 0.35f, 0, "popup1, page")]
    [InlineData(2, 0.2f, 0, "popup2")]
    [InlineData(2, 0.25f, 0, "popup2, popup1")] // popups can quickly be clicked away, one after another
    public void The_second_click_of_a_double_click_presses_nothing_that_the_first_has_uncovered(
        int popups, float pause, int way, string clicked)
    {
        AddPlain("page");
        for (int i = 1; i <= popups; i++) AddPopup($"popup{i}");
        Tap(100, 100);
        Host.Run(pause);
        Tap(100, 100 + way);
        Assert.Equal(clicked, Calls());
    }

    [Theory]
    [InlineData(0.1f, 2, true)]
    [InlineData(0.5f, 1, true)] // a slow frame: the player only sees after it what the first click has done
    [InlineData(0.1f, 2, false)]
    public void The_second_click_of_a_double_click_presses_nothing_that_the_first_has_opened(float frame, int frames, bool isPopup)
    {
        var page = AddPlain("page");
        var opened = isPopup ? AddPopup("popup") : AddPlain("button").Object;
        opened.Active = false;
        page.Clicked.Add(() => opened.Active = true);
        Host.Pace = Pace.Even(1 / frame);
        Tap(100, 100);
        for (int i = 0; i < frames; i++) Host.Step();
        Tap(100, 100);
        Assert.Equal("page", Calls());
    }

    [Fact]
    public void Models_under_a_popup_that_was_clicked_away_take_no_press_until_a_double_click_would_be_over()
    {
        AddPopup("popup");
        Tap(100, 100);
        Assert.True(Host.Runtime.Pointers.BelongsToUi(new(50, 50)));
        Host.Run(0.35f);
        Assert.False(Host.Runtime.Pointers.BelongsToUi(new(50, 50)));
    }

    Button AddPlain(string name)
    {
        var button = Root.Add(Place.At(0, 0, 200, 200), new Button());
        button.Clicked.Add(() => calls.Add(Host.Runtime.Pointers.IsSecondClick ? $"{name} again" : name));
        Host.Step();
        return button;
    }

    /// <summary>Adds a popup that closes when it is clicked.</summary>
    SceneObject AddPopup(string name)
    {
        var popup = AddPlain(name);
        popup.Object.Add(new Sheet());
        popup.Clicked.Add(() => popup.Object.Active = false);
        return popup.Object;
    }

    string Hits(float x, float y) =>
        string.Join(" ", Host.Runtime.Pointers.At(new Vector2(x, y) / 2).Select(hit => hit.Get<Recorder>()!.Label));

    string Calls()
    {
        string all = string.Join(", ", calls);
        calls.Clear();
        return all;
    }

    sealed class Recorder(List<string> calls, string name) : Component, IPointerDown, IPointerUp, IPointerClick, IPointerEnter, IPointerExit
    {
        public string Label => name;
        public void OnPointerDown(Pointer pointer) => calls.Add($"{name} down");
        public void OnPointerUp(Pointer pointer) => calls.Add($"{name} up");
        public void OnPointerClick(Pointer pointer) => calls.Add($"{name} click");
        public void OnPointerEnter(Pointer pointer) => calls.Add($"{name} enter");
        public void OnPointerExit(Pointer pointer) => calls.Add($"{name} exit");
    }

    sealed class Dragged(List<string> calls) : Component, IDrag
    {
        public void OnDragStart(Pointer pointer) => calls.Add("start");
        public void OnDrag(Pointer pointer) => calls.Add($"drag {pointer.Delta.Y * 2}");
        public void OnRelease(Pointer pointer) => calls.Add(pointer.IsDragging ? "drop" : "let go");
    }

    sealed class Sheet : Component, IOverlay;

    sealed class Chosen(List<string> calls) : Component, ISelect
    {
        public void OnSelect() => calls.Add("select");
        public void OnDeselect() => calls.Add("deselect");
    }
}
