namespace Velkora.Game.Ui;

/// <summary>Switches the button on the same object between two looks: 0 for off, 1 for on.</summary>
public sealed class ToggleButton : Component
{
    public required StateChange buttonState;

    /// <summary>Crosses the button out while it is off.</summary>
    public SceneObject? xIcon;

    public bool IsChecked
    {
        get;
        set
        {
            field = value;
            ChangeState();
        }
    }

    public void OnButtonClick() => IsChecked = !IsChecked;

    public void ChangeState()
    {
        buttonState.ChangeState(IsChecked ? 1 : 0);
        xIcon?.Active = !IsChecked;
    }

    protected override void OnCreate()
    {
        Get<Button>()?.Clicked.Add(OnButtonClick);
        ChangeState();
    }
}
