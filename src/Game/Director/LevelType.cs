namespace Velkora.Game.Director;

/// <summary>The kind of a level, by which its difficulty plans are found.</summary>
public enum LevelType { None, SuperEasy, Easy, Normal, Hard, SuperHard, ExtremeHard }
