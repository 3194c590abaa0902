namespace Velkora.Game.Config;

public abstract record RemoteValue(string Key, KeyAssignConfig? Override);

/// <summary>A value that can be changed remotely.</summary>
/// <param name="Default">The value that applies until the server sends another.</param>
/// <param name="Override">The key under which a player can be assigned a value of their own, which takes priority over all others.</param>
public sealed record RemoteValue<T>(string Key, T Default, KeyAssignConfig? Override = null) : RemoteValue(Key, Override);
