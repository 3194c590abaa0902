namespace Velkora.Game.Director;

/// <summary>The type of a level, which determines its difficulty plans.</summary>
public enum LevelType { None, SuperEasy, Easy, Normal, Hard, SuperHard, ExtremeHard }
