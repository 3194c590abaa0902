using Velkora.Game.Director;

namespace Velkora.Game.LevelFlow;

/// <summary>
/// An optional screen before a level. The shipped game doesn't open it: levels start directly from the home screen or after a win.
/// </summary>
public sealed partial class StartLevelPopup : InstantiateSingletonPopup<StartLevelPopup>
{
    /// <summary>The states of the banner, the title and the level type.</summary>
    public const int HardLook = 0, CalmLook = 1;

    const string PlayKey = "startlevel_popup_button_play", RetryKey = "startlevel_popup_button_retry";

    public required Label txtPlay, txtLevel;
    public required Button playButton, closeButton;
    public required StateChange bannerStateChange, titleTextChange, levelTypeChange;
    public required SlotStateCtrl[] slotStateCtrls;

    /// <summary>The player's choices for the level. They are kept between openings of the popup.</summary>
    public static StartLevelData levelData => Runtime.Current.Get<StartLevelData>();

    /// <summary>Whether the popup was opened after a loss.</summary>
    public bool showingFailed { get; private set; }

    static PlayerStatus Player => PlayerStatus.Instance;

    public void Show()
    {
        txtPlay.Write(showingFailed ? RetryKey : PlayKey);
        Show(overlay: true);
        StartRoutine(LevelFileManager.Instance.IE_PreloadLevel(3));
        txtLevel.Get<LocalizedText>()!.replaceValueFirst = $"{Player.Level}";
        txtLevel.Write("level_button_home");
        ChangeLook(CalmLook);
    }

    public void ShowLosePopup(StartLevelData levelData)
    {
        showingFailed = true;
        Show();
    }

    public void ChangeLook(int state)
    {
        foreach (var change in new[] { bannerStateChange, titleTextChange, levelTypeChange }) change.ChangeState(state);
    }

    public void Play()
    {
        AudioAssistant.PlaySound("Select");
        if (Player.Level > LevelFileManager.Instance.maxLevel) AnnounceNewLevels();
        else if (Player.lifeInfo is { Number: < 1, isInfinite: false }) MoreLivePopup.Open(isNoMoreLive: true);
        else Hide(StartLevel);
    }

    public void HidePopup()
    {
        if (showingFailed || SceneLoader.Instance!.curScene == SceneName.GameScene)
        {
            Hide(() => SceneLoader.Instance!.LoadScene(SceneName.MenuScene));
            return;
        }
        Hide(null, withAnim: false);
        SlideHomeIn();
    }

    public override void OnCloseClick() => HidePopup();

    public static void AddSelectedBooster(ItemID boosterId) => levelData.AddSelectedBooster(boosterId);

    /// <summary>Logs the player's choices, and takes a life.</summary>
    public void CheckSelectedBooster()
    {
        Runtime.Log.Info($"Confirm Pet: {levelData.selectedPet}");
        foreach (var booster in levelData.selectedBoosters) Runtime.Log.Info($"Confirm Booster: {booster}");
        Player.lifeInfo.Number--;
    }

    public void CheckTutorial() { }

    public void OnInfoClick() { }

    protected override void OnCreate()
    {
        base.OnCreate();
        playButton.Clicked.Add(Play);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        (txtPlay.Text, showingFailed) = ("Play", false);
    }

    static void StartLevel()
    {
        gameplay_info.Instance.play_type = "home";
        SceneLoader.Instance!.LoadScene(SceneName.GameScene);
    }

    static void AnnounceNewLevels() => PopupManager.CreateNewInstance<InfoPopup>(PopupID.InfoPopup)
        ?.Show("Coming Soon", "New level coming soon!", "designPopup_text_item_comingsoon", "new_level_coming_soon_text");
}
