namespace Velkora.Services.Haptics;

/// <summary>Does nothing, because a game played with a mouse has no device in the player's hands to vibrate.</summary>
public sealed class DesktopHaptics : IHaptics
{
    public bool PlayFeedback(int constant) => false;
    public bool PlayEffect(int id) => false;
    public void Vibrate(int milliseconds) { }
}
