namespace Velkora.Game.Config;

/// <summary>How the player's number is compared with the number in a condition.</summary>
public enum NumOp { Equals, GreaterThan, LessThan, GreaterThanOrEqual, LessThanOrEqual }
