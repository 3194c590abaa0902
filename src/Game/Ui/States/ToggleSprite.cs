namespace Velkora.Game.Ui;

/// <summary>An on/off switch made of pictures, with a handle that slides from side to side.</summary>
public sealed class ToggleSprite : TouchArea, IPointerClick
{
    const float SlideTime = 0.2f;

    bool isOn;
    RectTransform? handleRect;

    public required ItemSpriteToogle background, handler;
    public ItemSpriteToogle? text;
    public Vector2 handlerOnPosition, handlerOffPosition;

    /// <summary>Raised when the player flips the switch, but not when code does.</summary>
    public Event OnValueChange { get; } = new();

    public Action<bool>? OnValueChangeDelegate;

    public bool IsChecked
    {
        get => isOn;
        set
        {
            isOn = value;
            ChangeState();
        }
    }

    public void ChangeState()
    {
        var state = isOn ? ItemSpriteState.Enable : ItemSpriteState.Disable;
        background.ChangeState(state);
        handler.ChangeState(state);
        text?.ChangeState(state);
        handleRect?.SlideTo(isOn ? handlerOnPosition : handlerOffPosition, SlideTime).Ease(Ease.OutBack);
    }

    public void OnPointerClick(Pointer pointer)
    {
        IsChecked = !isOn;
        OnValueChange.SafeInvoke();
        OnValueChangeDelegate?.Invoke(isOn);
    }

    protected override void OnCreate()
    {
        ChangeState();
        handleRect = (RectTransform)handler.Transform;
    }
}
