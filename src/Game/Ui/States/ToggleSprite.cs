namespace Velkora.Game.Ui;

/// <summary>A switch made of pictures, whose handle slides from one side to the other.</summary>
public sealed class ToggleSprite : TouchArea, IPointerClick
{
    const float SlideTime = 0.2f;

    bool isOn;
    RectTransform? handleRect;

    public required ItemSpriteToogle background, handler;
    public ItemSpriteToogle? text;
    public Vector2 handlerOnPosition, handlerOffPosition;

    /// <summary>The player has switched it. Code that does so is not told.</summary>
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
