namespace Velkora.Backend;

/// <summary>A member's ask for lives, with the ids of those who have given one.</summary>
sealed record LifeRequest(string Id, Player Asker, long AskedAt, List<string> Givers)
{
    public bool IsFull => Givers.Count >= AskLiveReq.MaxLives;
}
