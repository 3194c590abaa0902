using Velkora.Game.Teams;

namespace Velkora.Game.Ui;

partial class RankItemManager
{
    static void ShowTeam(int clanId) => TeamMemberPopup.ShowPopup(clanId);
    static void ShowPlayer(string id) => PlayerInfoPopup.Create().Show(id);
}
