namespace Velkora.Game.Player;

public sealed class PiggyBankServerData : EventServerData
{
    public int cN;

    public int CoinNumber { get => cN; set => cN = value; }
}
