namespace Velkora.Game.Config;

/// <summary>
/// Rules for the players that an analytics event is sent for. If one rule allows the event for a player, no other can block it.
/// </summary>
public enum CollectDataBlockType { AllowAll, BlockAll, AllowCampaign, AllowNoneCampaign, AllowUserIAP, AllowNoneUserIAP }
