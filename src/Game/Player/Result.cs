namespace Velkora.Game.Player;

/// <summary>What a won level has brought. The win popup, the events and their shows all share this one object.</summary>
public sealed class Result(int coin, int time = 0, int star = 0)
{
    public LevelMark type;

    /// <summary>An ad may multiply them.</summary>
    public int coin = coin;

    public int time = time, star = star;

    /// <summary>What the events collect. A hard level multiplies both.</summary>
    public int keyCollected, bookCollected;

    public Result() : this(coin: 0) { }
}
