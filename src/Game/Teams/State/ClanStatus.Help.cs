namespace Velkora.Game.Teams;

/// <summary>Lives between team mates. Nobody asks for any yet.</summary>
partial class ClanStatus
{
    /// <summary>How many of the team ask for a life.</summary>
    [NotStored] public int currentHelpCount;

    [field: NotStored] public Event OnHelpCountChange { get; } = new();

    public void FetchAskLive() { }

    void LoadHelp() { }
}
