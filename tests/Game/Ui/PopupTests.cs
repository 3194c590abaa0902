using Velkora.Game.Board;

namespace Velkora.Game.Tests.Ui;

public sealed class PopupTests : IDisposable
{
    /// <summary>The ids of plain popups, which no popup of the game will ever have.</summary>
    const PopupID First = (PopupID)1001, Second = (PopupID)1002, Third = (PopupID)1003;

    readonly RunningGame game = RunningGame.Launch();
    readonly List<string> calls = [];

    public PopupTests() => game.Step();

    static PopupManager Manager => PopupManager.Instance!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_dark_layer_lies_beneath_the_newest_popup_and_goes_with_the_last()
    {
        var first = Open(First);
        Assert.InRange(Manager.transparent.Alpha, 0.01f, 0.1f);
        var second = Open(Second);
        Assert.Equal([1000, 1100, 1200], [Order(first), Order(Manager.transparent), Order(second)]);
        game.Run(0.5f);
        Assert.Equal(0.66f, Manager.transparent.Alpha, 0.01f);

        second.Hide();
        game.Run(0.3f);
        Assert.True(Order(Manager.transparent) < Order(first));
        first.Hide();
        game.Run(0.1f);
        Assert.InRange(Manager.transparent.Alpha, 0.01f, 0.6f);
        game.Run(0.1f);
        Assert.False(Manager.transparent.Object.Active);
    }

    [Fact]
    public void A_popup_is_painted_once_however_it_moves()
    {
        ILayer popup = Open(First).Get<Canvas>()!, dark = Manager.transparent.Get<Canvas>()!;
        game.Step();
        var (first, darkFirst) = (popup.Version, dark.Version);
        game.Run(0.4f);
        Manager.popupStacks[0].Hide();
        game.Run(0.1f);
        Assert.Equal((first, darkFirst), (popup.Version, dark.Version));
    }

    [Fact]
    public void Every_listener_is_notified_once_when_a_popup_has_opened_and_closed()
    {
        var popup = Make(First);
        popup.Show(true, () => calls.Add("came"), () => calls.Add("went"));
        game.Run(0.2f);
        Assert.Equal((true, false, 0), (popup.isShowed, popup.DoneShow, calls.Count));
        game.Run(0.2f);
        popup.Hide(() => calls.Add("closed"));
        popup.Hide(() => calls.Add("closed too"));
        Assert.False(Manager.IsPopupShowed(First));
        game.Run(0.3f);
        Assert.Equal(["came", "went", "closed", "closed too"], calls);
        Assert.Equal((true, false), (popup.DoneHidden, popup.Object.Active));

        popup.Hide(() => calls.Add("never"));
        Open(First);
        game.Run(0.2f);
        popup.Hide();
        game.Run(0.3f);
        Assert.Equal(4, calls.Count);
    }

    [Fact]
    public void A_popup_that_is_shown_again_while_it_leaves_stays()
    {
        var popup = Open(First);
        game.Run(0.4f);
        popup.Hide(() => calls.Add("went"));
        game.Run(0.1f);
        popup.Show();
        Assert.Equal(["went"], calls);
        game.Run(0.1f);
        popup.Hide(() => popup.Show(), withAnim: false);
        game.Run(1);
        Assert.Equal((true, true, true, 1, 1),
            (popup.isShowed, popup.DoneShow, popup.Object.Active, Manager.CurrentPopupNumber, calls.Count));
    }

    [Fact]
    public void An_open_popup_that_is_shown_again_moves_to_the_top()
    {
        BasePopup a = Open(First), b = Open(Second), c = Open(Third);
        a.Show();
        Assert.Equal([b, c, a], Manager.popupStacks);
        Assert.True(a.SortOrder() == c.SortOrder() + 1 && c.SortOrder() == b.SortOrder() + 1);
    }

