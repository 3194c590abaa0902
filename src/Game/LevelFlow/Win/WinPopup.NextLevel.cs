using Velkora.Game.Events;

namespace Velkora.Game.LevelFlow;

// What happens once the popup has closed: perhaps an ad, then the events' popups, then the next level or the home screen.
partial class WinPopup
{
    public IEnumerator LoadNextLevelRoutine()
    {
        while (AdsManager.Instance!.IsBusy) yield return null;
        yield return CheckEventPopup();
        yield return SequenceManager.WaitPopupReady();
        var next = LeadsHome() ? SceneName.MenuScene : SceneName.GameScene;
        SurvivalBattleStatus.Instance.OnWinScreenLeft();
        SceneLoader.Instance!.LoadScene(next);
    }

    public IEnumerator CheckEventPopup()
    {
        var sequences = SequenceManager.Instance;
        sequences.StartSequence(new EventClaimSequenceBuilder(result, null).BuildPopupSequences());
        while (sequences.IsPlayingSequence) yield return null;
    }

    /// <summary>
    /// Returns whether the remote config sends players home after this level, because the home screen has something new to show.
    /// </summary>
    public bool CheckEndLevels() =>
        FirebaseRemote.GetWinEndLevels().Split(',').Any(entry => int.TryParse(entry, out int level) && level == wonLevel);

    void OnHidden()
    {
        eventManager.Hide();
        RemoveAdsHandler.delayShowPack = true;
        AdsManager.Instance!.TryShowInterstitialAds();
        // Even if an event fails on the way, the player gets home.
        CoroutineHandler.Instance.RunCoroutine(LoadNextLevelRoutine(), isSceneCoroutine: true, failed: LostLevel.GoHome);
    }

    bool LeadsHome() =>
        EventRegistry.GetAllStatuses().Any(status => status.ShouldGoBackMainMenu())
        || CheckEndLevels()
        || !UserAssistant.HasLevelToPlay;
}
