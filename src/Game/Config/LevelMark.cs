namespace Velkora.Game.Config;

/// <summary>The difficulty that a level is labelled with.</summary>
public enum LevelMark { Normal, Hard, SuperHard }
