using Velkora.Game.Board;
using Velkora.Game.Events;
using Velkora.Game.Tests.Player;

namespace Velkora.Game.Tests.Events;

/// <summary>The first stages take 100 books each, and give 30 coins, lives, 50 coins and a magnet. The last takes 400.</summary>
public sealed class BookTests : IDisposable
{
    const int AllBooks = 5800;

    readonly RunningGame game = RunningGame.Start(level: 2, coins: 0);

    static BookOfTreasureStatus Book => BookOfTreasureStatus.Instance;
    static PlayerStatus Player => PlayerStatus.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_book_only_collects_the_screws_of_a_win_after_it_has_started_and_until_it_is_full()
    {
        int screws = ScrewGameManager.Instance!.initialScrewCnt;
        Assert.Equal((screws, 0), (Win(), Book.AcquiredNumber));
        Start(books: 0);
        Assert.Equal((screws, screws), (Win(), Book.AcquiredNumber));
        Book.AcquiredNumber = AllBooks + 50;
        Assert.Equal((0, 22, 400), (Win(), Book.currentStage, Book.AcquiredNumber));
        Book.StartFromCalendar();
        Assert.Equal((0, 0, 100), (Book.currentStage, Book.AcquiredNumber, Book.NumberRequired));

        static int Win()
        {
            var result = new Result();
            EventGameResultHandler.OnWinLevel(result);
            return result.bookCollected;
        }
    }

    [Theory]
    [InlineData(5, 40, "45/100", 0)]
    [InlineData(5, 300, "5/100", 80)]
    [InlineData(AllBooks - 10, 30, "400/400", 500)]
    public void The_books_fill_the_bar_and_the_prizes_are_paid_once_after_they_were_presented(int before, int books, string bar, int coins)
    {
        Start(before);
        Book.AcquiredNumber += books;
        SequenceManager.Instance.StartSequence(new BookOfTreasureClaimSeqAction(1, books));
        game.Until(() => game.Shows<BookOfTreasureClaimPopup>());
        if (coins > 0)
        {
            game.Until(() => SpawnerManager.Instance!.RunningSpawners.Any(spawner => spawner is PrizeSpawner { ClaimReady: true }));
            Assert.Equal(0, Player.Coin);
            game.Host.Tap(new Vector2(270, 800));
        }
        game.Until(() => !SequenceManager.Instance.IsPlayingSequence);
        Assert.Equal((bar, coins), (BookOfTreasureClaimPopup.Existing!.bookInfo.progressCtrl.valueTxt!.Text, Player.Coin));
        game.Restart();
        Assert.Equal(coins, Player.Coin);
    }

    [Fact]
    public void Prizes_that_were_never_presented_are_paid_with_the_next_books_or_at_the_next_start_and_the_cloud_keeps_the_stage()
    {
        Start(books: 0);
        Book.AcquiredNumber += 100;
        Book.AcquiredNumber += 230;
        Assert.Equal(30, Player.Coin);
        game.Restart();
        Assert.Equal(80, Player.Coin);
        game.Restart(arrange: CloudSaveTests.KeepOnlyTheAccount);
        Assert.Equal((80, true, 3, 30), (Player.Coin, Book.HasJoined, Book.currentStage, Book.AcquiredNumber));
    }

    [Fact]
    public void The_page_lists_the_stages_and_its_rules_popup_starts_a_level()
    {
        Start(books: 2110);
        game.GoHome();
        BookOfTreasureInfo.ShowBookOfTreasure();
        game.Run(1);
        var page = BookOfTreasurePopup.Existing!;
        var states = page.bookManager.Datas.Cast<BoTItemData>().Select(stage => stage.prizeData.prizeState);
        Assert.Equal([.. Enumerable.Repeat(PrizeState.Claimed, 11), .. Enumerable.Repeat(PrizeState.Locked, 11)], states);
        Assert.Equal(10, page.bookManager.CurrentStage);

        var chest = page.bookManager.Items.Cast<BoTItem>().Single(row => row.Index == 11).prizeItem.chestButton!;
        game.Tap(chest);
        Assert.Equal(2, ChestPopup.Existing!.Cells.Count);
        game.Tap(page.btnInfo!);
        game.Run(0.5f);
        Assert.Equal("90", BookOfTreasureStartPopup.Existing!.txtDescriptChangeL!.replaceValueFirst);
        game.Tap("startlv_popup_button_play");
        game.Until(() => SceneLoader.Instance!.IsGameScene);
    }

    /// <summary>Starts the event with this many books, but without the coins that they have brought.</summary>
    static void Start(int books)
    {
        Book.UnLockEvent();
        Book.StartFromCalendar();
        Book.AcquiredNumber = books;
        Book.ResetLastProgress();
        Player.SetCoin("Test", 0);
    }
}
