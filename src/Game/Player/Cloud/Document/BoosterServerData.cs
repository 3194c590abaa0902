namespace Velkora.Game.Player;

/// <summary>How many of each booster the player owns. The names predate today's boosters.</summary>
public sealed class BoosterServerData
{
    public int ha;
    public int f;
    public int aG;
    public int aM;
    public int p;

    /// <summary>The number of drills.</summary>
    public int HammerNumber { get => ha; set => ha = value; }

    /// <summary>The number of brooms.</summary>
    public int FreezeTimeNumber { get => f; set => f = value; }

    /// <summary>The number of magnets.</summary>
    public int AddGridNumber { get => aG; set => aG = value; }

    /// <summary>The number of hammers.</summary>
    public int AddMoveDirectionNumber { get => aM; set => aM = value; }

    public int PowerUpProgress { get => p; set => p = value; }

    public void UpdatePowerUpData(int hammer, int freezeTime, int addGrid, int addMoveDirection, int powerup) =>
        (ha, f, aG, aM, p) = (hammer, freezeTime, addGrid, addMoveDirection, powerup);
}
