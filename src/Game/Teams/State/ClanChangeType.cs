namespace Velkora.Game.Teams;

/// <summary>What has changed about the player's team.</summary>
public enum ClanChangeType { EditClan, MemberJoin, LeaderChange, MemberLeave, ClanDelete, SendRequest, CancelRequest }
