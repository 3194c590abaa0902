using Velkora.Game.Home;

namespace Velkora.Game.Events;

/// <summary>
/// Pays what the player claims, over the whole screen. The prizes wait in the journal until that show ends; while another
/// one runs they are paid at once.
/// </summary>
static class PrizePresenter
{
    /// <param name="markClaimed">It is kept in one step with the prizes.</param>
    public static void Give(PrizeData prize, string source, Action markClaimed)
    {
        if (StorePrizes([prize], source, markClaimed) is { } spawner) spawner.SpawnPrize(prize, () => UserAssistant.ApplyPenddingRewards(source));
    }

    /// <inheritdoc cref="Give"/>
    public static void GiveChest(PrizeData[] prizes, ChestType chest, string source, Action? markClaimed = null)
    {
        if (StorePrizes(prizes, source, markClaimed) is not { } spawner) return;
        spawner.RegisterSpawnFinish(() => UserAssistant.ApplyPenddingRewards(source));
        spawner.SpawnChestPrize(prizes, chest);
    }

    /// <summary>
    /// Only shows them. The caller pays them right after this, not before: the counters at home must stand still by then.
    /// </summary>
    /// <param name="chest">Without one, more prizes come in a finer chest.</param>
    public static void ShowChest(PrizeData[] prizes, ChestType chest = ChestType.None)
    {
        var show = SpawnerManager.Instance!.GetSpawnerInstance<PrizeSpawner>();
        HoldCounters();
        show.RegisterSpawnFinish(ReleaseCounters);
        show.SpawnChestPrize(prizes, chest);
    }

    /// <summary>For prizes that are paid before they fly: the counters at home stand still until coins and lives land.</summary>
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

    /// <summary>Answers who shows them, unless they are paid already.</summary>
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
