namespace Velkora.Game.Teams;

/// <summary>Asks the team for lives. While a request is open, the button is grey and counts down to the next one.</summary>
public sealed class HelpButton : Component
{
    const int Waiting = 0, Ready = 1;

    static readonly ButtonLook grayMat = ButtonLook.Disabled;

    public required Button button;
    public required GameObjectChange state;
    public required Label restoreTimeTxt;

    /// <summary>Whether the button currently shows that the player has to wait.</summary>
    public bool IsOnHelp { get; private set; }

    public static HelpButton Build(RectTransform parent)
    {
        var button = parent.AddButton(ButtonLook.Green);
        var (face, lettering) = ((RectTransform)button.Face().Transform, button.Face().TextStyle);
        var (waiting, ready) = (face.AddRow(20), face.AddRow(20));
        waiting.AddPicture("clock", 80);
        var time = waiting.AddLabel("", lettering);
        ready.AddPicture("heart", 80).Object.Add(new Sizing { MinWidth = 80 });
        ready.AddText("chat_button_ask", lettering);
        waiting.Object.Active = false;
        var state = button.Object.Add(new GameObjectChange { gameObjects = [waiting.Object, ready.Object] });
        return button.Object.Add(new HelpButton { button = button, state = state, restoreTimeTxt = time });
    }

    public void SetActive(bool ready)
    {
        state.ChangeState(ready ? Ready : Waiting);
        button.Face().Look = ready ? ButtonLook.Green : grayMat;
        IsOnHelp = !ready;
    }

    public void OnRestoreTimeTick(string remainTime) => restoreTimeTxt.Text = remainTime;
    public void OnRestoreTimeEnd() => SetActive(ready: true);

    protected override void OnCreate()
    {
        var team = ClanStatus.Instance;
        restoreTimeTxt.Text = team.HelpRestoreRemainTime;
        Listen(team.OnHelpRestoreTick, OnRestoreTimeTick);
        Listen(team.OnHelpRestoreEnd, OnRestoreTimeEnd);
    }
}
