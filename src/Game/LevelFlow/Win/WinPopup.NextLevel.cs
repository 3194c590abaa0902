using Velkora.Game.Events;

namespace Velkora.Game.LevelFlow;

// From the closed popup to the next scene: perhaps an ad, then the events' popups, then the next level or home.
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

    /// <summary>After some levels the home screen has something new to show.</summary>
    public bool CheckEndLevels() =>
        FirebaseRemote.GetWinEndLevels().Split(',').Any(entry => int.TryParse(entry, out int level) && level == wonLevel);

    void OnHidden()
    {
        eventManager.Hide();
        RemoveAdsHandler.delayShowPack = true;
        AdsManager.Instance!.TryShowInterstitialAds();
        // Home is there for everybody, also when an event fails on the way.
        CoroutineHandler.Instance.RunCoroutine(LoadNextLevelRoutine(), isSceneCoroutine: true, failed: LostLevel.GoHome);
    }

    bool LeadsHome() =>
        EventRegistry.GetAllStatuses().Any(status => status.ShouldGoBackMainMenu())
        || CheckEndLevels()
        || !UserAssistant.HasLevelToPlay;
}
