namespace Velkora.Game.Ui;

/// <summary>Tells when the player taps anything else than this very object.</summary>
public sealed class ImageClickOutsideDetector : Component, ISelect
{
    /// <summary>Begins anew each time that its object appears.</summary>
    public bool detectWhenActive;

    /// <summary>Somebody waits for the tap.</summary>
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
