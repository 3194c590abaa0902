namespace Velkora.Game.Tests.Ui;

public sealed class ListTests : IDisposable
{
    readonly RunningGame game = RunningGame.Launch();
    readonly RectTransform screen;
    readonly RankItemManager list;

    public ListTests()
    {
        screen = game.Host.AddScreen();
        list = screen.AddRanking(new RankItemManager { itemTemplate = RankItem.Build }, Place.Fill(40, 300, 40, 300), hasJumpButtons: true);
        game.Step();
    }

    bool IsPinned => list.pinnedCell!.Object.Active;

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_player_s_own_row_is_only_pinned_while_it_lies_below_the_window()
    {
        list.SetData(Entries(100, own: 40));
        Assert.True(IsPinned);
        game.Run(2.1f);
        Assert.False(list.btnTop!.Object.Active);
        game.Tap(list.pinnedCell!.Get<TouchArea>()!);
        game.Run(0.5f);
        Assert.Equal((false, 37, true), (IsPinned, list.scroller!.StartIndex, list.btnTop.Object.Active));
        foreach (var (row, seconds, isPinned) in new[] { (50, 0.5f, false), (20, 0.5f, true), (90, 0, false), (0, 0, true) })
        {
            list.scroller.JumpTo(row, seconds);
            game.Run(0.6f);
            Assert.Equal(isPinned, IsPinned);
        }
        list.ShowLoading(false);
        Assert.Equal((false, true, false), (IsPinned, list.IsEmpty(), list.btnTop.Object.Active));
    }

    [Fact]
    public void A_tap_offers_what_the_row_has_unless_it_is_locked()
    {
        var entries = Entries(3, own: 0);
        entries[0].unlocked = false;
        list.SetData(entries);
        game.Run(0.5f);
        game.Tap(list.Items[0]!.Get<TouchArea>()!);
        Assert.Null(list.GetSelecting<RankItem>());
        game.Tap(list.Items[1]!.Get<TouchArea>()!);
        Assert.Equal([true, false], list.viewBtn!.viewBtns.Select(button => button.Object.IsLive));
        game.Host.Tap(new Vector2(5, 5));
        Assert.Equal((null, false), (list.GetSelecting<RankItem>(), list.viewBtn.isShowing));
    }

    [Fact]
    public void The_panel_opens_downwards_at_a_row_that_begins_in_the_upper_half()
    {
        list.SetData(Entries(9, own: 0));
        game.Run(0.5f);
        foreach (var (row, opensDownwards) in new[] { (1, true), (7, false), (4, true) })
        {
            game.Tap(list.Items[row]!.Get<TouchArea>()!);
            Assert.Equal(opensDownwards, list.viewBtn!.upScreen);
            game.Host.Tap(new Vector2(5, 5));
            game.Run(0.5f);
        }
    }

    [Fact]
    public void The_panel_goes_with_the_row_that_it_points_at()
    {
        Action[] changes = [() => list.SetData(Entries(3, own: 0)), () => list.ShowLoading(true), () => list.Object.Active = false];
        foreach (var change in changes)
        {
            list.SetData(Entries(3, own: 0));
            game.Run(0.5f);
            game.Tap(list.Items[1]!.Get<TouchArea>()!);
            Assert.True(list.viewBtn!.isShowing);
            change();
            Assert.False(list.viewBtn.isShowing);
        }
    }

    [Fact]
    public void A_highlighted_row_that_is_reused_shows_its_next_entry_without_the_highlight()
    {
        var plain = screen.AddList(new WQItemManagerBase { itemTemplate = () => new RankRow().Finish(new WQItemBase()) }, Place.Fill());
        plain.SetData([new()]);
        game.Step();
        game.Runtime.Input.Feed(new PointerEvent(InputState.Mouse, PointerPhase.Move, plain.Items[0]!.Get<TouchArea>()!.WindowCenter));
        game.Step();
        Assert.Equal(1, plain.Items[0]!.itemBgStates[0].State);
        plain.ShowLoading(true);
        game.Step();
        plain.SetData([new()]);
        game.Runtime.Input.Feed(new PointerEvent(InputState.Mouse, PointerPhase.Move, new(-5, -5)));
        game.Step();
        Assert.Equal(0, plain.Items[0]!.itemBgStates[0].State);
    }

    [Fact]
    public void A_delayed_fill_waits_after_each_visible_row_and_allows_no_second_fill()
    {
        var plain = screen.AddColumn().Object.Add(new WQItemManagerBase { itemTemplate = RankItem.Build });
        var entries = Entries(3, own: 0);
        entries[1].isDisable = true;
        List<double> times = [];
        plain.SetData(entries, 0.1f, null, _ => times.Add(game.Runtime.Clock.RealTime));
        plain.SetData(Entries(9, own: 0), 0, null);
        game.Until(() => plain.IsLoaded);
        Assert.Equal([true, false, true], plain.Items.Select(row => row!.Object.Active));
        Assert.InRange(times[1] - times[0], 0.099, 0.12);
        Assert.InRange(times[2] - times[1], 0.01, 0.02);
    }

