namespace Velkora.Services.Haptics;

/// <summary>Simulates a device that can vibrate, and records every vibration.</summary>
public sealed class RecordingHaptics : IHaptics
{
    readonly Runtime runtime = Runtime.Current;

    /// <summary>Whether the simulated system has touch feedback of its own.</summary>
    public bool HasFeedback { get; set; }

    /// <summary>Whether the simulated system has predefined vibrations.</summary>
    public bool HasEffects { get; set; }

    /// <summary>The time of each vibration, in seconds since the start, and its kind, such as "vibrate 12".</summary>
    public List<(double Time, string Kind)> Vibrations { get; } = [];

    public bool PlayFeedback(int constant) => HasFeedback && Record($"feedback {constant}");

    public bool PlayEffect(int id) => HasEffects && Record($"effect {id}");

    public void Vibrate(int milliseconds) => Record($"vibrate {milliseconds}");

    bool Record(string kind)
    {
        Vibrations.Add((runtime.Clock.RealTime, kind));
        return true;
    }
}
