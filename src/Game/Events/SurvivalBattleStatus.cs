namespace Velkora.Game.Events;

/// <summary>The player's run in the survival battle. It isn't open yet, so nobody joins.</summary>
public sealed class SurvivalBattleStatus : StatusBase
{
    /// <summary>The last win was booked and is being shown. The way to the next scene clears it.</summary>
    public bool isActionWinAni;

    public static SurvivalBattleStatus Instance => SecuredDataSave<SurvivalBattleStatus>.Instance;

    [field: NotStored] public bool HasJoined { get; set; }

    /// <summary>The levels that were survived.</summary>
    [field: NotStored] public int Level { get; set; }
}
