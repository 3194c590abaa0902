namespace Velkora.Game.Events;

/// <summary>The tasks of the day, and below them the chest for the wins in a row.</summary>
public sealed class DailyTaskPopup : InstantiateSingletonPopup<DailyTaskPopup>, IUpdate
{
    const string ZoomIn = "SystemDialogShow_ZoomInCar", ZoomOut = "SystemDialogShow_ZoomIn_Reversed";
    const float ZoomOutSeconds = 0.22f;

    /// <summary>The status that it listens to while it is open.</summary>
    DailyTaskStatus? observedStatus;

    /// <summary>One for each task.</summary>
    public required List<TaskItem> taskItems;

    public required BonusTask bonusTask;
    public required Label timeTxt;
    public required RewardInfoPopup rewardInfoPopup;

    /// <summary>The bubble that tells what is in the chest.</summary>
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

    /// <summary>A tester's space bar opens the chest.</summary>
    public void Update()
    {
        if (isShowed && DebugOptions.WentDown(Key.Space)) GrantBonusChest();
    }

    public void ClickChest()
    {
        if (Status.collectedBonusPrize) TextPopup.Show("You have collected bonus prize!", size: 60);
        else if (Status.canCollectBonusPrize) GrantBonusChest();
        else if (!Runtime.Pointers.IsSecondClick) TogglePreview(); // a double click opens it, too
    }

    /// <summary>Whether it was earned or not.</summary>
    public void GrantBonusChest()
    {
        rewardInfoPopup.SetClaimable(false); // it hears the same tap next
        var prizes = Status.BonusPrize.ChestItemToPrizeData();
        LifetimeTrackManager.MappingChest(Invt.GetAllPrizeData(prizes), EarnType.from_free, FreeSource.DailyReward);
        PrizePresenter.GiveChest(prizes, ChestType.Brown, "DailyTaskBonusReward", markClaimed: OnClaimSpecialRewards);
        VibrateManager.HapticVerySoft();
        Status.ReportAction("claim_rewards_grand", Status.numWinGame, Status.numWinStreak);
    }

    /// <summary>The chest is taken.</summary>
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