    [Fact]
    public void A_popup_can_have_the_screen_to_itself()
    {
        BasePopup lowest = Open(Third), below = Open(First);
        below.HideOthers();
        var top = Open(Second);
        top.HideOthers(); // all in one frame, before any of them can be seen
        game.Run(0.5f);
        Assert.Equal((0, 0, 1), (Alpha(lowest), Alpha(below), Alpha(top)));
        top.HideOthers(); // as when it is opened again
        top.ShowOthers();
        game.Run(0.5f);
        Assert.Equal((0, 1), (Alpha(lowest), Alpha(below)));

        top.HideOthers();
        game.Run(0.3f);
        Manager.CloseAllPopup(keepFirstAnim: false);
        below.showAnimationClip = null; // which would fade it in by itself
        Assert.Same(below, Open(First));
        game.Run(0.4f);
        Assert.Equal(1, Alpha(below));

        static float Alpha(BasePopup popup) => popup.Get<CanvasGroup>()!.Alpha;
    }

    [Fact]
    public void When_all_popups_close_only_the_newest_is_seen_leaving()
    {
        BasePopup a = Open(First), b = Open(Second), top = Open(PopupID.InfoPopup), c = Open(Third);
        Manager.AddTopPopup(top);
        Manager.CloseAllPopup(keepFirstAnim: true);
        Assert.Equal([false, false, true, true], new[] { a, b, c, top }.Select(popup => popup.Object.Active));
        Assert.Equal([top], Manager.popupStacks);
    }

    [Fact]
    public void Unknown_and_hidden_popups_leave_the_screen_free()
    {
        var popup = Open(First);
        game.Run(0.5f);
        popup.Hide(null, withAnim: false);
        Assert.Null(PopupManager.CreateNewInstance<BasePopup>(PopupID.None));
        Assert.NotNull(PopupManager.CreateNewInstance<BasePopup>(First, hideInstance: true));
        game.Step();
        Assert.False(game.Runtime.Pointers.BelongsToUi(new(270, 480)));
    }

    [Fact]
    public void A_popup_that_is_created_but_not_shown_goes_away_after_a_frame()
    {
        var popup = Make(First);
        popup.RegisterEvent(null, () => calls.Add("went"));
        game.Step();
        Assert.Equal(["went"], calls);
        Assert.Equal((false, false), (popup.Object.Active, Manager.transparent.Object.Active));
    }

    [Fact]
    public void A_caller_waiting_for_a_free_screen_gets_it_until_another_popup_opens()
    {
        var popup = Open(First);
        Manager.WaitShowPopup(PopupID.HardWarningPopup, Next);
        Manager.WaitShowPopup(PopupID.RemoveAdsPopup, Next);
        game.Run(0.5f);
        Assert.Empty(calls);

        Close(popup);
        Assert.Equal(["HardWarningPopup"], calls);
        Close(Manager.popupStacks[0]);
        Assert.Equal(0, Manager.CurrentPopupNumber);
        Manager.WaitShowPopup(PopupID.RemoveAdsPopup, Next);
        Assert.Equal(["HardWarningPopup", "RemoveAdsPopup"], calls);

        void Next(PopupID id)
        {
            calls.Add($"{id}");
            Open(id);
        }

        void Close(BasePopup popup)
        {
            popup.Hide(null, withAnim: false);
            game.Run(0.5f);
        }
    }

