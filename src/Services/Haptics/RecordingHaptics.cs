namespace Velkora.Services.Haptics;

/// <summary>Plays a device that can be felt, and keeps account of every tick.</summary>
public sealed class RecordingHaptics : IHaptics
{
    readonly Runtime runtime = Runtime.Current;

    /// <summary>Whether the system has touch feedback of its own, and vibrations ready.</summary>
    public bool HasFeedback { get; set; }
    public bool HasEffects { get; set; }

    /// <summary>When each tick came, in seconds since the start, and what it was, such as "vibrate 12".</summary>
    public List<(double Time, string Kind)> Ticks { get; } = [];

    public bool PlayFeedback(int constant) => HasFeedback && Note($"feedback {constant}");

    public bool PlayEffect(int id) => HasEffects && Note($"effect {id}");

    public void Vibrate(int milliseconds) => Note($"vibrate {milliseconds}");

    bool Note(string kind)
    {
        Ticks.Add((runtime.Clock.RealTime, kind));
        return true;
    }
}
