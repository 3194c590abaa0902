namespace Velkora.Game.Director;

/// <summary>How the colours of new boxes are chosen in one attempt at a level.</summary>
public enum Difficulty { None, SuperHard, Hard, Normal, Easy, Win, EarlyLevel }

/// <summary>How many percent of the screws are left when a planned loss begins. Only the values count, not the names.</summary>
public enum HardProgress { None = 0, _99 = 25, _80 = 40, _70 = 60, _60 = 70 }
