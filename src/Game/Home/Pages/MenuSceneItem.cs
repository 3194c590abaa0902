namespace Velkora.Game.Home;

/// <summary>One tab of the bar. The chosen one is wider, has a larger icon and shows its name.</summary>
public sealed class MenuSceneItem : Component
{
    float preferWidth;

    /// <summary>0 while another one is chosen, 1 while this one is.</summary>
    public required ObjectChange itemState;

    public required Sizing layoutElement;

    /// <summary>The larger icon.</summary>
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

    /// <summary>In step with the marker.</summary>
    void Widen(float to)
    {
        Runtime.Tweens.Kill(layoutElement);
        Runtime.Tweens
            .Value(layoutElement.Width ?? 0, to, MenuItemManager.ChangeMenuDuration, width => layoutElement.Width = width, layoutElement)
            .Ease(Motions.Out);
    }
}
