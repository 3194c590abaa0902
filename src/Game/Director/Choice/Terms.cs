namespace Velkora.Game.Director;

/// <summary>How far a model has been taken apart.</summary>
public enum AlgorithmPeriod { FirstPeriod, SecondPeriod, ThirdPeriod, ForthPeriod, FinalPeriod = 10 }

/// <summary>The same, by the share of screws alone.</summary>
public enum GameState { Early, Mid, Late }

/// <summary>To which side a choice may give way, when no colour is as hard as it was asked for.</summary>
public enum AlgorithmCompromise { None, Easier, Harder }

/// <summary>A move serves a box that was offered, or does so by a long way round, or not at all.</summary>
public enum MoveType { Good, Sub, Bad }
