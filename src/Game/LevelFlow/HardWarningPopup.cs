namespace Velkora.Game.LevelFlow;

/// <summary>Warns of a hard level. There is nothing to see of it yet.</summary>
public static class HardWarningPopup
{
    public static void Show(LevelMark levelHardMark) { }
}
