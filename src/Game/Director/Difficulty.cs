namespace Velkora.Game.Director;

/// <summary>How hard an attempt at a level is. This decides how the colours of new boxes are chosen.</summary>
public enum Difficulty { None, SuperHard, Hard, Normal, Easy, Win, EarlyLevel }

/// <summary>The percentage of screws that are left when a planned loss begins. Only the values count; the names don't match them.</summary>
public enum HardProgress { None = 0, _99 = 25, _80 = 40, _70 = 60, _60 = 70 }
