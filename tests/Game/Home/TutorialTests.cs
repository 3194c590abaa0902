using Velkora.Game.Home;
using Velkora.Game.Tests.Ui;

namespace Velkora.Game.Tests.Home;

public sealed class TutorialTests : IDisposable
{
    const TutID Id = TutID.SlotTut;

    readonly RunningGame game = AtHome.Start();
    readonly RectTransform row;
    readonly Button target;
    int completions;

    public TutorialTests()
    {
        row = game.Host.AddScreen().AddRow(place: Place.Middle(900, 200, y: -500));
        Button[] buttons = [.. Enumerable.Range(0, 3).Select(_ => row.AddButton(ButtonLook.Blue, icon: "gear"))];
        target = buttons[1];
    }

    static WQTutorialManager Tutorials => WQTutorialManager.Instance!;
    static Button Play => HomeManager.Instance!.Play();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Steps_end_with_a_tap_on_the_dark_layer_or_their_target_or_after_some_time_and_never_return()
    {
        target.Object.Add(new TutItem { tutUI = TutUI.MoveDrag, needReparent = true });
        Show(new() { skipable = true, showDialog = true, dialogText = "Hello" },
            new() { tutItem = TutUI.MoveDrag, showHand = true },
            new() { tutItem = TutUI.MoveDrag, hasDuration = true, duration = 3 });
        game.Run(0.05f);
        TapAndWait(Play); // the step is still fading in
        Assert.Equal((true, "Hello"), (Tutorials.dialogRect.Object.Active, Tutorials.txtDialog.Text));
        TapAndWait(Play);
        TapAndWait(Play); // this step wants its target
        Assert.Equal((false, true, true), (Tutorials.dialogRect.Object.Active, Tutorials.hand.Object.Active, BoardPlay.IsInReach(target)));
        Assert.True(Vector3.Distance(target.Transform.Position, Tutorials.hand.Position) < 0.01f);

        TapAndWait(target);
        game.Run(2.4f);
        Assert.Equal((true, false), (Tutorials.IsShowing, Tutorials.hand.Object.Active));
        game.Run(0.8f);
        AssertOver(isDone: true, completed: 1);
        Tutorials.ShowTut(Id, () => completions++);
        AssertOver(isDone: true, completed: 1);
    }

    [Theory]
    [InlineData("skipped", true)]
    [InlineData("switched off", false)]
    [InlineData("failing", false)]
    public void A_tutorial_that_is_cut_short_leaves_nothing_behind(string how, bool isDone)
    {
        target.Object.Add(new Failing { tutUI = TutUI.MoveDrag, needReparent = true, Fails = how == "failing" });
        Show(new TutStepData { tutItem = TutUI.MoveDrag, delayTime = 1, customHand = true, handDrag = true, hasFocusRange = true });
        game.Run(9.9f);
        Assert.False(Tutorials.skipButton.Object.Active);
        if (how == "skipped") game.Tap("tutmanager_button_skip");
        if (how == "switched off") WQTutorialManager.skipTut = true;
        game.Run(3);
        AssertOver(isDone, completed: 0);
        Assert.Equal(how == "failing", game.Host.Lines.Exists(line => line.Error is FormatException));
    }

    [Fact]
    public void A_tutorial_without_steps_ends_at_once_and_does_not_count_as_done()
    {
        Show();
        AssertOver(isDone: false, completed: 1);
    }

    [Theory]
    [InlineData(true, 10.5f)]
    [InlineData(false, 0.5f)]
    public void A_step_waits_a_while_for_a_target_that_is_switched_off(bool waitActive, float seconds)
    {
        target.Object.Add(new TutItem { tutUI = TutUI.MoveDrag });
        target.Object.Active = false;
        Show(new TutStepData { tutItem = TutUI.MoveDrag, waitActive = waitActive, delayTime = 0.5f, showDialog = true });
        game.Run(seconds - 0.1f);
        Assert.False(Tutorials.dialogRect.Object.Active);
        game.Run(0.2f);
        Assert.True(Tutorials.dialogRect.Object.Active);
    }

    [Fact]
    public void A_change_of_scenes_skips_the_tutorial_and_the_new_scene_brings_new_targets()
    {
        var old = Play.Object.Add(new TutItem { tutUI = TutUI.MoveDrag, needReparent = true }).Object;
        Show(new TutStepData { tutItem = TutUI.MoveDrag });
        game.Run(1);
        game.GoHome();
        Assert.Equal((true, true, false), (old.IsDestroyed, Tutorials.IsTutorialDone(Id), Tutorials.IsShowing));

        Tutorials.tutData.dataList[0].tutID = TutID.SwipeGoalTut;
        Tutorials.ShowTut(TutID.SwipeGoalTut, () => completions++);
        game.Run(1);
        Assert.True(BoardPlay.IsInReach(Play), "A target that may never come blocks the screen.");
        var item = Play.Object.Add(new TutItem { tutUI = TutUI.MoveDrag, hidden = true });
        game.Run(1);
        Assert.False(item.Object.Active);
        item.OnTutItemDone();
        game.Run(0.5f);
        Assert.Equal((1, true), (completions, BoardPlay.IsInReach(Play)));
    }

    [Fact]
    public void A_tutorial_that_starts_during_a_change_of_scenes_ends_with_it_and_can_return()
    {
        SceneLoader.Instance!.LoadScene(SceneName.MenuScene);
        Show(new TutStepData { showDialog = true, dialogText = "Hello" });
        game.Until(() => HomeManager.Existing is { IsShowing: true });
        game.Step();
        Assert.Equal((false, false, true), (Tutorials.IsShowing, Tutorials.IsTutorialDone(Id), BoardPlay.IsInReach(Play)));
    }

    [Fact]
    public void Only_objects_in_focus_can_be_tapped_and_they_return_to_their_old_order()
    {
        var order = row.Children.ToArray();
        game.Step();
        Tutorials.FocusOnObjects(order[0].Object, target.Object, target.Object);
        game.Step();
        Assert.Equal((true, false), (BoardPlay.IsInReach(target), BoardPlay.IsInReach(order[2].Object.Get<Button>()!)));
        Tutorials.ReleaseFocusObjects();
        Assert.Equal(order, row.Children);
    }

    void Show(params TutStepData[] steps)
    {
        game.Step();
        Tutorials.tutData = new() { dataList = [new() { tutID = Id, steps = [.. steps] }] };
        Tutorials.ShowTut(Id, () => completions++);
    }

    void TapAndWait(Button button)
    {
        game.Tap(button);
        game.Run(0.5f);
    }

    void AssertOver(bool isDone, int completed)
    {
        game.Step();
        Assert.Equal((false, isDone, completed), (Tutorials.IsShowing, Tutorials.IsTutorialDone(Id), completions));
        Assert.Equal((row, 1, true), (target.Transform.Parent, target.Transform.SiblingIndex, BoardPlay.IsInReach(Play)));
        Assert.DoesNotContain(Tutorials.Object.AllBelow<Element>(), element => element.IsOn);
    }

    sealed class Failing : TutItem
    {
        public bool Fails { get; init; }

        public override void ShowCustom()
        {
            if (Fails) throw new FormatException();
        }
    }
}
