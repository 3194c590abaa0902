namespace Velkora.Game.App;

/// <summary>Where a system that wants the player's leave for tracking would be asked for it. No desktop does.</summary>
public sealed class AttPermissionRequest : Component;
