namespace Velkora.Game.Player;

/// <summary>What a player can own or buy, by the numbers that records and configurations know it by.</summary>
public enum ItemID
{
    DrillBooster = 5,
    BroomBooster = 6,
    MagnetBooster = 7,
    HammerBooster = 8,
    OpenBox = 9,
    Coin = 503,
    life = 504,
    UnlimitedLive = 999,
}
