namespace Velkora.Game.Ui;

/// <summary>An on/off switch. Its knob is the head of a screw that turns as it slides: x is off, + is on.</summary>
public sealed class Switch : Component
{
    public const float Width = 172, Height = 84;

    Tween? motion;

    public required SingleTouchButton Button { get; init; }
    public required Shape Face { get; init; }

    /// <summary>Raised when the player has flipped the switch.</summary>
    public Event<bool> Changed { get; } = new();

    public bool IsChecked
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Slide();
        }
    }

    protected override void OnCreate() => Listen(Button.Clicked, () =>
    {
        if (Runtime.Pointers.IsSecondClick) return; // otherwise a double click would flip it back
        IsChecked = !IsChecked;
        Changed.Invoke(IsChecked);
    });

    void Slide()
    {
        float from = ((SwitchLook)Face.Look).Share, to = IsChecked ? 1 : 0;
        motion?.Kill();
        if (Object is { IsLive: true })
            motion = Runtime.Tweens.Start(this, 0.18f, () => share => Show(from + (to - from) * share)).InRealTime().Ease(Motions.Out);
        else
            Show(to);
    }

    void Show(float share) => Face.Look = new SwitchLook(share);
}

public static class Switches
{
    public static Switch AddSwitch(this RectTransform parent, bool isOn = false, Place? place = null)
    {
        var button = parent.Put(place ?? Place.Middle(Switch.Width, Switch.Height), new SingleTouchButton());
        var face = button.Rect.AddShape(new SwitchLook(0), Place.Fill());
        return button.Object.Add(new Switch { Button = button, Face = face, IsChecked = isOn });
    }
}
