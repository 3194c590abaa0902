namespace Velkora.Game.Analytics;

/// <summary>How an attempt at a level ended.</summary>
public enum GameResult { Win, Lose, Quit, None }
