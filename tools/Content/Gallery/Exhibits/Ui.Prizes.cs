namespace Velkora.Content.Gallery;

// Prizes on their way to the player.
static partial class UiExhibits
{
    static readonly PrizeData[] prizes =
    [
        new(PrizeID.Coin, 500), new(PrizeID._1HourLive, 1), new(PrizeID.DrillBooster, 2), new(PrizeID.MagnetBooster, 1),
        new(PrizeID.HammerBooster, 3), new(PrizeID.BroomBooster, 2), new(PrizeID._30MinuteCoinDouble, 1),
        new(PrizeID._15MinuteRocket, 1), new(PrizeID.SilverChest, 1),
    ];

    [Exhibit("prizes-1", 1), Exhibit("prizes-2", 2), Exhibit("prizes", 3), Exhibit("prizes-4", 4), Exhibit("prizes-5", 5)]
    [Exhibit("prizes-6", 6), Exhibit("prizes-7", 7), Exhibit("prizes-8", 8), Exhibit("prizes-9", 9)]
    public static void Prizes(Stand stand, int count)
    {
        var spawner = Presentation(stand);
        spawner.SpawnPrizes(prizes[..count]);
        stand.Game.Until(() => spawner.ClaimReady);
    }

    [Exhibit("chest-closed")]
    public static void ClosedChest(Stand stand)
    {
        Presentation(stand).SpawnChestPrize(prizes[..3], ChestType.Golden);
        stand.Delay = 1.05f;
    }

    [Exhibit("chest-open-1", 1), Exhibit("chest-open-2", 2), Exhibit("chest-open", 3), Exhibit("chest-open-4", 4)]
    [Exhibit("chest-open-5", 5), Exhibit("chest-open-6", 6), Exhibit("chest-open-7", 7), Exhibit("chest-open-8", 8)]
    [Exhibit("chest-open-9", 9)]
    public static void OpenChest(Stand stand, int count)
    {
        var spawner = Presentation(stand);
        spawner.SpawnChestPrize(prizes[..count], count == 3 ? ChestType.Golden : ChestType.None);
        stand.Game.Run(1);
        spawner.OnContinueClick();
        stand.Game.Until(() => spawner.ClaimReady);
        stand.Delay = 0.4f; // while the confetti is still flying
    }

    [Exhibit("small-rewards")]
    public static void SmallRewards(Stand stand)
    {
        var page = stand.AddPage();
        var icon = page.AddPicture("league", 180, Place.At(60, 120, 180, 180)).Transform;
        stand.Game.Step();
        var cups = SpawnerManager.Instance!.GetSpawnerInstance<EventItemSpawner>();
        cups.SetPositionAndTarget(page.ToWorld(new(0, 400, 0)), icon);
        cups.SpawnEventItem(EventItemID.Cup, 5, 25, 0.8f, null, null);
        var book = SpawnerManager.Instance.GetSpawnerInstance<BookSpawner>();
        book.SetPositionAndTarget(page.Position, icon);
        book.Spawn(StageSpawnItemId.Book, 12, null);
        page.AddClaimSpawner(Place.Bottom(400, 100, 200, 100)).SpawnClaimPrize(prizes[..3], null);
        stand.Delay = 0.6f;
    }

    [Exhibit("logo")]
    public static void GameLogo(Stand stand)
    {
        stand.Start();
        PopupManager.CreateNewInstance<GameLogoPopup>(PopupID.GameLogoPopup)!.Show(onFinished: null);
        stand.Delay = 0.8f;
    }

    static PrizeSpawner Presentation(Stand stand)
    {
        stand.AddPage();
        var spawner = SpawnerManager.Instance!.GetSpawnerInstance<PrizeSpawner>();
        spawner.SetTitleText(PrizeSpawner.Congratulations);
        return spawner;
    }
}