    [Theory]
    [InlineData(0, false, ChestType.None, 0, 0, ChestType.Golden)]
    [InlineData(2, false, ChestType.None, 1, 1, ChestType.Silver)]
    [InlineData(3, true, ChestType.Legend, 2, 4, ChestType.Legend)]
    [InlineData(57, false, ChestType.None, null, 3, ChestType.Brown)]
    public void A_rank_determines_medal_background_and_chest(int rank, bool isOwn, ChestType given, int? medal, int ground, ChestType chest)
    {
        var row = RankItem.Build();
        row.SetData(new RankItemData { rank = rank, isFocus = isOwn, chestType = given, hasPrize = true, prizeData = [new(), new()] });
        Assert.Equal(medal, row.rankIcon!.Object.Active ? row.rankIcon.State : null);
        Assert.Equal((ground, (int)chest, "Unnamed"), (row.rankItemBG!.State, row.chestItem!.chestIcon.State, row.playerNameTxt!.Text));
    }

    [Fact]
    public void The_player_s_own_chest_pays_once_and_then_only_shows_what_was_in_it()
    {
        var (coins, claims) = (PlayerStatus.Instance.Coin, 0);
        list.RegisterClaimEvent(() => claims++);
        list.SetData(Entries(3, own: 2));
        var own = list.FindCurrentUserItem()!;
        own.SetUserPrizeReady();
        game.Run(0.5f);
        game.Tap(own.chestItem!.Get<Button>()!);
        Assert.Null(ChestPopup.Existing);
        game.Tap(own.chestItem.Get<Button>()!);
        Assert.Equal((coins + 100, 1, 2), (PlayerStatus.Instance.Coin, claims, ChestPopup.Existing!.Cells.Count));
        game.Host.Tap(new Vector2(5, 5));
        game.Run(0.5f);
        Assert.Null(ChestPopup.Existing);
    }

    [Fact]
    public void The_edge_of_the_list_cuts_its_rows_but_not_their_bubbles_and_claimed_prizes()
    {
        list.SetData(Entries(3, own: 0));
        var row = (RankItem)list.Items[0]!;
        row.prizeStateHelper!.ShowConfiguredChestPopup();
        row.chestPrizeSpawner!.SpawnClaimPrize(PrizeID.Coin, 5);
        game.Run(0.3f);
        Assert.NotNull(ClipOf(row));
        Assert.Null(ClipOf(ChestPopup.Existing!));
        Assert.Null(ClipOf(row.Object.GetBelow<ClaimPrizePopup>()!));

        static object? ClipOf(Component part) => ((ILayer)part.Object.GetBelow<Canvas>()!).Clip;
    }

    [Theory]
    [InlineData(700, 1, 0.8333f)]
    [InlineData(100, 1, 0)]
    [InlineData(950, 1, 1)]
    [InlineData(700, 2, 0.75f)]
    [InlineData(100, 0.3f, 1)]
    public void Focus_scrolls_a_point_as_close_to_the_middle_as_possible(float y, float scale, float position)
    {
        var view = screen.Add(Place.Middle(400, 400), new ScrollView());
        view.Content = view.Rect.Add(Place.Top(1000));
        view.Content.LocalScale = new(scale);
        Assert.Equal(position, view.CalculateFocusedScrollPosition(new Vector2(0, y)).Y, 0.001f);
    }

    [Fact]
    public void An_item_glides_to_the_middle_and_with_the_routine_even_during_a_pause()
    {
        var view = screen.Add(Place.Middle(400, 400), new ScrollView());
        view.Content = view.Rect.Add(Place.Top(2000));
        RectTransform near = view.Content.Add(Place.At(0, 600, 400, 100)), far = view.Content.Add(Place.At(0, 1400, 400, 100));
        bool hasArrived = false;
        view.ScrollTo(far.Object, withAnimation: true, 0.3f, () => hasArrived = true);
        game.Until(() => hasArrived);
        Assert.Equal(1250, view.Offset.Y, 0.5f);

        game.Runtime.Clock.Scale = 0;
        game.Runtime.Routines.Start(view.FocusOnItemRoutine(near, speed: 4));
        game.Run(0.1f);
        Assert.InRange(view.Offset.Y, 500, 1200);
        game.Run(0.2f);
        Assert.Equal(450, view.Offset.Y, 0.5f);
    }

    static RankItemData[] Entries(int count, int own) =>
    [
        .. Enumerable.Range(1, count).Select(rank => new RankItemData
        {
            rank = rank,
            id = $"{rank}",
            playerName = "Somebody",
            isFocus = rank == own,
            pinned = rank == own,
            hasPrize = true,
            prizeData = [new(PrizeID.Coin, 100), new(PrizeID.DrillBooster, 1)],
        }),
    ];
}
