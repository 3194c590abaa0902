namespace Velkora.Game.Teams;

/// <summary>How the player stands to a team.</summary>
public enum ClanStatusType
{
    Locked,
    WaitingAccept,
    NoClan,

    /// <summary>The player leads it.</summary>
    IsMyClan,
    IsInClan,

    /// <summary>The player belongs to another.</summary>
    IsNotMyClan,
}
