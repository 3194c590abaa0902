namespace Velkora.Game.Config;

/// <summary>How the player's number stands to that of a condition.</summary>
public enum NumOp { Equals, GreaterThan, LessThan, GreaterThanOrEqual, LessThanOrEqual }
