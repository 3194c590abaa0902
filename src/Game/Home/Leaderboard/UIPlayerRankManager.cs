using Velkora.Game.Events;
using Velkora.Game.Teams;

namespace Velkora.Game.Home;

/// <summary>A ranking of players. Tapping a row offers to show the player's profile.</summary>
public class UIPlayerRankManager : OnlineRanking
{
    protected override PanelButton View => PanelButton.Player(OnViewPlayerClick);

    public void OnViewPlayerClick()
    {
        switch (selectingItem?.data)
        {
            case PlayerRankItemData { id: { } id }:
                PlayerInfoPopup.Create().Show(id);
                break;
            case WeeklyLeaderboardItemRankData { id: { } id } row:
                PlayerInfoPopup.Create().ShowFakeProfile(id, row.playerName, row.avatarId, ExtraLevel(row));
                break;
        }
        viewBtn?.HideViewButton(immediate: false);
    }

    /// <summary>
    /// Returns how many levels to add to a bot's profile: one for each point that it has scored, and those it still needs to unlock the
    /// leaderboard.
    /// </summary>
    static int ExtraLevel(WeeklyLeaderboardItemRankData row) =>
        row.IsCurrentUser ? 0 : row.score + Math.Max(0, WeeklyLeaderboardStatus.Instance.unlockLevel - row.level);
}
