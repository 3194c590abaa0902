namespace Velkora.Game.Events;

/// <summary>The way to the tasks' chest: first the tasks that are claimed, then the wins in a row.</summary>
public sealed class BonusTask : Component
{
    const string Locked = "BonusLock", Unlocked = "BonusUnlock";
    const float StepSeconds = 0.2f, BarHeight = 64;

    public required RewardInfoPopup chest;

    /// <summary>The bar of the wins in a row.</summary>
    public required ProgressControl progressUnlock;
    public required ProgressDividerSpawner unlockDividerSpawner;

    /// <summary>What only the tasks' popup has: the two looks, the bar of the claimed tasks, and the target in words.</summary>
    public BaseStateChange? bonusTaskStateChange;
    public ProgressControl? progressLock;
    public ProgressDividerSpawner? lockDividerSpawner;
    public LocalizedText? txtLocalInfo;

    static DailyTaskStatus Status => DailyTaskStatus.Instance;
    static int TaskCount => DailyTaskStatus.Tasks?.Count ?? DailyTaskConfigContent.TaskCount;

    public static BonusTask BuildPanel(RectTransform parent)
    {
        var root = (RectTransform)parent.Add(new Sizing { Height = 300 }).Transform;
        var (locked, _, lockBar) = AddSide(root, PanelLook.Violet, "dailytask_text_bonus_locked");
        var (open, target, openBar) = AddSide(root, PanelLook.Orange, "dailytask_text_bonus_open");
        open.Add(Place.Right(270), "Glitter").AddSparkles();
        var chest = RewardInfoPopup.Build(root, ChestType.Brown, Place.On(Spot.Right, 220, 220, 26));
        var padlock = root.AddLock(96, Place.On(Spot.BottomRight, 96, 96, 16, 16)).Object;
        padlock.Add<Canvas>();
        return root.Object.Add(new BonusTask
        {
            chest = chest,
            progressUnlock = openBar,
            unlockDividerSpawner = ProgressDividerSpawner.On(openBar),
            progressLock = lockBar,
            lockDividerSpawner = ProgressDividerSpawner.On(lockBar),
            txtLocalInfo = target.Get<LocalizedText>(),
            bonusTaskStateChange = root.Object.Add(new SwitchGOStateChange
            {
                states = [new(Locked, locked.Object, padlock), new(Unlocked, open.Object)],
            }),
        });
    }

    /// <summary>For a player who is about to give up: the chest, what is in it, and the wins that are at stake.</summary>
    public static BonusTask BuildWarning(RectTransform room, float chestSize)
    {
        var head = room.Add(Place.Fill(0, 0, 0, 94), "Chest");
        var chest = RewardInfoPopup.Build(head, ChestType.Brown, Place.On(Spot.Left, chestSize, chestSize, 20));
        chest.AddSlots(head.AddRow(14, place: Place.On(Spot.Right, 680 - chestSize, 180)), Plates.Tile, size: 100);
        var bar = room.AddProgress(new ProgressControl(), 58, Place.Bottom(58, 60, 10, 24));
        room.AddPicture("flame", 104, Place.On(Spot.BottomLeft, 104, 104, 14, -8));
        var lines = ProgressDividerSpawner.On(bar);
        return room.Object.Add(new BonusTask { chest = chest, progressUnlock = bar, unlockDividerSpawner = lines });
    }

    public void Show()
    {
        CheckOpenBonusTask();
        ShowProgressBonusTask();
        chest.SetInfo(Status.BonusPrize, DailyTaskStatus.BonusSource, Status.collectedBonusPrize);
    }

    /// <summary>A task was just claimed.</summary>
    public void ShowWithAni()
    {
        CheckOpenBonusTask();
        PlayAniProgressBonusTask();
    }

    public void RefreshAllProgressDividerLines()
    {
        lockDividerSpawner?.Build(TaskCount);
        unlockDividerSpawner.Build(Status.NumWinStreakTarget);
    }

    /// <summary>Once all tasks are claimed, this opens the part with the wins. Only from then on do they count.</summary>
    public void CheckOpenBonusTask()
    {
        RefreshAllProgressDividerLines();
        Status.isOpenBonusTask = Status.IsOpenBonusTask();
        bonusTaskStateChange?.ChangeState(Status.isOpenBonusTask ? Unlocked : Locked);
        txtLocalInfo?.Show(txtLocalInfo.key, $"{Status.NumWinStreakTarget}");
    }

    public void ShowProgressBonusTask()
    {
        bool waits = Status is { isOpenBonusTask: true, canCollectBonusPrize: true, collectedBonusPrize: false };
        chest.chestAnimator.Play(waits ? RewardInfoPopup.Rotate : RewardInfoPopup.Idle);
        int target = Status.NumWinStreakTarget;
        if (!Status.isOpenBonusTask) progressLock?.SetProgress(Status.taskDoneCount, TaskCount);
        else progressUnlock.SetProgress(waits || Status.collectedBonusPrize ? target : Status.NumWinStreak, target);
    }

    public void PlayAniProgressBonusTask()
    {
        var (bar, count, all) = Status.isOpenBonusTask
            ? (progressUnlock, Status.NumWinStreak, Status.NumWinStreakTarget)
            : (progressLock, Status.taskDoneCount, TaskCount);
        bar?.PlayProgress(count - 1, count, all, StepSeconds);
    }

    static (RectTransform Card, Label Words, ProgressControl Bar) AddSide(RectTransform root, PanelLook look, string key)
    {
        var card = root.AddShape(look.Card with { Radius = 48, Shadow = default }, Place.Fill()).Rect;
        card.AddText("dailytask_text_bonus", Lettering.Heading.On(look.Edge), Place.At(38, 28, 490, 66)).Alignment = Spot.Left;
        var words = card.AddText(key, Lettering.Label.On(look.Edge), Place.At(38, 102, 466, 56));
        words.Alignment = Spot.Left;
        return (card, words, card.AddProgress(new ProgressControl(), BarHeight, Place.Bottom(BarHeight, 40, 46, 260)));
    }
}
