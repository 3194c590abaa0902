namespace Velkora.Game.Teams;

/// <summary>A ranking of teams. Tapping a row shows a button that opens the team's popup.</summary>
public sealed class UIClanRankManager : OnlineRanking
{
    protected override PanelButton View => PanelButton.Team(OnViewTeam);

    public void OnViewTeam()
    {
        if (selectingItem?.data is not ClanRankItemData team) return;
        TeamMemberPopup.Create().Show(team);
        viewBtn?.HideViewButton(immediate: false);
    }
}
