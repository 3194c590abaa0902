namespace Velkora.Game.Teams;

/// <summary>What has changed about the player's team. The member who joins or leaves may be the player or somebody else.</summary>
public enum ClanChangeType { EditClan, MemberJoin, LeaderChange, MemberLeave, ClanDelete, SendRequest, CancelRequest }
