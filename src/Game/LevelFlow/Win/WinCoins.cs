namespace Velkora.Game.LevelFlow;

/// <summary>Pays out the coins of a win, which are among the pending rewards until then.</summary>
static class WinCoins
{
    /// <summary>Makes the coins fly to the counter, and credits them when the last one has landed.</summary>
    /// <param name="source">The name under which the coins are stored among the pending rewards.</param>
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
