namespace Velkora.Game.Ui;

/// <summary>The kinds of spawners, each named after its class. There is no class for StarSpawner.</summary>
public enum SpawnerID { CoinSpawner, EventItemSpawner, BookSpawner, PrizeSpawner, StarSpawner }
