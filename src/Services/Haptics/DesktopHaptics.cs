namespace Velkora.Services.Haptics;

/// <summary>Nothing on a desk can be felt while it is played with a mouse.</summary>
public sealed class DesktopHaptics : IHaptics
{
    public bool PlayFeedback(int constant) => false;
    public bool PlayEffect(int id) => false;
    public void Vibrate(int milliseconds) { }
}
