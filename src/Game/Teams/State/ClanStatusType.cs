namespace Velkora.Game.Teams;

/// <summary>The player's relation to a team.</summary>
public enum ClanStatusType
{
    Locked,
    WaitingAccept,
    NoClan,

    /// <summary>The player leads the team.</summary>
    IsMyClan,
    IsInClan,

    /// <summary>The player belongs to another team.</summary>
    IsNotMyClan,
}
