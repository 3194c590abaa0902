namespace Velkora.Game.Ui;

/// <summary>The ways in which rewards are shown. Each bears the name of its class; stars have none.</summary>
public enum SpawnerID { CoinSpawner, EventItemSpawner, BookSpawner, PrizeSpawner, StarSpawner }
