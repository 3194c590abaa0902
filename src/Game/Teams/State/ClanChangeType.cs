namespace Velkora.Game.Teams;

/// <summary>What has changed about the player's team. The one who joins or leaves may be the player or another member.</summary>
public enum ClanChangeType { EditClan, MemberJoin, LeaderChange, MemberLeave, ClanDelete, SendRequest, CancelRequest }
