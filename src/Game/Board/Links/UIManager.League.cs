using Velkora.Game.Events;

namespace Velkora.Game.Board;

partial class UIManager
{
    /// <summary>In the royal league it is that of the round.</summary>
    void ShowLevelNumber()
    {
        var league = RoyalLeagueStatus.Instance;
        if (league.HasJoined) localLevelText.key = "trophy_league_home";
        localLevelText.replaceValueFirst = $"{(league.HasJoined ? league.round : PlayerStatus.Instance.Level)}";
        localLevelText.OnLanguageChange();
    }
}
