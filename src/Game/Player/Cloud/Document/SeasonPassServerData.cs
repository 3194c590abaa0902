namespace Velkora.Game.Player;

public sealed class SeasonPassServerData : EventServerData
{
    public int kN;
    public int st;
    public string cS = "";
    public bool vA;

    public int KeyNumber { get => kN; set => kN = value; }
    public int Stage { get => st; set => st = value; }

    /// <summary>The numbers of the claimed prizes, first the free and then the golden ones, such as "0.1.4.|0."</summary>
    public string ClaimedSequence { get => cS; set => cS = value; }

    public bool VipActivated { get => vA; set => vA = value; }

    public void UpdateSeasonPassData(int keyNumber, int stage, string claimSequence, bool vipActivated) =>
        (kN, st, cS, vA) = (keyNumber, stage, claimSequence, vipActivated);
}
