namespace Velkora.Game.App;

/// <summary>Debug options for the clock and the speed of the game.</summary>
public sealed class TimeOptions : IDebugOptions
{
    public float TimeScale;

    public void AddTo(DebugOptions options)
    {
        options.Category("Time", "calendar")
            .Button(CheatTime, isActive: () => AsynDateTime.Instance.Cheat)
            .Button(TrueTime, isActive: () => !AsynDateTime.Instance.Cheat);
        options.Category("Time Scale", "clock")
            .Field(nameof(TimeScale), () => ref TimeScale, new(Max: 20, Step: 0.25m))
            .Button(SetTimeScale, isActive: () => Runtime.Current.Clock.Scale == TimeScale);
    }

    public void CheatTime() => AsynDateTime.Instance.Cheat = true;
    public void TrueTime() => AsynDateTime.Instance.Cheat = false;
    public void SetTimeScale() => Runtime.Current.Clock.Scale = TimeScale;
}
