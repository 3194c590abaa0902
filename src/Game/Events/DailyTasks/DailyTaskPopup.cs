namespace Velkora.Game.Events;

/// <summary>Shows the day's tasks and, below them, the bonus chest for a win streak.</summary>
public sealed class DailyTaskPopup : InstantiateSingletonPopup<DailyTaskPopup>, IUpdate
{
    const string ZoomIn = "SystemDialogShow_ZoomInCar", ZoomOut = "SystemDialogShow_ZoomIn_Reversed";
    const float ZoomOutSeconds = 0.22f;

    /// <summary>The status whose events the popup listens to while it is open.</summary>
    DailyTaskStatus? observedStatus;

    /// <summary>One row for each task.</summary>
    public required List<TaskItem> taskItems;

    public required BonusTask bonusTask;
    public required Label timeTxt;
    public required RewardInfoPopup rewardInfoPopup;

    /// <summary>The bubble that shows what's in the chest.</summary>
    public required SceneObject rewardGO;

    static DailyTaskStatus Status => DailyTaskStatus.Instance;

    public static DailyTaskPopup Build()
    {
        var frame = new Dialog("dailytask_popup_text_title");
        frame.Body.Object.Get<Column>()!.Spacing = 36;
        var time = frame.Body.AddRow().AddPill("", "clock", 60);
        List<TaskItem> rows = [.. Enumerable.Range(0, DailyTaskConfigContent.TaskCount).Select(_ => TaskItem.Build(frame.Body))];
        frame.Body.AddDivider();
        var bonus = BonusTask.BuildPanel(frame.Body);
        var popup = new DailyTaskPopup
        {
            taskItems = rows,
            bonusTask = bonus,
            timeTxt = time,
            rewardInfoPopup = bonus.chest,
            rewardGO = AddPreview(bonus.chest),
        };
        bonus.chest.Get<Button>()!.Clicked.Add(popup.ClickChest);
        bonus.chest.Object.Add<ImageClickOutsideDetector>().OnClickOutside.Add(popup.HideReward);
        bonus.chest.OnClaimSpecialRewards.Add(popup.OnClaimSpecialRewards);
        return frame.Finish(popup);
    }

    public static DailyTaskPopup Open()
    {
        var popup = PopupManager.CreateNewInstance<DailyTaskPopup>(PopupID.DailyTaskPopup)!;
        popup.ShowPopup();
        return popup;
    }

    public void ShowPopup()
    {
        UpdateTimeTxt(Status.NextDayRemainText);
        ShowDay();
        rewardGO.Active = false;
        observedStatus = Status;
        observedStatus.NewDayTimerOnTick.AddOnce(UpdateTimeTxt);
        observedStatus.OnNewDay.AddOnce(ShowDay);
        Show(overlay: true);
        if (PopupManager.Instance!.CurrentPopupNumber > 1) HideOthers();
    }

    public void UpdateShowTask()
    {
        if (DailyTaskStatus.Tasks is not { } tasks) return;
        if (tasks.Count != taskItems.Count)
        {
            WQLogger.Log("Task Item init wrong length !!!");
            return;
        }
        foreach (var (index, task) in tasks.Index())
        {
            var row = taskItems[index];
            (row.currentTaskType, row.numTarget, row.index, row.numCoinPrize) = (task.taskType, task.target, index, task.rewardCoin);
            row.taskState = Status.TaskProgresses[index] < task.target ? TaskState.UnClaimable
                : Status.GetTaskState(index) == TaskState.Claimed ? TaskState.Claimed
                : TaskState.Claimable;
        }
    }

    public void UpdateTimeTxt(string remainTime) => timeTxt.WriteTime(remainTime);

    /// <summary>Lets testers open the chest with the space bar.</summary>
    public void Update()
    {
        if (isShowed && DebugOptions.WentDown(Key.Space)) GrantBonusChest();
    }

    public void ClickChest()
    {
        if (Status.collectedBonusPrize) TextPopup.Show("You have collected bonus prize!", size: 60);
        else if (Status.canCollectBonusPrize) GrantBonusChest();
        else if (!Runtime.Pointers.IsSecondClick) TogglePreview(); // so that a double click doesn't close it again
    }

    /// <summary>Gives the player the bonus chest, whether they have earned it or not.</summary>
    public void GrantBonusChest()
    {
        rewardInfoPopup.SetClaimable(false); // the same tap reaches the chest next, and would claim it again
        var prizes = Status.BonusPrize.ChestItemToPrizeData();
        LifetimeTrackManager.MappingChest(Invt.GetAllPrizeData(prizes), EarnType.from_free, FreeSource.DailyReward);
        PrizePresenter.GiveChest(prizes, ChestType.Brown, "DailyTaskBonusReward", markClaimed: OnClaimSpecialRewards);
        VibrateManager.HapticVerySoft();
        Status.ReportAction("claim_rewards_grand", Status.numWinGame, Status.numWinStreak);
    }

    /// <summary>Called when the bonus chest has been claimed.</summary>
    public void OnClaimSpecialRewards()
    {
        Hide();
        Status.CollectedBonusPrize = true;
        MenuEvent.OnDailyTaskChangedStatus.SafeInvoke();
    }

    public void HideReward()
    {
        if (rewardGO.IsLive) rewardGO.Get<ScaleupEffect>()!.ScaleDown(() => rewardGO.Active = false);
    }

    public override void Hide()
    {
        base.Hide();
        SlideHomeIn();
        if (PopupManager.Instance!.CurrentPopupNumber > 0) ShowOthers();
    }

    protected override void OnDisable()
    {
        observedStatus?.NewDayTimerOnTick.Remove(UpdateTimeTxt);
        observedStatus?.OnNewDay.Remove(ShowDay);
        base.OnDisable();
    }

    static SceneObject AddPreview(RewardInfoPopup chest)
    {
        var preview = ((RectTransform)chest.Transform).Add(Place.Middle(), "Preview");
        preview.Object.Active = false;
        preview.Object.Add(new ScaleupEffect { animateDisable = false });
        var bubble = chest.AddBubble(preview, isBelow: false).Object.Add<CanvasGroup>();
        bubble.Object.Add(new Animator(Motions.Show(bubble, ZoomIn), Motions.Hide(bubble, ZoomOut)));
        return preview.Object;
    }

    void ShowDay()
    {
        UpdateShowTask();
        bonusTask.Show();
        rewardInfoPopup.SetClaimable(Status.canCollectBonusPrize);
    }

    void TogglePreview()
    {
        bool isShown = rewardGO.Active;
        if (isShown) Runtime.Tweens.After(ZoomOutSeconds, () => rewardGO.Active = false, this).InRealTime();
        rewardGO.Active = true;
        rewardGO.GetBelow<Animator>()!.Play(isShown ? ZoomOut : ZoomIn);
    }
}
