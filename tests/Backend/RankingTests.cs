using System.Runtime.CompilerServices;
using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Velkora.Backend.Tests;

public sealed class RankingTests : IDisposable
{
    readonly TestWorld test = new();

    public void Dispose() => test.Dispose();

    [Fact]
    public void The_world_is_lively_from_the_first_start()
    {
        var players = Enumerable.Range(1, 300).Select(number => test.World.Profiles.Find($"simulated-{number}")!).ToList();
        Assert.Equal((43, 301), (players.Min(player => player.Level), players.Max(player => player.Level)));
        Assert.Equal(100, players.Count(player => player.CountryCode == "de"));
        Assert.Equal(Enumerable.Range(1, 300), players.Select(player => player.Rank).Order());
        Assert.Distinct(players.Select(player => player.Name));
        Assert.DoesNotContain(players, player => player.Name.Contains("Player") || player.Name.Length is 0 or > 14);
    }

    [Theory]
    [InlineData("")]
    [InlineData("de")]
    public void A_leaderboard_shows_the_best_hundred_and_ranks_whoever_reached_a_level_first_higher(string country)
    {
        var (late, early) = (test.Join(level: 5), test.Join(level: 302));
        test.Clock.Advance(TimeSpan.FromMinutes(1));
        late.Send(new PushProfileReq(0, 302, 0));
        early.Send(new PushProfileReq(0, 302, 0));

        var board = late.Ask<ReadLeaderboardResData>(new ReadLeaderboardReq(country));
        Assert.Equal((country, 2, 100), (board.CountryCode, board.Rank, board.Items.Count));
        Assert.Equal([early.Id, late.Id], board.Items.Take(2).Select(row => row.Id));
        Assert.Equal(board.Items.OrderByDescending(row => row.Level), board.Items);
        Assert.All(board.Items, row => Assert.StartsWith(country, row.CountryCode));
        Assert.Equal(0, late.Ask<ReadLeaderboardResData>(new ReadLeaderboardReq("FR")).Rank);
    }

    [Fact]
    public void Ranking_a_country_takes_no_longer_however_many_players_live_elsewhere()
    {
        var (me, store, steps) = (test.Join(level: 5), TestWorld.StoreOf(test.World), 0);
        raw.sqlite3_progress_handler(ConnectionOf(store).Handle, 1, _ => { steps++; return 0; }, null);
        int before = Steps();
        store.Transaction(() =>
        {
            for (int number = 0; number < 2000; number++)
                store.Run($"INSERT INTO players (id, name, country, level) VALUES ({$"{number}"}, 'Ann', 'fr', 9)");
        });
        Assert.InRange(Steps(), 0, before + 100);

        int Steps()
        {
            steps = 0;
            me.Send(new ReadLeaderboardReq("de"));
            return steps;
        }
    }

    [Fact]
    public void A_league_keeps_its_last_standings_until_the_player_joins_again()
    {
        var (me, other) = (test.Join(level: 301), test.Join(level: 301));
        var board = Board(me);
        Assert.Equal((30, 30, 630), (board.ItemDatas.Count, board.Rank, board.ItemDatas[0].Score));
        Assert.Equal(2, Score(me, 600));
        Score(other, 50);

        test.Clock.Advance(TimeSpan.FromDays(3.5 + 7));
        Assert.Equal(8, Score(me, 40));
        board = Board(me);
        Assert.Equal((30, 8, me.Id, 640), (board.ItemDatas.Count, board.Rank, board.ItemDatas[7].Id, board.ItemDatas[7].Score));
        Assert.Equal([1260, 1134, 1021], board.ItemDatas.Take(3).Select(row => row.Score));

        Score(me, -640);
        var fresh = Board(me);
        Assert.Equal((30, 30), (fresh.ItemDatas.Count, fresh.Rank));
        Assert.All(fresh.ItemDatas, row => Assert.Equal(0, row.Score));
        Assert.Equal(Json.Write(board.ItemDatas), Json.Write(Board(other).ItemDatas));

        Score(other, -50);
        Assert.Contains(Board(me).ItemDatas, row => row.Id == other.Id);
    }

    [Fact]
    public void Crowns_stay_within_bounds_and_players_only_change_groups_after_the_end()
    {
        var me = test.Join(level: 301);
        int group = Own().GroupId;
        foreach (var (added, crowns) in new[] { (int.MaxValue, int.MaxValue), (7, int.MaxValue), (int.MinValue, 0), (0, 0) })
        {
            Score(me, added);
            Assert.Equal((group, crowns), (Own().GroupId, Own().Score));
        }
        test.Clock.Advance(TimeSpan.FromDays(4));
        Score(me, 0);
        Assert.NotEqual(group, Own().GroupId);

        var crowd = Enumerable.Range(0, 12).Select(_ => Board(test.Join())).ToList();
        Assert.All(crowd, board => Assert.Equal(30, board.ItemDatas.Count));
        Assert.Equal(3, crowd.DistinctBy(board => board.ItemDatas[0].GroupId).Count());

        RoyalLeagueResItemData Own() => Board(me).ItemDatas.Single(row => row.Id == me.Id);
    }

    [Fact]
    public void Events_rank_players_by_their_latest_scores_and_pick_others_as_opponents()
    {
        const ClientEventType Weekly = ClientEventType.WeeklyLeaderboard;
        var (me, other, today) = (test.Join(level: 60), test.Join(level: 60), test.Clock.UtcNow);
        foreach (var (who, score) in new[] { (me, 9), (other, 5), (me, 3) })
            Assert.Equal(HttpResStatus.SUCCESS, test.Post(new PushEventRequest(Weekly, who.Id, score, today), who.Token).Status);

        var ranks = Read(new ReadEventRequest(Weekly, me.Id, today));
        Assert.Equal((2, 3), (ranks.Rank, ranks.Score));
        Assert.Equal([(other.Id, 5), (me.Id, 3)], ranks.Items.Select(row => (row.Id, row.Score)));
        Assert.Empty(Read(new ReadEventRequest(ClientEventType.CarRace, me.Id, today)).Items);

        for (int draw = 0; draw < 20; draw++)
        {
            var opponents = Read(new ReadRandomProfileRequest(Weekly, me.Id, 100, today)).Items;
            Assert.Equal(100, opponents.Where(row => row.Id != me.Id && row.Name != "").DistinctBy(row => row.Id).Count());
        }

        EventResData Read(EventRequestBase request) => ((EventResponse)test.Post(request, me.Token)).data;
    }

    static RoyalLeagueResData Board(TestClient visitor) => visitor.Ask<RoyalLeagueResData>(new JoinRoyalLeagueReq(301));

    static int Score(TestClient visitor, int crowns) => visitor.Ask<ScoreRoyalLeagueResData>(new ScoreRoyalLeagueReq(crowns)).Rank;

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "connection")]
    static extern ref SqliteConnection ConnectionOf(Database store);
}
