namespace Velkora.Game.Ui;

public enum ControlMode { Regular, Click }

/// <summary>Treats the mouse and the first finger as one pointer, for code that doesn't need to tell them apart.</summary>
public sealed class ControlAssistant : Singleton<ControlAssistant>
{
    const int FirstFinger = 0;

    ControlMode currentMode;

    /// <summary>The camera that maps the pointer to a position in the world.</summary>
    public required Camera controlCamera;

    /// <summary>Whether the pointer went down in this frame.</summary>
    public bool isBegan => Has(PointerPhase.Down);

    public bool isPress => Input.Pressed.ContainsKey(InputState.Mouse) || Input.Pressed.ContainsKey(FirstFinger);

    /// <summary>Whether the pointer was released in this frame.</summary>
    public bool isReleased => Has(PointerPhase.Up);

    /// <summary>The pointer's position in the world, in the plane of the camera.</summary>
    public Vector2 getPoint
    {
        get
        {
            var from = controlCamera.Ray(Input.Pressed.TryGetValue(FirstFinger, out var finger) ? finger : Input.MousePosition).From;
            return new(from.X, from.Y);
        }
    }

    InputState Input => Runtime.Input;

    public static bool IsOverUI() => Runtime.Current.Pointers.IsOverUi;

    public void ChangeMode(ControlMode mode) => currentMode = mode;

    public ControlMode GetMode() => currentMode;

    bool Has(PointerPhase phase) =>
        Input.Events.Any(pointerEvent => pointerEvent.Phase == phase && pointerEvent.Pointer is InputState.Mouse or FirstFinger);
}
