namespace Velkora.Backend;

/// <summary>A member's request for lives, with the IDs of the players who have given one.</summary>
sealed record LifeRequest(string Id, Player Asker, long AskedAt, List<string> Givers)
{
    public bool IsFull => Givers.Count >= AskLiveReq.MaxLives;
}
