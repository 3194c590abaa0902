namespace Velkora.Game.Director;

/// <summary>How the colours of new boxes are chosen in one attempt at a level.</summary>
public enum Difficulty { None, SuperHard, Hard, Normal, Easy, Win, EarlyLevel }

/// <summary>The share of screws, in percent, below which an attempt may be lost; None is never.</summary>
public enum HardProgress { None = 0, _99 = 25, _80 = 40, _70 = 60, _60 = 70 }
