using Velkora.Game.Director;
using Velkora.Game.Events;
using Velkora.Game.LevelFlow;

namespace Velkora.Game.Home;

// Where the Play button leads.
public sealed partial class HomeManager
{
    public required LocalizedText localTxtPlay;

    /// <summary>"Normal", or "TrophyCup" in the league.</summary>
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

    /// <summary>A prize comes first. One that the backend has yet to confirm keeps nobody from the new levels.</summary>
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
            MakeRoomFor(() => MoreLivePopup.Open(isNoMoreLive: true)); // it brings its own counter of coins
            return;
        }
        gameplay_info.Instance.play_type = "home";
        SceneLoader.Instance!.LoadScene(SceneName.GameScene);
    }

    static void ShowComingSoon() => PopupManager.CreateNewInstance<InfoPopup>(PopupID.InfoPopup)?.Show(
        "Coming Soon", "New level coming soon!", "designPopup_text_item_comingsoon", "new_level_coming_soon_text", hideToHome: true);

    /// <summary>The player may join the league, and its week may end, while home is open.</summary>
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
