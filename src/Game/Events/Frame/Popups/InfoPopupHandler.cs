namespace Velkora.Game.Events;

/// <summary>Opens a panel of information when its button is tapped, and closes it when the player taps elsewhere.</summary>
public class InfoPopupHandler : Component, IPointerClick, IPointerDown, IPointerUp, ISelect
{
    public Button? infoBtn;
    public SceneObject? infoPopup;

    /// <summary>Opens or closes the panel. Ignores the second click of a double click, which would close it again.</summary>
    public void OnInfoClick()
    {
        if (!Runtime.Pointers.IsSecondClick) infoPopup?.Active = !infoPopup.Active;
    }

    public void OnInfoDeselect() => infoPopup?.Active = false;

    public void OnDeselect() => OnInfoDeselect();

    public virtual void OnClick() { }

    public virtual void OnPointerDown() { }

    public virtual void OnPointerUp() { }

    void IPointerClick.OnPointerClick(Pointer pointer) => OnClick();

    void IPointerDown.OnPointerDown(Pointer pointer) => OnPointerDown();

    void IPointerUp.OnPointerUp(Pointer pointer) => OnPointerUp();

    protected override void OnStart() => infoBtn?.Clicked.Add(OnInfoClick);
}
