namespace Velkora.Game.App;

/// <summary>The place to ask for permission to track the player, on systems that require it. No desktop system does.</summary>
public sealed class AttPermissionRequest : Component;
