using Velkora.Game.LevelFlow;
using static Velkora.Game.Events.EventStatus;

namespace Velkora.Game.Events;

/// <summary>
/// The battle's board. Opened after a won level it books the stage, and only then shows it, so it can be closed at any time.
/// After the last stage it makes way for the prize.
/// </summary>
public sealed partial class SurvivalBattlePopup : EventPopup<SurvivalBattlePopup>
{
    public enum State { Win, Lose, None }

    public const string Title = "survival_popup_text_title";
    public const int MAX_STAGE = SurvivalBattleStatus.LevelCount, MAX_SHOWPLAYER = 7;

    Routine? show;

    /// <summary>The press that is going on has found a bubble open, and does no more than close that.</summary>
    bool closesBubble;

    public required SceneObject bgLevel, bgPlayer;
    public required Label txtDescription, txtLevel, txtPlayerCount;

    /// <summary>"Normal" or "Failed".</summary>
    public required SwitchGOStateChange stateObj;
    public required SceneObject fellTitle;
    public required Countdown nextBattle;

    public required SingleTouchButton btnOutsideDetect;
    public required List<TutInfoPopup> infoPopups;
    public required SurvivalTutInfoPopup chest;

    /// <summary>It has closed, and so has the popup of the prize, if that followed.</summary>
    public Event OnSurvivalBattleHide { get; } = new();

    /// <summary>What it shows of this opening.</summary>
    public SurvivalStep Step { get; private set; }

    static SurvivalBattleStatus Battle => SurvivalBattleStatus.Instance;

    /// <param name="placement">Where it was opened, and how, for the analytics.</param>
    public static SurvivalBattlePopup? Open(State state, string placement, string type)
    {
        var board = PopupManager.CreateNewInstance<SurvivalBattlePopup>(PopupID.SurvivalBattlePopup);
        board?.ShowPopup(state);
        Battle.ReportImpression(placement, type);
        return board;
    }

    /// <summary>Opens it by itself, and ends when it has gone.</summary>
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
        nextBattle.Ended.Add(() => nextBattle.Transform.Parent!.Object.Active = false); // it can be joined now
    }

    void OnOutsideClick()
    {
        if (closesBubble) infoPopups.ForEach(bubble => bubble.OnDeselect());
        else if (!Runtime.Pointers.IsSecondClick) Hide(); // the first half of a double click may have closed a bubble
    }

    void Begin(State state)
    {
        show?.Stop();
        if (state == State.Win) Battle.Level++;
        Battle.isWinStep = state != State.Lose;
        if (Battle.IsFailed) Battle.state = EventState.WaitRejoin;
        Step = SurvivalStep.Of(state, Battle.level, Battle.prevPlayerCount, Battle.playerCount);
        ShowWords(state);
        ShowField();
        SetInfoInteractable(state == State.None);
        if (state == State.None) return;
        Battle.ReportStanding(state == State.Win ? "play" : "fail");
        show = StartRoutine(state == State.Win ? ShowWonStage() : ShowFall());
    }

    void ShowWords(State state)
    {
        bool hasFallen = state == State.Lose;
        stateObj.ChangeState(hasFallen ? "Failed" : "Normal");
        string description = Battle.IsClaimed ? "survival_popup_text_descript_complete" : "survival_popup_text_descript";
        txtDescriptChangeL!.Show(description, $"{MAX_STAGE}");
        bgLevel.Active = bgPlayer.Active = !Battle.IsClaimed;
        btnClose!.Object.Active = Battle.IsClaimable;
        remainTimeTxt!.Transform.Parent!.Object.Active = !Battle.IsClaimable;
        fellTitle.Active = false;
        nextBattle.CountTo(Battle.WaitRejoinTime); // first, as the end of an earlier wait would hide it again
        nextBattle.Transform.Parent!.Object.Active = Battle.IsWaitRejoin;
        chest.txtTut.WriteNumber(SurvivalBattleStatus.CoinReward);
        chest.SetAwake(!hasFallen);
        ShowCounters(Step.Column, Step.Players);
    }

    /// <summary>The stage is booked only if the network is back when the player has read this.</summary>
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
