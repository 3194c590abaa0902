using Velkora.Game.Home;

namespace Velkora.Game.Tests.Ui;

public sealed class PrizeSpawnerTests : IDisposable
{
    static readonly PrizeData[] three = [new(PrizeID.Coin, 500), new(PrizeID._1HourLive, 1), new(PrizeID.DrillBooster, 2)];
    static readonly Vector2 middle = new(270, 480);

    readonly RunningGame game = RunningGame.Launch();
    readonly RectTransform screen;
    readonly int coins = PlayerStatus.Instance.Coin;
    int finished;

    public PrizeSpawnerTests()
    {
        screen = game.Host.AddScreen();
        bool isTimeKnown = false; // once it is, the start pays what is waiting in the journal
        AsynDateTime.RunWhenTimeIsKnown(_ => isTimeKnown = true);
        game.Until(() => isTimeKnown);
        game.Step();
    }

    static SpawnerManager Manager => SpawnerManager.Instance!;

    int Gained => PlayerStatus.Instance.Coin - coins;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(1, ChestType.None, 0)]
    [InlineData(3, ChestType.None, 1)]
    [InlineData(1, ChestType.Legend, 2)]
    public void A_chest_opens_at_one_tap_and_is_claimed_at_the_next(int count, ChestType type, int chest)
    {
        var spawner = SpawnerWithPendingRewards();
        spawner.RegisterSpawnFinish(Pay);
        spawner.SpawnChestPrize(three[..count], type);
        Assert.Same(spawner.GetChest(chest), spawner.GetCurrentActiveChest());
        TapAfter(0.2f);
        Assert.Equal(ChestState.Spawned, spawner.chestState);
        TapAfter(1);
        Assert.Equal((ChestState.Opened, false), (spawner.chestState, spawner.ClaimReady));
        TapAfter(2);
        TapAfter(0);
        AssertOver(times: 1, gained: 500);
    }

    [Fact]
    public void On_the_home_screen_each_prize_lands_at_its_own_place()
    {
        var home = game.GoHome();
        home.StopUpdateUI(UIInfoID.Lives, true);
        SpawnerWithPendingRewards().SpawnPrizeOneTime(three, Pay);
        game.Until(() => finished > 0);
        Assert.Equal((coins + 500, false), (home.coinInfo.coinNum, home.lifeInfo.StopUpdate));
        AssertOver(times: 1, gained: 500);
    }

    [Theory]
    [InlineData(MenuTabID.Shop)]
    [InlineData(MenuTabID.Home)]
    [InlineData(MenuTabID.Leaderboard)]
    [InlineData(MenuTabID.Team)]
    public void Whatever_page_is_open_no_prize_flies_to_another(MenuTabID tab)
    {
        game.GoHome().ActiveMenuTab(tab);
        game.Run(1);
        SpawnerWithPendingRewards().SpawnPrizeOneTime(three, Pay);
        for (; finished == 0; game.Step())
            Assert.All(Manager.Object.AllBelow<Image>(), image => Assert.InRange(image.WindowCenter.X, -100, 640));
        Assert.Equal((1, 500), (finished, Gained));
    }

    [Fact]
    public void Without_prizes_nothing_is_blocked_and_nobody_is_notified()
    {
        Spawner().SpawnPrizes([], Pay);
        Spawner().SpawnPrizeOneTime([], Pay);
        var chest = Spawner();
        chest.RegisterSpawnFinish(Pay);
        chest.SpawnChestPrize([]);
        AssertOver(times: 0, gained: 0);
    }

    [Fact]
    public void The_end_of_one_presentation_can_start_the_next()
    {
        PrizeSpawner? second = null;
        SpawnerWithPendingRewards().SpawnPrizeOneTime(three, () =>
        {
            Pay();
            second = SpawnerWithPendingRewards();
            second.SetTitleText("Well done!");
            second.SpawnPrizes(three, Pay);
        });
        game.Until(() => second is { ClaimReady: true });
        Assert.Equal(("Well done!", 3), (second!.titleTxt.Text, second.Object.AllBelow<SpawnPrize>().Count()));
        Project.OnRewardAdsSuccess.Invoke(AdLocation.RewardX2);
        TapAfter(0);
        AssertOver(times: 2, gained: 1500);
        Assert.Equal("You have claimed", second.titleTxt.Text);
    }

    [Fact]
    public void Prizes_that_wait_for_a_tap_are_not_labelled_as_claimed()
    {
        var spawner = Spawner();
        spawner.SpawnPrizes(three);
        game.Until(() => spawner.ClaimReady);
        Assert.Equal(("Congratulations!", "Tap to Claim!"), (spawner.titleTxt.Text, spawner.helpTxt.Text));
    }

    [Fact]
    public void A_change_of_scene_leaves_the_prizes_in_the_journal_and_the_spawner_as_new()
    {
        var spawner = SpawnerWithPendingRewards();
        spawner.RegisterSpawnFinish(Pay);
        game.Runtime.Scenes.Register(nameof(SceneName.MenuScene), _ => { });
        SceneLoader.Instance!.LoadScene(SceneName.MenuScene, SceneLoader.Instance.OnSceneLoadReadyEvent);
        spawner.SpawnChestPrize(three);
        AssertOver(times: 0, gained: 0);
        UserAssistant.CheckPenddingRewards();
        Spawner().SpawnPrizes(three, Pay);
        TapAfter(2);
        AssertOver(times: 1, gained: 500);
    }

    [Theory]
    [InlineData(0, false, 0)]
    [InlineData(3, false, 3)]
    [InlineData(3, true, 0)]
    public void An_events_items_end_once_however_many_land(int number, bool skips, int lands)
    {
        int landed = 0;
        UserAssistant.AddPenddingRewards("Test", three);
        var spawner = Manager.GetSpawnerInstance<EventItemSpawner>();
        spawner.SetPositionAndTarget(screen.Position, screen.Add(Place.Top(100)));
        spawner.SpawnEventItem(EventItemID.Key, number, 0, 0.8f, () => landed++, Pay);
        game.Run(0.55f);
        if (skips) Manager.SkipClaimSpawner();
        AssertOver(times: 1, gained: 500);
        Assert.Equal((lands, 0), (landed, spawner.spawnTransform.Children.Count));
    }

    [Fact]
    public void A_book_blocks_until_it_lands_and_claimed_prizes_pop_up_during_a_pause()
    {
        Manager.GetSpawnerInstance<BookSpawner>().Spawn(StageSpawnItemId.Book, 4, Pay);
        Assert.True(Manager.blockRaycastObj.Active);
        AssertOver(times: 1, gained: 0);

        game.Runtime.Clock.Scale = 0;
        screen.AddClaimSpawner().SpawnClaimPrize(three, Pay);
        game.Run(0.3f);
        Assert.Equal(["500", "1h"], screen.Object.AllBelow<ClaimPrizePopup>().Select(popup => popup.numberTxt.Text));
        AssertOver(times: 2, gained: 0);
        Assert.Null(screen.Object.GetBelow<ClaimPrizePopup>(includeInactive: true));
    }

    [Theory]
    [InlineData(PrizeID.Coin, 250, "+250", "x250", false)]
    [InlineData(PrizeID._1HourLive, 1, "1h", "1h", true)]
    [InlineData(PrizeID._1HourLive, 5400, "1.5h", "1h", true)]
    [InlineData(PrizeID._30MinuteCoinDouble, 0, "30m", "30m", false)]
    [InlineData(PrizeID.WoodenChest, 4, "x1", "x4", false)]
    public void A_prize_shows_its_amount(PrizeID id, int amount, string shown, string inRow, bool isInfinite)
    {
        var entry = new PrizeItemData { prizeID = id, prizeNum = amount };
        var prize = screen.AddPrize(100);
        prize.SetData(entry);
        Assert.Equal((shown, inRow, isInfinite), (prize.prizeNumTxts[0].Text, entry.GetNumberText(), PrizeValue.IsInfinite(id)));
    }

    static PrizeSpawner Spawner() => Manager.GetSpawnerInstance<PrizeSpawner>();

    static PrizeSpawner SpawnerWithPendingRewards()
    {
        UserAssistant.AddPenddingRewards("Test", three);
        return Spawner();
    }

    void Pay()
    {
        finished++;
        UserAssistant.ApplyPenddingRewards("Test");
    }

    void TapAfter(float seconds)
    {
        game.Run(seconds);
        game.Host.Tap(middle);
    }

    void AssertOver(int times, int gained)
    {
        game.Run(3);
        Assert.Equal((times, gained, false), (finished, Gained, Manager.IsSpawning));
        Assert.Empty(game.Runtime.Pointers.At(middle));
    }
}
