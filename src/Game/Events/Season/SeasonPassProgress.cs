namespace Velkora.Game.Events;

/// <summary>A snapshot of a stage's keys, and of the number of prizes waiting at the time.</summary>
public sealed class SeasonPassProgress : ProgressSequence
{
    public int unclaimedCount;
}

/// <summary>The state of the key bar when the player last saw it.</summary>
public sealed class SeasonPassProgressData : ProgressData
{
    public int seasonNumber;
    public bool reachEnd;
}
