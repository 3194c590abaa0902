using Velkora.Game.Home;
using Velkora.Game.Teams;
using Velkora.Game.Tests.Player;
using Velkora.Game.Tests.Ui;
using Velkora.Protocol;

namespace Velkora.Game.Tests.Teams;

public sealed class TeamRankingTests : IDisposable
{
    readonly RunningGame game = RunningGame.Start(50);
    readonly MenuLeaderboard page;

    public TeamRankingTests()
    {
        game.UntilOnline();
        var home = game.GoHome();
        home.ActiveMenuTab(MenuTabID.Leaderboard);
        game.Run(1);
        page = (MenuLeaderboard)home.menuItem.GetMenuPage(MenuTabID.Leaderboard)!;
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_best_teams_are_listed_and_lead_to_their_popups()
    {
        var list = OpenTeams();
        var rows = list.scroller!.Shown.Cast<UIClanRankItem>().Select(row => row.Parts).Take(5).ToList();
        Assert.Equal((30, "Screw Crew", "50/50"), (list.Datas.Count(), rows[0].Name.Text, rows[0].Detail.Text));
        Assert.Equal(["medal", "medal", "medal", "4", "5"], rows.Select(row => row.Medal.Object.Active ? "medal" : row.Rank.Text));

        game.Tap("leaderboard_button_country");
        game.Run(2);
        var atHome = page.clanCountryRankManager;
        Assert.Equal(Enumerable.Range(1, 10), atHome.Datas.Cast<ClanRankItemData>().Select(team => team.rank));
        var row = (UIClanRankItem)atHome.scroller!.Shown[1];
        game.Tap(row.Get<TouchArea>()!);
        game.Tap("rank_button_viewteam");
        var popup = game.Await<TeamMemberPopup>();
        Assert.Equal((false, row.Parts.Name.Text), (row.selecting, popup.header.clanNameTxt.Text));
        Assert.Equal(row.Parts.Detail.Text, $"{popup.memberManager.Datas.Count()}/50");
        Assert.Equal("2", popup.header.rankTxt.Text);
    }

    [Fact]
    public void A_player_who_cannot_join_a_team_yet_sees_from_which_level_they_can()
    {
        PlayerStatus.Instance.SetLevel(42);
        TeamMemberPopup.ShowPopup(TeamPlay.OpenTeam);
        Assert.Equal("Level 43", game.Await<TeamMemberPopup>().options.Object.GetBelow<Label>()!.Text);
    }

    [Fact]
    public void The_list_is_kept_until_the_player_s_own_team_changes()
    {
        var list = OpenTeams();
        OpenTeams();
        Assert.Single(game.Sent(WSCommand.READ_TOP_CLAN));

        ClanStatus.Instance.CreateClan("Newcomers", "Hi", true, 1);
        game.Until(() => list.Datas.LastOrDefault() is ClanRankItemData { rank: 31, clanName: "Newcomers", score: 50, pinned: false });
    }

    [Fact]
    public void A_list_that_fails_to_load_says_so_and_can_be_retried()
    {
        game.Backend.World.Switches.NextState = ResponeState.ERROR;
        var list = OpenTeams();
        Assert.Equal((true, false), (list.failureNotice!.Active, list.loadingIcon!.Active));
        game.Tap("leaderboard_button_retry");
        game.Until(() => !list.IsEmpty() && !list.failureNotice.Active);
    }

    [Fact]
    public void The_longest_names_can_be_read_within_their_rows()
    {
        string name = new('語', PlainName.MaxTeamLength);
        var (ranked, found, player) = (UIClanRankItem.Build(), ClanSearchItem.Build(), RankItem.Build());
        AssertFits(ranked, new ClanRankItemData { clanName = name }, ranked.Parts.Name);
        AssertFits(found, new ClanSearchItemData { clanName = name }, found.clanNameTxt);
        AssertFits(player, new RankItemData { playerName = name, clanName = name }, player.playerNameTxt!, player.clanNameTxt!);

        void AssertFits(WQItemBase row, WQItemDataBase data, params Label[] labels)
        {
            row.Transform.SetParent(game.Host.AddScreen(), keepWorld: false);
            row.Rect.Size = row.Rect.Size with { X = 1000 };
            row.SetData(data);
            game.Step();
            foreach (var label in labels)
            {
                Assert.True(label.IsLegible);
                foreach (var corner in new[] { label.Rect.Min, label.Rect.Max })
                    Assert.InRange(row.Rect.ToLocal(label.Rect.ToWorld(new(corner, 0))).Y, row.Rect.Min.Y + 3, row.Rect.Max.Y - 3);
            }
        }
    }

    UIClanRankManager OpenTeams()
    {
        page.tabs.ActiveDefaultTab((int)MenuLeaderboard.MenuTab.Clan);
        game.Run(2);
        return page.clanGlobalRankManager;
    }
}
