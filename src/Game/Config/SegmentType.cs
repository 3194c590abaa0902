namespace Velkora.Game.Config;

/// <summary>How hard the game should be for a player.</summary>
public enum SegmentType { None, Easy, Normal, Hard }
