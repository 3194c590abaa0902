namespace Velkora.Game.Config;

public abstract record RemoteValue(string Key, KeyAssignConfig? Override);

/// <summary>A value that can be changed from afar.</summary>
/// <param name="Default">What holds until a server says otherwise.</param>
/// <param name="Override">Under which key a player can be assigned a value of their own, which comes before all others.</param>
public sealed record RemoteValue<T>(string Key, T Default, KeyAssignConfig? Override = null) : RemoteValue(Key, Override);
