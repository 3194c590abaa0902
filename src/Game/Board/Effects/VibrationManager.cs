namespace Velkora.Game.Board;

/// <summary>The haptic feedback of the board.</summary>
public sealed class VibrationManager : ScrewPuzzleTemplate.Singleton<VibrationManager>
{
    public void VibrateOnScrewBlocked() => VibrateManager.HapticSoft();
    public void VibrateOnScrewRemoved() => VibrateManager.HapticVerySoft();

    /// <summary>Does nothing, because a screw that lands in its hole is only heard.</summary>
    public void VibrateOnScrewInserted() { }
}
