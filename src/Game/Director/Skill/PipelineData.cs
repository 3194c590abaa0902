namespace Velkora.Game.Director;

/// <summary>One attempt at a level, and the help that the player used.</summary>
public sealed class PipelineData(int thangDam, int thuaDam, Difficulty difficulty, int boxUsed, int reviveUsed, int boosterUsed)
{
    const int Revive_Use_Ratio = 1, Revive_From2nd_Use_Ratio = 2, Box_Use_Ratio = 1, Box_From2nd_Use_Ratio = 2, Boosters_Use_Ratio = 1;

    /// <summary><c>thangDam</c> is 1 if the attempt was won, and <c>thuaDam</c> is 1 if it was lost or given up.</summary>
    public int thangDam = thangDam, thuaDam = thuaDam;

    /// <summary>The difficulty at the start of the attempt.</summary>
    public Difficulty difficulty = difficulty;

    public int boxUsed = boxUsed, reviveUsed = reviveUsed, boosterUsed = boosterUsed;

    public PipelineData() : this(0, 0, Difficulty.None, 0, 0, 0) { }

    public bool IsWon => thangDam > 0;
    public bool IsLost => thuaDam > 0;

    public int SupportPoint =>
        boosterUsed * Boosters_Use_Ratio
        + Points(reviveUsed, Revive_Use_Ratio, Revive_From2nd_Use_Ratio)
        + Points(boxUsed, Box_Use_Ratio, Box_From2nd_Use_Ratio);

    static int Points(int count, int first, int further) => Math.Min(count, 1) * first + Math.Max(count - 1, 0) * further;
}
