namespace Velkora.Game.LevelFlow;

/// <summary>The coins of a win, on their way out of the journal.</summary>
static class WinCoins
{
    /// <summary>Flies them to the counter, and credits them when the last one has landed.</summary>
    /// <param name="source">Under which they wait in the journal.</param>
    public static void Fly(string source, int amount, Transform from, CoinInfo counter, Action? onLanded)
    {
        var spawner = SpawnerManager.Instance!.GetSpawnerInstance<CoinSpawner>();
        spawner.SetPosition(from.Position);
        spawner.SpawnCoin(amount, counter, onAnimationFinishCallback: () =>
        {
            UserAssistant.ApplyPenddingRewards(source);
            WQAnalytic.LogZEKCoinEarn(WQAnalytic.GamePlacement.Win, amount);
            onLanded?.Invoke();
        });
    }
}
