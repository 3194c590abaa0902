namespace Velkora.Game.Ui;

/// <summary>Raises an event when its object loses the selection, usually because the player has tapped elsewhere.</summary>
public sealed class ImageClickOutsideDetector : Component, ISelect
{
    /// <summary>Whether detection starts again each time the object is shown.</summary>
    public bool detectWhenActive;

    /// <summary>Whether detection has been started. <see cref="OnClickOutside"/> is raised either way.</summary>
    public bool detecting { get; private set; }

    public Event OnClickOutside { get; } = new();

    public void StartDetect()
    {
        detecting = true;
        Runtime.Pointers.Select(Object);
    }

    public void StopDetect() => detecting = false;

    public void OnDeselect() => OnClickOutside.SafeInvoke();

    protected override void OnCreate() => StartDetect();

    protected override void OnEnable()
    {
        if (detectWhenActive) StartDetect();
    }
}