    [Fact]
    public void A_change_of_scene_closes_all_popups()
    {
        game.Runtime.Scenes.Register("GameScene", _ => { });
        var parked = PopupManager.CreateNewInstance<PlainPopup>(Known(First), hideInstance: true)!;
        var open = Open(Second);
        SceneLoader.Instance!.LoadScene(SceneName.GameScene);
        Assert.Equal((0, false), (Manager.CurrentPopupNumber, open.Object.Active));
        game.Step();
        Assert.True(parked.IsDestroyed);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Every_popup_that_the_game_has_can_come_go_and_come_again(bool isInALevel)
    {
        if (isInALevel)
        {
            SceneLoader.Instance!.Init();
            game.Until(() => UIManager.Existing is { UIShowCompleted: true });
        }
        foreach (var reference in Manager.popupTemplateRefs)
        {
            var popup = Open(reference.id);
            game.Until(() => popup.DoneShow);
            Assert.Equal((reference.id, true), (popup.id, Manager.IsPopupShowed(reference.id)));
            popup.Hide(null); // not through its own buttons, which may lead to another scene
            game.Until(() => popup.DoneHidden);
            Assert.Null(popup.Transform.Parent);
            Assert.Same(popup, Make(reference.id));
            popup.Object.Despawn();
        }
        Assert.DoesNotContain(game.Host.Lines, line => line.Level > LogLevel.Info);
    }

    [Fact]
    public void An_info_popup_distinguishes_between_continuing_and_closing()
    {
        var popup = InfoPopup.Instance!;
        Show("first");
        game.Tap("info_popup_button_continue");
        game.Run(0.5f);
        Show("second");
        Assert.Equal(("Update", "As it is"), (popup.title.Text, popup.content.Text));
        game.Run(0.5f);
        game.Press(Key.Escape);
        game.Run(0.5f);
        Assert.Equal(["first continues", "second quits"], calls);
        Assert.Equal(0, Manager.CurrentPopupNumber);

        void Show(string name) => popup.Show("Title", "As it is", "info_popup_text_title_update", "", false,
            () => calls.Add($"{name} continues"), () => calls.Add($"{name} quits"));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_second_click_in_the_same_frame_meets_the_leaving_popup_or_the_blocker_of_the_first(bool leaves)
    {
        var popup = Open(First);
        var button = ((RectTransform)popup.Transform).Add(Place.Middle(200, 200), new Button());
        button.Clicked.Add(() => calls.Add("bought"));
        button.Clicked.Add(leaves ? popup.Hide : () => ClickPreventer.Instance!.Show("Buying"));
        game.Run(0.5f);
        foreach (var phase in (PointerPhase[])[PointerPhase.Down, PointerPhase.Up, PointerPhase.Down, PointerPhase.Up])
            game.Runtime.Input.Feed(new PointerEvent(InputState.Mouse, phase, button.WindowCenter));
        game.Step();
        Assert.Equal(["bought"], calls);
    }

    [Fact]
    public void A_leaving_popup_takes_no_click_while_the_next_one_comes()
    {
        var popup = Open(First);
        var button = ((RectTransform)popup.Transform).Add(Place.Middle(200, 200, y: 700), new Button());
        button.Clicked.Add(() => calls.Add("bought"));
        button.Clicked.Add(() => popup.Hide(() => calls.Add("went")));
        button.Clicked.Add(() => Open(Second));
        game.Run(0.5f);
        game.Tap(button);
        game.Host.Tap(button.WindowCenter);
        Assert.Equal(["bought"], calls);
    }

    [Fact]
    public void A_popup_that_covers_the_window_does_so_once_and_stays_when_the_banner_disappears()
    {
        Manager.parent.OffsetMin = new(0, 200);
        var ground = ((RectTransform)Open(First).Transform).Add(Place.Middle(), new TouchArea());
        game.Run(0.5f);
        Manager.StretchFullScreen(ground.Rect);
        Manager.StretchFullScreen(ground.Rect);
        Assert.Single(ground.Object.Components, component => component is WindowCover);

        Manager.ResizePopupSafeArea(isShowingBanner: false);
        game.Step();
        foreach (var cover in (Element[])[ground, Manager.transparent.Get<DimOverlay>()!]) Assert.Equal(480, cover.WindowCenter.Y, 0.5f);
    }

    BasePopup Open(PopupID id)
    {
        var popup = Make(id);
        popup.Show();
        return popup;
    }

    BasePopup Make(PopupID id) => PopupManager.CreateNewInstance<BasePopup>(Known(id))!;

    PopupID Known(PopupID id)
    {
        if (Manager.popupTemplateRefs.Exists(reference => reference.id == id)) return id;
        game.Runtime.Assets.AddTemplate($"{id}", () => new Dialog().Finish(new PlainPopup { id = id }).Object);
        Manager.popupTemplateRefs.Add(new() { id = id, asset = new($"{id}") });
        return id;
    }

    static int? Order(Component layer) => layer.Get<Canvas>()!.Order;

    sealed class PlainPopup : BasePopup;
}
