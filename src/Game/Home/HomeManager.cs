using Velkora.Game.Events;

namespace Velkora.Game.Home;

/// <summary>The counters in the top bar.</summary>
public enum UIInfoID { Coin, Lives, Star }

/// <summary>Runs the menu scene: sets it up, greets the player, and makes room for popups and the banner.</summary>
public sealed partial class HomeManager : Singleton<HomeManager>
{
    /// <summary>The last page with the top bar, which scrolls out together with it.</summary>
    public const MenuTabID LastPageWithTopBar = MenuTabID.Home;

    /// <summary>Where prizes land: coins, lives, and everything else.</summary>
    public required CoinInfo coinInfo;
    public required LifeInfo lifeInfo;
    public required Transform transPlay;

    public required MenuItemManager menuItem;
    public required EventManager eventManager;
    public required DailyRewardInfo dailyRewardInfo;

    public bool InitFinished { get; private set; }

    /// <summary>Whether the home screen is fully visible.</summary>
    public bool IsShowing { get; set; }

    /// <summary>Whether the current page has the top bar.</summary>
    public bool HasTopBar => menuItem.ShowingTab <= LastPageWithTopBar;

    static PlayerStatus Player => PlayerStatus.Instance;

    /// <summary>Freezes a counter while a prize flies to it.</summary>
    public void StopUpdateUI(UIInfoID id, bool isStopped)
    {
        if (id == UIInfoID.Coin) coinInfo.StopUpdate = isStopped;
        if (id == UIInfoID.Lives) lifeInfo.StopUpdate = isStopped;
    }

    public void ActiveMenuTab(MenuTabID tab) => menuItem.ActiveMenuTab(tab);

    public void ShowShop() => ActiveMenuTab(MenuTabID.Shop);

    public void SetEventInfos() => eventManager.SetEventStatus();

    public static void ShowSetting() => SettingPopup.Open();

    public static void ShowLuckySpin() => TextPopup.Show("info_popup_text_title_commingsoon", size: 80);

    protected override void OnCreate()
    {
        base.OnCreate();
        Player.IsLosingLevel = Player.IsWinningLevel = false;
    }

    protected override void OnStart()
    {
        Init();
        StartRoutine(CheckTutorial());
    }

    protected override void OnDestroy()
    {
        CancelPendingActions();
        base.OnDestroy();
    }

    void Init()
    {
        coinInfo.SetInfo(Player.Coin);
        lifeInfo.SetInfo(Player.lifeInfo);
        dailyRewardInfo.SetInfo(DailyLoginStatus.Instance);
        SetEventInfos();
        AsynDateTime.RunWhenTimeIsKnown(_ => UserAssistant.CheckPenddingRewards());
        DailyLoginStatus.Instance.CheckOnStreak();
        dailyRewardInfo.CheckClaimPrize();

        Listen(SceneLoader.Instance!.OnSceneStartChange, _ => CancelPendingActions());
        SceneLoader.Instance.OnSceneLoadReadyEvent();
        InitSound();
        (InitFinished, IsShowing) = (true, false);
        PlayStartHomeInAnimation();
        Runtime.Clock.Scale = 1;
        ShowLeague();
        FollowBanner();
    }

    /// <summary>Turns on the sound. After a level, its music continues here; before the first one, the home screen has its own.</summary>
    void InitSound()
    {
        var audio = AudioAssistant.Instance!;
        (audio.SoundOn, audio.MusicOn) = (true, true); // as far as the settings allow
        if (Board.GameManager.Existing == null) StartRoutine(PlayMusicLoop(audio));
    }

    IEnumerator PlayMusicLoop(AudioAssistant audio)
    {
        for (int lastIndexMusic = Runtime.Random.Range(0, 1); ; lastIndexMusic = 1 - lastIndexMusic)
            yield return Wait.RealSeconds(audio.PlayMusic(lastIndexMusic == 0 ? "MenuMusic" : "MenuMusic1"));
    }
}
