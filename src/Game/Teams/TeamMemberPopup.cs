namespace Velkora.Game.Teams;

/// <summary>A team and its members. There is no such screen yet, and it says so.</summary>
public static class TeamMemberPopup
{
    public static void ShowPopup(int clanId) => TextPopup.Show("designPopup_text_item_comingsoon");
}
