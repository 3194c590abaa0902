using Velkora.Game.Events;

namespace Velkora.Game.Home;

/// <summary>The counters of the top bar.</summary>
public enum UIInfoID { Coin, Lives, Star }

/// <summary>Runs the menu scene: sets it up, greets the player, and makes room for popups and the banner.</summary>
public sealed partial class HomeManager : Singleton<HomeManager>
{
    /// <summary>The top bar leaves with this page, and isn't there on the next ones.</summary>
    public const MenuTabID LastPageWithTopBar = MenuTabID.Home;

    /// <summary>Where prizes land: coins, lives, and all others.</summary>
    public required CoinInfo coinInfo;
    public required LifeInfo lifeInfo;
    public required Transform transPlay;

    public required MenuItemManager menuItem;
    public required EventManager eventManager;
    public required DailyRewardInfo dailyRewardInfo;

    public bool InitFinished { get; private set; }

    /// <summary>It is fully in sight.</summary>
    public bool IsShowing { get; set; }

    /// <summary>The page that is open has the counters over it.</summary>
    public bool HasTopBar => menuItem.ShowingTab <= LastPageWithTopBar;

    static PlayerStatus Player => PlayerStatus.Instance;

    /// <summary>Holds a counter while a prize flies to it.</summary>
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

    /// <summary>The music of the levels goes on at home. Before the first of them, home has its own.</summary>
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
