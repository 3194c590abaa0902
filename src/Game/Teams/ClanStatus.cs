namespace Velkora.Game.Teams;

/// <summary>The player's team. There are none yet, so nobody is in one or asks for help.</summary>
public sealed class ClanStatus() : StatusBase(FirebaseRemote.TeamUnlockLevel)
{
    [NotStored] public bool clanJoined;

    /// <summary>How many of the team ask for a life.</summary>
    [NotStored] public int currentHelpCount;

    public static ClanStatus Instance => SecuredDataSave<ClanStatus>.Instance;

    public int ClanId => 0;
    public string ClanName => "";

    [field: NotStored] public Event OnHelpCountChange { get; } = new();
}
