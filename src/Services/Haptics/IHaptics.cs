namespace Velkora.Services.Haptics;

/// <summary>Makes the device vibrate in the player's hands.</summary>
public interface IHaptics
{
    /// <summary>
    /// Plays the system's own touch feedback, like that of its keyboard. Returns false if the system doesn't have this constant.
    /// </summary>
    bool PlayFeedback(int constant);

    /// <summary>Plays one of the system's predefined vibrations. Returns false if the system doesn't have this ID.</summary>
    bool PlayEffect(int id);

    void Vibrate(int milliseconds);
}
