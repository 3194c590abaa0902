using Velkora.Game.LevelFlow;

namespace Velkora.Game.Events;

/// <summary>Invites the player to the survival battle, or explains why they can't join right now.</summary>
public sealed class SurvivalBattleJoinPopup : EventPopup<SurvivalBattleJoinPopup>
{
    const string Join = "survivalstart_button_join";

    bool isJoining;

    public required Label txtReward, txtDescription;

    /// <summary>The time limit for winning a battle, which starts when the player joins.</summary>
    public required Label txtDuration;

    public required Button btnJoin;

    /// <summary>Replaces <see cref="btnJoin"/> while the player has to wait.</summary>
    public required SingleTouchButton btnJoinOff;

    SurvivalBattleStatus survivalBattleStatus => (SurvivalBattleStatus)status!;

    public static SurvivalBattleJoinPopup Build()
    {
        var frame = new Dialog(SurvivalBattlePopup.Title);
        var postcard = frame.Body.AddLavaPostcard();
        var (time, duration) = (postcard.AddTimeBelow(), AddGoal(postcard));
        var prize = frame.Body.AddRow(20);
        prize.Object.Add(new Sizing { Height = 150 });
        prize.AddPicture("coin", 132);
        var words = frame.AddText();
        var join = frame.AddButton(ButtonLook.Green, size: ButtonSize.Large);
        var popup = new SurvivalBattleJoinPopup
        {
            txtReward = prize.AddWord("", Lettering.Golden),
            txtDescription = words,
            txtDuration = duration,
            txtDescriptChangeL = words.Get<LocalizedText>(),
            btnJoin = join,
            txtPlayButtonChangeL = join.AddText(Join).Get<LocalizedText>(),
            btnJoinOff = frame.AddButton(ButtonLook.Blue, "survivalstart_button_later", size: ButtonSize.Large),
        };
        join.Clicked.Add(popup.OnJoin);
        popup.btnJoinOff.Clicked.Add(popup.Hide);
        return frame.Finish(popup.WithTimeLabel(time));
    }

    public static SurvivalBattleJoinPopup? Open()
    {
        var popup = PopupManager.CreateNewInstance<SurvivalBattleJoinPopup>(PopupID.SurvivalBattleJoinPopup);
        popup?.ShowPopup(SurvivalBattleStatus.Instance, null, null);
        return popup;
    }

    public override void ShowPopup(EventStatus status, Action? onShowComplete, Action? onHideComplete)
    {
        isJoining = false;
        base.ShowPopup(status, onShowComplete, onHideComplete);
        txtReward.WriteNumber(SurvivalBattleStatus.CoinReward);
        ShowState();
    }

    public void OnJoin()
    {
        if (!isShowed) return;
        if (survivalBattleStatus.IsFinished) Hide();
        else if (!isJoining)
        {
            isJoining = true;
            survivalBattleStatus.JoinEvent(OnJoinAnswered);
        }
    }

    public override void Hide()
    {
        if (!isShowed) return;
        base.Hide();
        SlideHomeIn();
    }

    /// <summary>The wait or the round can end while the popup is open.</summary>
    protected override void OnStateChange(EventStatus.EventState state)
    {
        InitTimer();
        ShowState();
    }

    /// <summary>Adds the number of wins needed, and the time limit. On its own, the limit would look like the time left to join.</summary>
    static Label AddGoal(RectTransform postcard)
    {
        const float Height = 76;
        var wins = postcard.AddPill($"{SurvivalBattleStatus.LevelCount}", "trophy", Height, Place.On(Spot.Bottom, 130, Height, y: -38));
        var pill = (RectTransform)wins.Transform.Parent!;
        pill.Add(new Sizing { Width = 8 });
        pill.AddPicture("clock", 60);
        return pill.AddWord("", wins.Style);
    }

    void ShowState()
    {
        var battle = survivalBattleStatus;
        bool waits = battle.IsWaitingRejoin;
        string key = (waits, battle.WinLastRound, battle.IsFinished) switch
        {
            (waits: true, WinLastRound: false, _) => "survivalstart_text_infofailed",
            (waits: true, _, _) => "survivalstart_text_infonext",
            (_, _, IsFinished: true) => "survivalstart_text_info_end",
            _ => "survivalstart_text_info_normal",
        };
        txtDescriptChangeL!.Show(key);
        txtPlayButtonChangeL!.Show(battle.IsFinished ? "start_popup_button_continue" : Join);
        (btnJoin.Object.Active, btnJoinOff.Object.Active) = (!waits, waits);
        txtDuration.WriteTime($"{SurvivalBattleStatus.EntryHours}h");
        bool canJoin = !waits && !battle.IsFinished;
        (txtDuration.Transform.Parent!.Object.Active, remainTimeTxt!.Transform.Parent!.Object.Active) = (canJoin, !canJoin);
    }

    void OnJoinAnswered(bool hasJoined)
    {
        isJoining = false;
        if (hasJoined) survivalBattleStatus.ReportEntry();
        if (!isShowed) return;
        if (hasJoined) SurvivalBattleFindPopup.Open(survivalBattleStatus.FakePlayerList);
        else NoInternetPopup.ShowPopup(hideToHome: false);
        Hide();
    }
}
