namespace Velkora.Game.Ui;

public enum ButtonUIState { Normal, Disable }

/// <summary>A button for list rows that changes its picture or tint when it is hovered, pressed or disabled.</summary>
public sealed class ButtonUX : TouchArea, IPointerDown, IPointerEnter, IPointerExit, IPointerClick, IPointerUp
{
    static readonly Color Gray = new(200 / 255f, 200 / 255f, 200 / 255f);

    ButtonUIState state;

    /// <summary>The pictures for each state. A state without one tints the normal picture instead.</summary>
    public Picture? normalSprite, pressedSprite, disableSprite, hoverSprite;

    public Color pressedColor = Gray, disableColor = Gray, hoverColor = new(245 / 255f, 245 / 255f, 245 / 255f);

    /// <summary>The image that shows the state. Defaults to the one on the same object.</summary>
    public Image? background;

    public Event OnButtonClick { get; } = new();

    public bool Interactable
    {
        get => state == ButtonUIState.Normal;
        set
        {
            state = value ? ButtonUIState.Normal : ButtonUIState.Disable;
            ResetToDefaultState();
        }
    }

    public void ChangeNormalSprite(Picture sprite)
    {
        normalSprite = sprite;
        if (background == null) return;
        background.Picture = sprite;
        background.TakeNativeSize();
    }

    public void ResetToDefaultState()
    {
        if (background == null)
        {
            background = Get<Image>();
            normalSprite = background?.Picture;
        }
        if (background == null) return;
        (background.Picture, background.Tint) = (normalSprite, Color.White);
        if (!Interactable) Show(disableSprite, disableColor);
    }

    public void OnPointerDown(Pointer pointer)
    {
        if (!Interactable) return;
        ResetToDefaultState();
        Show(pressedSprite, pressedColor);
    }

    public void OnPointerEnter(Pointer pointer)
    {
        if (Interactable) Show(hoverSprite, hoverColor);
    }

    public void OnPointerExit(Pointer pointer) => ResetToDefaultState();

    public void OnPointerUp(Pointer pointer) => ResetToDefaultState();

    public void OnPointerClick(Pointer pointer)
    {
        if (Interactable) OnButtonClick.Invoke();
    }

    protected override void OnCreate() => ResetToDefaultState();

    void Show(Picture? sprite, Color color)
    {
        if (background == null) return;
        if (sprite != null) (background.Picture, background.Tint) = (sprite, Color.White);
        else background.Tint = color;
    }
}
