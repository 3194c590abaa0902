using Velkora.Game.Home;

namespace Velkora.Game.Events;

/// <summary>
/// Presents claimed prizes over the whole screen and pays them out. Until the presentation ends, they are among the
/// pending rewards. If another one is already running, they are paid out at once and not presented.
/// </summary>
static class PrizePresenter
{
    /// <param name="markClaimed">Marks the prize as claimed. This is saved in the same transaction as the prize.</param>
    public static void Give(PrizeData prize, string source, Action markClaimed)
    {
        if (StorePrizes([prize], source, markClaimed) is { } spawner)
            spawner.SpawnPrize(prize, () => UserAssistant.ApplyPenddingRewards(source));
    }

    /// <inheritdoc cref="Give"/>
    public static void GiveChest(PrizeData[] prizes, ChestType chest, string source, Action? markClaimed = null)
    {
        if (StorePrizes(prizes, source, markClaimed) is not { } spawner) return;
        spawner.RegisterSpawnFinish(() => UserAssistant.ApplyPenddingRewards(source));
        spawner.SpawnChestPrize(prizes, chest);
    }

    /// <summary>
    /// Presents prizes without paying them out. The caller must do that right afterwards, not before, because the home screen's
    /// counters have to be frozen first.
    /// </summary>
    /// <param name="chest">The look of the chest. By default, more prizes come in a finer chest.</param>
    public static void ShowChest(PrizeData[] prizes, ChestType chest = ChestType.None)
    {
        var show = SpawnerManager.Instance!.GetSpawnerInstance<PrizeSpawner>();
        HoldCounters();
        show.RegisterSpawnFinish(ReleaseCounters);
        show.SpawnChestPrize(prizes, chest);
    }

    /// <summary>
    /// Freezes the home screen's counters, for prizes that are paid out before they fly. Call <see cref="ReleaseCounters"/> when the
    /// prizes have landed.
    /// </summary>
    public static void HoldCounters() => StopCounters(true);

    public static void ReleaseCounters()
    {
        StopCounters(false);
        HomeManager.Instance?.coinInfo.SetInfo(PlayerStatus.Instance.Coin);
    }

    static void StopCounters(bool areStopped)
    {
        HomeManager.Instance?.StopUpdateUI(UIInfoID.Coin, areStopped);
        HomeManager.Instance?.StopUpdateUI(UIInfoID.Lives, areStopped);
    }

    /// <summary>Stores the prizes. Returns the spawner that will present them, or null if they have already been paid out.</summary>
    static PrizeSpawner? StorePrizes(PrizeData[] prizes, string source, Action? markClaimed)
    {
        var spawners = SpawnerManager.Instance!;
        DataPersistent.RunInTransaction(() =>
        {
            markClaimed?.Invoke();
            if (spawners.IsSpawning) UserAssistant.ClaimPrizes(prizes, source);
            else UserAssistant.AddPenddingRewards(source, prizes);
        });
        return spawners.IsSpawning ? null : spawners.GetSpawnerInstance<PrizeSpawner>();
    }
}
