namespace Velkora.Game.Events;

/// <summary>The keys of a stage at some moment, and how many prizes waited then.</summary>
public sealed class SeasonPassProgress : ProgressSequence
{
    public int unclaimedCount;
}

/// <summary>How the key bar stood when the player saw it last.</summary>
public sealed class SeasonPassProgressData : ProgressData
{
    public int seasonNumber;
    public bool reachEnd;
}
