namespace Velkora.Game.Config;

/// <summary>How hard a level is said to be.</summary>
public enum LevelMark { Normal, Hard, SuperHard }
