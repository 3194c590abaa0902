namespace Velkora.Services.Haptics;

/// <summary>Lets the player's hands feel the device.</summary>
public interface IHaptics
{
    /// <summary>The system's own answer to a touch, as its keyboard gives it. False where it has none of this number.</summary>
    bool PlayFeedback(int constant);

    /// <summary>A vibration that the system has ready. False where it has none of this number.</summary>
    bool PlayEffect(int id);

    void Vibrate(int milliseconds);
}
