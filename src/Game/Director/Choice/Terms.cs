namespace Velkora.Game.Director;

/// <summary>How far a model has been taken apart.</summary>
public enum AlgorithmPeriod { FirstPeriod, SecondPeriod, ThirdPeriod, ForthPeriod, FinalPeriod = 10 }

/// <summary>How far a model has been taken apart, judged only by the share of screws left.</summary>
public enum GameState { Early, Mid, Late }

/// <summary>Which way a choice may deviate when no colour is as hard as requested.</summary>
public enum AlgorithmCompromise { None, Easier, Harder }

/// <summary>How a move serves the boxes that were offered: directly, in a roundabout way, or not at all.</summary>
public enum MoveType { Good, Sub, Bad }
