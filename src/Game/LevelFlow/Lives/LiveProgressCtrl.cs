namespace Velkora.Game.LevelFlow;

/// <summary>A progress bar with a mark for each life. A mark lights up once the bar has reached it.</summary>
public sealed class LiveProgressCtrl : ProgressControl
{
    /// <summary>The marks. Each is lit in state 1, and unlit in state 0.</summary>
    public StateChange[] stateLines = [];

    public override void SetProgress(int value, int maxValue)
    {
        base.SetProgress(value, maxValue);
        CheckLines(value);
    }

    public override int SetProgressAnim(int value, int maxValue, Action? onExcessValue, Action? onFinish) =>
        base.SetProgressAnim(value, maxValue, onExcessValue, () =>
        {
            CheckLines(value);
            onFinish?.Invoke();
        });

    public void CheckLines(int value)
    {
        foreach (var (index, line) in stateLines.Index()) line.ChangeState(index < value ? 1 : 0);
    }
}
