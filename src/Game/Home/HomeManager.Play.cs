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
        if (HasLevelsLeft || League.HasJoined) StartLevelLogic();
        else ShowComingSoon();
    }

    static void StartLevelLogic()
    {
        if (Player.lifeInfo.Number < 1)
        {
            MoreLivePopup.Open(isNoMoreLive: true);
            return;
        }
        gameplay_info.Instance.play_type = "home";
        SceneLoader.Instance!.LoadScene(SceneName.GameScene);
    }

    static void ShowComingSoon() => PopupManager.CreateNewInstance<InfoPopup>(PopupID.InfoPopup)?.Show(
        "Coming Soon", "New level coming soon!", "designPopup_text_item_comingsoon", "new_level_coming_soon_text", hideToHome: true);

    void ShowLeague()
    {
        if (League.HasJoined) OnLeagueJoin();
        else levelState.ChangeState("Normal");
    }

    void OnLeagueJoin()
    {
        (localTxtPlay.key, localTxtPlay.replaceValueFirst) = ("trophy_league_home", $"{League.round}");
        localTxtPlay.OnLanguageChange();
        levelState.ChangeState("TrophyCup");
    }
}
