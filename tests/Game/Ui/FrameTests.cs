namespace Velkora.Game.Tests.Ui;

public sealed class FrameTests : IDisposable
{
    readonly RunningGame game = RunningGame.Launch();

    public FrameTests() => game.Step();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_panel_is_as_high_as_its_contents_and_never_higher_than_the_screen()
    {
        var popup = ExamplePopup.Build();
        popup.Show("One line");
        game.Run(0.5f);
        var panel = popup.Object.GetBelow<SizeFitter>()!.Transform as RectTransform;
        float height = panel!.Size.Y;
        popup.content.Text = string.Join('\n', Enumerable.Repeat("One line", 4));
        game.Step();
        Assert.Equal(height + 3 * Lettering.Body.Size * Lettering.Body.LineHeight, panel.Size.Y, 0.5f);

        popup.content.Text = string.Join('\n', Enumerable.Repeat("One line", 40));
        game.Step();
        Assert.True(panel.Size.Y > Screen.ReferenceHeight);
        Assert.InRange(panel.Size.Y * panel.LocalScale.Y, 1500, Screen.ReferenceHeight);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_answer_reaches_the_caller_and_closes_the_popup(bool yes)
    {
        bool? answer = null;
        var popup = QuestionPopup.Build();
        popup.Show("Again?", "All of it?", overlay: true, chosen => answer = chosen);
        game.Tap(yes ? "confirm_popup_button_yes" : "confirm_popup_button_no");
        Assert.Equal((yes, false), (answer, popup.isShowed));
    }

    [Fact]
    public void A_button_sinks_under_the_finger_and_turns_grey_when_it_can_not_be_pressed()
    {
        var popup = QuestionPopup.Build();
        popup.Show("", "", overlay: true, null);
        game.Run(0.5f);
        var (button, face) = (popup.btnYes, (RectTransform)popup.btnYes.Face().Transform);
        game.Runtime.Input.Feed(new PointerEvent(0, PointerPhase.Down, button.WindowCenter));
        game.Run(0.2f);
        Assert.Equal(-10, face.Shift.Y, 0.1f);
        game.Runtime.Input.Feed(new PointerEvent(0, PointerPhase.Cancel, default));
        game.Run(0.3f);
        Assert.Equal(0, face.Shift.Y, 0.1f);

        button.IsInteractable = false;
        Assert.Equal(ButtonLook.Disabled.Edge, face.Object.GetBelow<Label>()!.Style.OutlineColor);
    }

    [Fact]
    public void A_switch_reports_how_the_player_has_set_it()
    {
        var root = game.Host.AddScreen();
        var made = root.AddSwitch(isOn: true);
        var heard = new List<bool>();
        made.Changed.Add(heard.Add);
        game.Step();
        game.Tap(made.Button);
        made.IsChecked = true;
        game.Run(0.4f);
        game.Tap(made.Button);
        Assert.Equal([false, false], heard);
    }

    [Fact]
    public void A_change_of_state_also_changes_everything_that_belongs_to_it()
    {
        var (normal, disabled) = (Art.Find("star"), Art.Find("star-empty"));
        var toggle = new ItemSpriteToogle
        {
            background = new Image(),
            imgBGs = [new Image()],
            normalSprite = normal,
            disableSprite = disabled,
            normalObj = new SceneObject("Open"),
            disableObj = new SceneObject("Locked"),
        };
        toggle.ChangeState(ItemSpriteState.Disable);
        Assert.Equal((disabled, disabled, false, true), Look());
        toggle.ChangeState(ItemSpriteState.Enable);
        toggle.ChangeState((ItemSpriteState)2);
        Assert.Equal((normal, normal, true, false), Look());

        (Picture?, Picture?, bool, bool) Look() =>
            (((Image)toggle.background).Picture, ((Image)toggle.imgBGs[0]).Picture, toggle.normalObj.Active, toggle.disableObj.Active);
    }
}
