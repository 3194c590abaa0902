using Velkora.Game.Home;

namespace Velkora.Game.Events;

/// <summary>The home screen icon for the daily tasks, with the time until there are new ones.</summary>
public sealed class DailyTaskInfo : AnimatedHomeIcon
{
    const string Idle = "DailyTask_Idle", Collection = "DailyTask_Collection";

    public required SceneObject alertIcon;
    public required Label remainTimeTxt;
    public required Button btnShow;
    public required EventLockHandler eventLockHandler;

    /// <summary>Switches between "Lock" and "Unlock".</summary>
    public required StateChangeManager stateChange;

    protected override string IdleClip => Idle;

    static DailyTaskStatus Status => DailyTaskStatus.Instance;

    public static DailyTaskInfo Build(RectTransform column)
    {
        var icon = new HomeIcon(column, "tasks");
        var padlock = EventLockHandler.Build(icon.Root);
        padlock.SwitchSide(EventSide.Right);
        var states = icon.Root.Object.Add<StateChangeManager>();
        states.When("Lock").Show(padlock).Hide(icon.Front.Object);
        states.When("Unlock").Show(icon.Front.Object).Hide(padlock);
        return icon.Root.Object.Add(new DailyTaskInfo
        {
            Animator = Animate(icon, Sway(Idle, icon.Picture.Transform), Hop(Collection, icon.Picture.Transform)),
            alertIcon = icon.Alert,
            remainTimeTxt = icon.Text,
            btnShow = icon.Button,
            eventLockHandler = padlock,
            stateChange = states,
        });
    }

    public void ShowDailyTaskInfo()
    {
        Object.Active = PlayerStatus.Instance.Level >= Status.unlockLevel - EventStatus.TeaserLevels;
        stateChange.ChangeState(Status.IsJoined() ? "Unlock" : "Lock");
        if (!Status.IsJoined())
        {
            eventLockHandler.SetUnlockLevel(Status.unlockLevel);
            return;
        }
        RegisterEvent();
        btnShow.Clicked.AddOnce(ShowDailyTask);
        if (!Status.WasEverEntered) Status.ReportEntry();
        UpdateTimeTxt(Status.NextDayRemainText);
        ShowAlert();
    }

    public void RegisterEvent()
    {
        Listen(MenuEvent.OnDailyTaskChangedStatus, ShowAlert);
        Listen(Status.OnNewDay, ShowAlert);
        Listen(Status.NewDayTimerOnTick, UpdateTimeTxt);
    }

    public void ShowAlert() => alertIcon.Active = Status.CheckShowNoti();

    public void UpdateTimeTxt(string remainTime) => remainTimeTxt.WriteTime(remainTime);

    public void ShowDailyTask() => HomeManager.MakeRoomFor(() =>
    {
        DailyTaskPopup.Open();
        Status.ReportImpression(HomeManager.Instance != null ? "home_screen" : "win_screen", "user_click");
    });

    protected override void OnStart() => ShowDailyTaskInfo();

    protected override string ChooseCollectClip(RandomSource random) => Collection;
}
