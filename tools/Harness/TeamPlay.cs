using Velkora.Game.Home;
using Velkora.Game.Teams;

namespace Velkora.Harness;

/// <summary>Shortcuts into a team, for tests and exhibits.</summary>
public static class TeamPlay
{
    /// <summary>
    /// The numbers of simulated teams, which are the same in every world. The first three take players from level 43 on.
    /// </summary>
    public const int FullTeam = 1, OpenTeam = 2, ClosedTeam = 3, TeamFromLevel60 = 23;

    static ClanStatus Clan => ClanStatus.Instance;

    public static MenuTeam OpenTeamPage(this RunningGame game)
    {
        var home = HomeManager.Existing ?? game.GoHome();
        home.ActiveMenuTab(MenuTabID.Team);
        game.Run(0.7f);
        return MenuTeam.Existing!;
    }

    public static void JoinTeam(this RunningGame game, int clanId = OpenTeam)
    {
        Clan.JoinClan(clanId);
        game.Until(() => Clan.ClanJoined || Clan.requestSentList.ContainsKey(clanId));
    }

    /// <summary>
    /// Creates a team at no cost. Unless told not to wait, it returns when three simulated players have joined, or asked to.
    /// </summary>
    public static void CreateTeam(this RunningGame game, bool isPublic = true, bool waitsForOthers = true, int requiredLevel = 43)
    {
        Clan.CreateClan("Rocket Crew", "One screw at a time, up to the stars!", isPublic, requiredLevel);
        game.Until(() => Clan.ClanJoined);
        if (!waitsForOthers) return;
        game.PassTime(TimeSpan.FromMinutes(5));
        Clan.ReadClanInfo();
        game.Run(0.2f);
    }
}
