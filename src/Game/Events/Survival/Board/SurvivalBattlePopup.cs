using Velkora.Game.LevelFlow;
using static Velkora.Game.Events.EventStatus;

namespace Velkora.Game.Events;

/// <summary>
/// The survival battle's board. When opened after a won level, it counts the stage first and then animates it, so it can be closed
/// at any time. After the last stage, it makes way for the prize.
/// </summary>
public sealed partial class SurvivalBattlePopup : EventPopup<SurvivalBattlePopup>
{
    public enum State { Win, Lose, None }

    public const string Title = "survival_popup_text_title";
    public const int MAX_STAGE = SurvivalBattleStatus.LevelCount, MAX_SHOWPLAYER = 7;

    Routine? show;

    /// <summary>Whether a bubble was open when the current press began. If so, the press only closes that bubble.</summary>
    bool closesBubble;

    public required SceneObject bgLevel, bgPlayer;
    public required Label txtDescription, txtLevel, txtPlayerCount;

    /// <summary>Switches between "Normal" and "Failed".</summary>
    public required SwitchGOStateChange stateObj;
    public required SceneObject fellTitle;
    public required Countdown nextBattle;

    public required SingleTouchButton btnOutsideDetect;
    public required List<TutInfoPopup> infoPopups;
    public required SurvivalTutInfoPopup chest;

    /// <summary>Raised when the board has closed, and the prize's popup too if there was one.</summary>
    public Event OnSurvivalBattleHide { get; } = new();

    /// <summary>What the board currently shows.</summary>
    public SurvivalStep Step { get; private set; }

    static SurvivalBattleStatus Battle => SurvivalBattleStatus.Instance;

    /// <param name="placement">Where the board was opened, for analytics; <paramref name="type"/> says how.</param>
    public static SurvivalBattlePopup? Open(State state, string placement, string type)
    {
        var board = PopupManager.CreateNewInstance<SurvivalBattlePopup>(PopupID.SurvivalBattlePopup);
        board?.ShowPopup(state);
        Battle.ReportImpression(placement, type);
        return board;
    }

    /// <summary>Opens the board automatically, and ends when it has closed.</summary>
    public static IEnumerator Play(State state, string placement)
    {
        if (Open(state, placement, "auto_show") is { } board) yield return Wait.Until(() => board.DoneHidden);
    }

    public void ShowPopup(State state)
    {
        bool isOffline = state != State.Lose && !Connection.IsReachable;
        Begin(isOffline ? State.None : state);
        ShowPopup(Battle, null, null);
        CheckTutorial(TutID.SurvivalBattleIntro);
        if (isOffline) WaitForNetwork(state);
    }

    public override void Hide()
    {
        if (!isShowed) return;
        base.Hide();
        SlideHomeIn();
        if (Battle.IsClaimable) ShowPrize();
        else OnSurvivalBattleHide.SafeInvoke();
    }

    public void SetInfoInteractable(bool value)
    {
        foreach (var bubble in infoPopups) bubble.IsInteractable = value;
    }

    protected override void OnInfoClick() =>
        PopupManager.CreateNewInstance<SurvivalBattleInfoPopup>(PopupID.SurvivalBattleInfoPopup)?.ShowPopup();

    protected override void OnCreate()
    {
        base.OnCreate();
        btnOutsideDetect.OnPointerDownEvent.Add(() => closesBubble = infoPopups.Exists(bubble => bubble.IsVisible));
        btnOutsideDetect.Clicked.Add(OnOutsideClick);
        nextBattle.Ended.Add(() => nextBattle.Transform.Parent!.Object.Active = false); // the player can join now
    }

    void OnOutsideClick()
    {
        if (closesBubble) infoPopups.ForEach(bubble => bubble.OnDeselect());
        else if (!Runtime.Pointers.IsSecondClick) Hide(); // the first click of a double click may have closed a bubble
    }

    void Begin(State state)
    {
        show?.Stop();
        if (state == State.Win) Battle.Level++;
        Battle.isWinStep = state != State.Lose;
        if (Battle.IsFailed) Battle.state = EventState.WaitRejoin;
        Step = SurvivalStep.Of(state, Battle.level, Battle.prevPlayerCount, Battle.playerCount);
        ShowTexts(state);
        ShowFigures();
        SetInfoInteractable(state == State.None);
        if (state == State.None) return;
        Battle.ReportStanding(state == State.Win ? "play" : "fail");
        show = StartRoutine(state == State.Win ? ShowWonStage() : ShowFall());
    }

    void ShowTexts(State state)
    {
        bool hasFallen = state == State.Lose;
        stateObj.ChangeState(hasFallen ? "Failed" : "Normal");
        string description = Battle.IsClaimed ? "survival_popup_text_descript_complete" : "survival_popup_text_descript";
        txtDescriptChangeL!.Show(description, $"{MAX_STAGE}");
        bgLevel.Active = bgPlayer.Active = !Battle.IsClaimed;
        btnClose!.Object.Active = Battle.IsClaimable;
        remainTimeTxt!.Transform.Parent!.Object.Active = !Battle.IsClaimable;
        fellTitle.Active = false;
        nextBattle.CountTo(Battle.WaitRejoinTime); // must come first, because the end of an earlier wait would hide the line again
        nextBattle.Transform.Parent!.Object.Active = Battle.IsWaitRejoin;
        chest.txtTut.WriteNumber(SurvivalBattleStatus.CoinReward);
        chest.SetAwake(!hasFallen);
        ShowCounters(Step.Column, Step.Players);
    }

    /// <summary>Says that there is no internet. The stage only counts if the network is back when the player closes that message.</summary>
    void WaitForNetwork(State cacheState)
    {
        NoInternetPopup.ShowPopup(hideToHome: false);
        NoInternetPopup.Existing?.RegisterEvent(null, () =>
        {
            if (isShowed && Connection.IsNetworkOpen) Begin(cacheState);
            else Hide();
        });
    }

    void ShowPrize()
    {
        var prize = PopupManager.CreateNewInstance<SurvivalBattleClaimPopup>(PopupID.SurvivalBattleClaimPopup);
        prize?.RegisterEvent(null, () => OnSurvivalBattleHide.SafeInvoke());
        prize?.Show();
    }
}
