namespace Velkora.Game.Player;

/// <summary>The result of a won level. The win popup, the events and their animations all share this object.</summary>
public sealed class Result(int coin, int time = 0, int star = 0)
{
    public LevelMark type;

    /// <summary>The coins won. An ad may multiply them.</summary>
    public int coin = coin;

    public int time = time, star = star;

    /// <summary>The keys and books collected for events. Hard levels multiply both.</summary>
    public int keyCollected, bookCollected;

    public Result() : this(coin: 0) { }
}
