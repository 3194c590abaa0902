namespace Velkora.Game.Ui;

/// <summary>The kinds of spawners, each named after its class. StarSpawner has none.</summary>
public enum SpawnerID { CoinSpawner, EventItemSpawner, BookSpawner, PrizeSpawner, StarSpawner }
