using Velkora.Game.Events;

namespace Velkora.Game.Board;

partial class UIManager
{
    /// <summary>Shows the number of the level or, in the royal league, of the round.</summary>
    void ShowLevelNumber()
    {
        var league = RoyalLeagueStatus.Instance;
        if (league.HasJoined) localLevelText.key = "trophy_league_home";
        localLevelText.replaceValueFirst = $"{(league.HasJoined ? league.round : PlayerStatus.Instance.Level)}";
        localLevelText.OnLanguageChange();
    }
}
