namespace Velkora.Game.Player;

/// <summary>The piggy bank.</summary>
public sealed class PiggyBankServerData : EventServerData
{
    public int cN;

    public int CoinNumber { get => cN; set => cN = value; }
}
