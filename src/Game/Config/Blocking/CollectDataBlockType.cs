namespace Velkora.Game.Config;

/// <summary>Rules for an analytics event: whom it is sent for. Whoever it is allowed for is not blocked.</summary>
public enum CollectDataBlockType { AllowAll, BlockAll, AllowCampaign, AllowNoneCampaign, AllowUserIAP, AllowNoneUserIAP }
