using Velkora.Game.Director;
using Velkora.Game.Events;
using Velkora.Game.LevelFlow;

namespace Velkora.Game.Home;

// What the Play button does.
public sealed partial class HomeManager
{
    public required LocalizedText localTxtPlay;

    /// <summary>Switches between "Normal" and, in the league, "TrophyCup".</summary>
    public required StateChangeManager levelState;

    static RoyalLeagueStatus League => RoyalLeagueStatus.Instance;

    static bool HasLevelsLeft => Player.Level <= LevelFileManager.Instance.maxLevel;

    public void StartLevel()
    {
        if (HasLevelsLeft) LeaveLeagueAndStart();
        else if (!League.IsOpen) ShowComingSoon();
        else if (League.HasJoined) StartLevelLogic();
        else if (League.IsClaimable || League.HasPrizeUnclaim) RoyalLeagueLeaderboardPopup.Instance!.ShowPopup();
        else if (League.IsStarting || League.TryStartEvent()) RoyalLeagueStartPopup.Instance!.ShowPopup();
        else ShowComingSoon();
    }

    /// <summary>
    /// Starts the next level, and ends the league if the player was in it. A prize that can be claimed there comes first. One that the
    /// backend still has to confirm doesn't hold up the player, but keeps the league from ending.
    /// </summary>
    static void LeaveLeagueAndStart()
    {
        if (League.IsClaimable)
        {
            RoyalLeagueLeaderboardPopup.Instance!.ShowPopup();
            return;
        }
        if (!League.HasPrizeUnclaim) League.EndEvent();
        StartLevelLogic();
    }

    static void StartLevelLogic()
    {
        if (Player.lifeInfo.Number < 1)
        {
            MakeRoomFor(() => MoreLivePopup.Open(isNoMoreLive: true)); // it has its own coin counter
            return;
        }
        gameplay_info.Instance.play_type = "home";
        SceneLoader.Instance!.LoadScene(SceneName.GameScene);
    }

    static void ShowComingSoon() => PopupManager.CreateNewInstance<InfoPopup>(PopupID.InfoPopup)?.Show(
        "Coming Soon", "New level coming soon!", "designPopup_text_item_comingsoon", "new_level_coming_soon_text", hideToHome: true);

    /// <summary>Shows the league on the Play button. The player can join it, and its week can end, while the home screen is open.</summary>
    void ShowLeague()
    {
        if (League.HasJoined && HasLevelsLeft) League.CheckClaimable();
        Listen(League.OnStateChange, _ => LabelPlayButton());
        LabelPlayButton();
    }

    void LabelPlayButton()
    {
        if (League.HasJoined) localTxtPlay.Show("trophy_league_home", $"{League.round}");
        else if (HasLevelsLeft) localTxtPlay.Show("level_button_home", $"{Player.Level}");
        else localTxtPlay.Show("startlevel_popup_button_play", "");
        levelState.ChangeState(League.HasJoined ? "TrophyCup" : "Normal");
    }
}
