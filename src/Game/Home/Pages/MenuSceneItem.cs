namespace Velkora.Game.Home;

/// <summary>A tab in the tab bar. The selected one is wider, has a larger icon and shows its name.</summary>
public sealed class MenuSceneItem : Component
{
    float preferWidth;

    /// <summary>The tab's look, which is 1 while the tab is selected and 0 otherwise.</summary>
    public required ObjectChange itemState;

    public required Sizing layoutElement;

    /// <summary>The larger icon, which is shown while the tab is selected.</summary>
    public required Transform transIcon;

    public required Button toggle;

    public int index { get; private set; } = -1;
    public bool isItemActive { get; private set; }

    public Event<int> OnItemSelected { get; } = new();

    public RectTransform Rect => (RectTransform)Transform;

    public void SetData(int index, float preferWidth, Action<int> onItemSelected)
    {
        (this.index, this.preferWidth) = (index, preferWidth);
        OnItemSelected.AddOnce(onItemSelected);
    }

    public void Toggle(bool isOn)
    {
        if (index < 0 || isOn == isItemActive) return;
        isItemActive = isOn;
        itemState.ChangeState(isOn ? 1 : 0);
        Widen(isOn ? preferWidth : 0);
        if (isOn)
        {
            Runtime.Tweens.Finish(transIcon.Object);
            transIcon.PunchScale(0.2f * transIcon.LocalScale, 0.25f, vibrato: 1).Ease(Ease.InSine);
            OnItemSelected.SafeInvoke(index);
        }
        AudioAssistant.PlaySound("Select");
    }

    protected override void OnCreate()
    {
        itemState.ChangeState(0);
        toggle.Clicked.Add(() => Toggle(true));
    }

    /// <summary>Changes the tab's width at the same pace as the marker moves.</summary>
    void Widen(float to)
    {
        Runtime.Tweens.Kill(layoutElement);
        Runtime.Tweens
            .Value(layoutElement.Width ?? 0, to, MenuItemManager.ChangeMenuDuration, width => layoutElement.Width = width, layoutElement)
            .Ease(Motions.Out);
    }
}
