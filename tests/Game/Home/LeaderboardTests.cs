using Velkora.Game.Events;
using Velkora.Game.Home;
using Velkora.Game.Teams;

namespace Velkora.Game.Tests.Home;

public sealed class LeaderboardTests : IDisposable
{
    readonly RunningGame game = RunningGame.Start(3, coins: 0, arrange: host => host.SetRemote("weekly_leaderboard_unlock_level", 2));

    public LeaderboardTests() => game.UntilOnline();

    static WeeklyLeaderboardStatus Week => WeeklyLeaderboardStatus.Instance;

    /// <summary>Whether the tab shows that a prize is waiting.</summary>
    static bool IsMarked => HomeManager.Instance!.menuItem.menuItems[(int)MenuTabID.Leaderboard].Object.Get<WeeklyPrizeMark>()!.Dot.Active;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("to its end")]
    [InlineData("until the game ends")]
    [InlineData("until the game ends for weeks")]
    [InlineData("until the scene ends")]
    public void The_weeks_prize_is_paid_once_however_long_it_is_shown(string shown)
    {
        var page = Open();
        Week.Score = 500;
        game.PassTime(TimeSpan.FromDays(5));
        Assert.Equal(("#1", true), (page.weeklyHeader.Rank.Text, IsMarked));
        game.Tap("home_text_evntState_claim");
        Assert.False(IsMarked);
        page.ClaimPrizeWeeklyLeaderboard();
        var show = (PrizeSpawner)SpawnerManager.Instance!.RunningSpawners.Single();
        game.Until(() => show.ClaimReady);
        show.OnContinueClick();
        game.Run(shown == "to its end" ? 5 : 0.3f);
        if (shown.StartsWith("until the game ends")) game.Restart(after: TimeSpan.FromDays(shown.EndsWith("weeks") ? 20 : 0));
        if (shown != "to its end") page = Open();

        game.Until(() => Week.HasJoined);
        page.ClaimPrizeWeeklyLeaderboard();
        Assert.Equal((1000, 0), (PlayerStatus.Instance.Coin, Week.Score));
        game.Restart();
        Assert.Equal(1000, PlayerStatus.Instance.Coin);
    }

    [Fact]
    public void The_board_introduces_itself_once_at_its_level_and_counts_wins_from_then_on()
    {
        game.Restart(arrange: host => host.SetRemote("weekly_leaderboard_unlock_level", 5));
        game.UntilOnline();
        Assert.Equal((MenuTabID.Home, 0), WinAndGoHome(level: 4));
        PlayerStatus.Instance.SetLevel(5);
        var home = game.GoHome();
        game.Until(() => home.menuItem.ShowingTab == MenuTabID.Leaderboard && Week.HasJoined);
        Assert.Equal((MenuTabID.Home, 1), WinAndGoHome(level: 5));

        (MenuTabID, int) WinAndGoHome(int level)
        {
            PlayerStatus.Instance.SetLevel(level);
            EventGameResultHandler.OnWinLevel(new Result());
            var bar = game.GoHome().menuItem;
            game.Run(2);
            return (bar.ShowingTab, Week.Score);
        }
    }

    [Fact]
    public void A_week_without_a_prize_leads_on_to_the_next()
    {
        var page = Open();
        game.PassTime(TimeSpan.FromDays(5));
        Assert.Equal(("#10", false), (page.weeklyHeader.Rank.Text, page.weeklyHeader.Prize.Object.Active));
        game.Tap("start_popup_button_continue");
        game.Until(() => Week.HasJoined && !page.weeklyHeader.Claim.Object.IsLive && !page.playerWeeklyRankManager.IsEmpty());
        Assert.Equal(0, PlayerStatus.Instance.Coin);
    }

    [Theory]
    [InlineData("leaderboard_button_weekly")]
    [InlineData("leaderboard_button_world")]
    [InlineData("leaderboard_button_country")]
    public void A_list_says_when_the_backend_is_away_comes_back_with_it_and_leads_to_profiles(string tab)
    {
        game.GoHome();
        game.Backend.Stop();
        var page = Open();
        game.Tap(tab);
        var list = page.Object.AllBelow<UIPlayerRankManager>().Single();
        game.Until(() => list.failureNotice!.Active && !list.loadingIcon!.Active, seconds: 6);
        game.Backend.Start();
        game.Until(() => !list.IsEmpty(), seconds: 90);
        Assert.False(list.failureNotice!.Active);

        game.Run(2);
        var row = list.scroller!.Shown[1];
        game.Tap(row.Get<TouchArea>()!);
        game.Tap("rank_button_viewplayer");
        var profile = game.Await<PlayerInfoPopup>();
        Assert.Contains(profile.card.Name.Text, row.Object.AllBelow<Label>().Select(label => label.Text));
    }

    [Fact]
    public void A_player_who_is_not_among_the_best_sees_their_own_rank_below_them()
    {
        var list = Open().playerGlobalRankManager;
        game.Tap("leaderboard_button_world");
        game.Run(1);
        var own = Assert.Single(list.Datas.OfType<PlayerRankItemData>(), row => row.IsCurrentUser);
        Assert.Equal((100, 3, true), (own.itemIndex, own.level, own.pinned));
        Assert.InRange(own.rank, 200, 301);
        Assert.Same(list.scroller, list.btnBot!.Object.GetAbove<ScrollView>()); // so that the wheel scrolls the list
        var middle = list.scroller!.WindowCenter;
        game.Drag(middle, middle - new Vector2(0, 200));
        game.Tap(list.btnBot); // while the rows are still gliding
        game.Run(1.1f);
        Assert.Equal(own.itemIndex, list.scroller.EndIndex);
    }

    [Theory]
    [InlineData(3, 2)]
    [InlineData(4, 4)]
    public void The_players_row_has_a_look_of_its_own_only_below_the_first_three(int rank, int look)
    {
        var list = Open().playerGlobalRankManager;
        game.Tap("leaderboard_button_world");
        game.Run(1);
        list.SetData([new PlayerRankItemData { rank = rank, id = PlayerStatus.Instance.Id }]);
        var background = ((UIPlayerRankItem)list.Items[0]!).Parts.Background;
        Assert.Equal(background.sprites[look], ((Shape)background.image).Look);
    }

    [Fact]
    public void The_world_ranking_is_kept_until_the_player_changes()
    {
        Open();
        Assert.Equal([1, 1, 2], new[] { RequestsAfterVisit(), RequestsAfterVisit(), RequestsAfterVisit(newName: "Ann") });

        int RequestsAfterVisit(string? newName = null)
        {
            if (newName != null) PlayerStatus.Instance.PlayerName = newName;
            game.Tap("leaderboard_button_world");
            game.Run(1);
            return game.Host.Http.Sockets[^1].Sent.Count(frame => frame.Contains("\"c\":\"4\""));
        }
    }

    [Fact]
    public void Lists_from_the_backend_show_a_lock_and_send_no_request_when_they_are_switched_off()
    {
        game.Restart(arrange: host =>
        {
            host.SetRemote("weekly_leaderboard_unlock_level", 2);
            host.SetRemote("FeatureUnlockConfig", """{"cl":[{"id":2,"u":false}]}""");
        });
        game.UntilOnline();
        var page = Open();
        Assert.False(page.playerWeeklyRankManager.IsEmpty());
        game.Tap("leaderboard_button_world");
        AssertLocked(page.playerGlobalRankManager);
        page.tabs.ActiveDefaultTab((int)MenuLeaderboard.MenuTab.Clan);
        AssertLocked(page.clanGlobalRankManager);
        Assert.DoesNotContain(game.Host.Http.Sockets[^1].Sent, frame => frame.Contains("\"c\":\"4\"") || frame.Contains("\"c\":\"ac\""));

        void AssertLocked(OnlineRanking list)
        {
            game.Run(1);
            Assert.False(list.Object.IsLive);
            Assert.Contains(game.Texts(), text => text.key == "info_popup_text_title_commingsoon");
        }
    }

    [Theory]
    [InlineData("", "Unnamed")]
    [InlineData("\n\t\0", "Unnamed")]
    [InlineData("<b>{0}</b>", "<b>{0}</b>")]
    [InlineData("empty", "empty")]
    [InlineData("Two\r\nli\u2028nes", "Twolines")]
    [InlineData("WWWWWWWWWWWWWW😀 and so on, and on, and on", "WWWWWWWWWWWWWW😀")]
    public void Strangers_names_are_plain_text_within_their_rows(string name, string expected)
    {
        var page = Open();
        page.playerWeeklyRankManager.SetData([new RankItemData { rank = 1, playerName = name, clanName = name + name, hasPrize = true }]);
        AssertShown(page.playerWeeklyRankManager.podium.Names[0]);
        AssertShown(((RankItem)page.playerWeeklyRankManager.Items[0]!).playerNameTxt!);
        game.Tap("leaderboard_button_world");
        game.Run(1);
        page.playerGlobalRankManager.SetData([new PlayerRankItemData { rank = 1, playerName = name }]);
        AssertShown(((UIPlayerRankItem)page.playerGlobalRankManager.Items[0]!).Parts.Name);

        void AssertShown(Label label)
        {
            game.Step();
            Assert.Equal(expected, label.Text);
            Assert.InRange(Math.Max(label.Overflow.Left, label.Overflow.Right), float.MinValue, 16); // room for the outline
            Assert.InRange(label.Rect.Size.X, 0, 520);
        }
    }

    MenuLeaderboard Open()
    {
        var home = game.GoHome();
        home.ActiveMenuTab(MenuTabID.Leaderboard);
        game.Run(1);
        return (MenuLeaderboard)home.menuItem.GetMenuPage(MenuTabID.Leaderboard)!;
    }
}
