namespace Velkora.Game.Ui;

/// <summary>
/// The game's standard button. While one is held down, no other can be clicked. Each click plays a haptic tick and a sound, and
/// is sent to analytics, before any listener is called.
/// </summary>
public class SingleTouchButton : Button
{
    bool isHeld;

    /// <summary>The IDs of the popup and the button, for analytics. Without a button ID, clicks aren't reported.</summary>
    public PopupID popupID;
    public ButtonID btnID;

    /// <summary>Shows the state "Normal" or "Disable".</summary>
    public StateChangeManager? stateManager;

    public Event OnPointerDownEvent { get; } = new();
    public Event OnPointerUpEvent { get; } = new();

    /// <summary>The button that owns the current touch.</summary>
    static SingleTouchButton? touchingBtn { get => Runtime.Current.Get<Touch>().Owner; set => Runtime.Current.Get<Touch>().Owner = value; }

    public static bool ContainGameStateParam(ButtonID btnID) =>
        btnID is not (ButtonID.Next or ButtonID.Setting or ButtonID.Prev or ButtonID.Close);

    public void SetInteractable(bool value)
    {
        IsInteractable = value;
        stateManager?.ChangeState(value ? "Normal" : "Disable");
    }

    public override void OnPointerDown(Pointer pointer)
    {
        isHeld = true;
        // The mouse may still be resting on the button it clicked last while a key presses this one.
        if (touchingBtn is not { isHeld: true }) touchingBtn = this;
        OnPointerDownEvent.SafeInvoke();
        base.OnPointerDown(pointer);
    }

    public override void OnPointerUp(Pointer pointer)
    {
        isHeld = false;
        OnPointerUpEvent.SafeInvoke();
        base.OnPointerUp(pointer);
    }

    public override void OnPointerClick(Pointer pointer)
    {
        if (touchingBtn != this) return;
        VibrateManager.Haptic();
        AudioAssistant.PlaySound("Select");
        if (btnID != ButtonID.None) ReportClick();
        base.OnPointerClick(pointer);
    }

    public override void OnPointerExit(Pointer pointer)
    {
        LetGo();
        base.OnPointerExit(pointer);
    }

    protected override void OnDisable()
    {
        isHeld = false;
        LetGo();
        base.OnDisable();
    }

    protected override void OnDestroy() => Clicked.Clear();

    void LetGo()
    {
        if (touchingBtn == this) touchingBtn = null;
    }

    void ReportClick()
    {
        try { WQAnalytic.i_buttonClick(GetAnalyticsLocation(), btnID, null, ContainGameStateParam(btnID)); }
        catch (Exception error) { Runtime.Log.Error($"Button Analytic Error: {error.Message}", error); }
    }

    /// <summary>Returns the popup the button was assigned to or, without one, the popup around it or the current scene.</summary>
    PopupID GetAnalyticsLocation() =>
        popupID != PopupID.None ? popupID
        : Object.GetAbove<BasePopup>() is { } popup ? popup.id
        : SceneLoader.Instance?.curScene == SceneName.MenuScene ? PopupID.MenuScene : PopupID.GameScene;

    sealed class Touch { public SingleTouchButton? Owner; }
}
