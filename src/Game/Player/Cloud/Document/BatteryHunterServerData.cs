namespace Velkora.Game.Player;

/// <summary>The player's progress in the Book of Treasure event.</summary>
public sealed class BatteryHunterServerData : EventServerData
{
    public int bN;
    public int st;

    public int BookNumber { get => bN; set => bN = value; }
    public int Stage { get => st; set => st = value; }

    public void UpdateBatteryHunterData(int bookNumber, int stage) => (bN, st) = (bookNumber, stage);
}
