namespace Velkora.Game.Events;

/// <summary>The progress towards the daily tasks' bonus chest: the player must first claim every task, then win levels in a row.</summary>
public sealed class BonusTask : Component
{
    const string Locked = "BonusLock", Unlocked = "BonusUnlock";
    const string Wins = "dailytask_text_bonus_open";
    const float StepSeconds = 0.2f, BarHeight = 64;

    public required RewardInfoPopup chest;

    /// <summary>The bar for the win streak.</summary>
    public required ProgressControl progressUnlock;
    public required ProgressDividerSpawner unlockDividerSpawner;

    /// <summary>Used only in the daily tasks popup: both looks, the bar for claimed tasks, and the texts with the win target.</summary>
    public BaseStateChange? bonusTaskStateChange;
    public ProgressControl? progressLock;
    public ProgressDividerSpawner? lockDividerSpawner;
    public List<LocalizedText> txtLocalInfo = [];

    static DailyTaskStatus Status => DailyTaskStatus.Instance;
    static int TaskCount => DailyTaskStatus.Tasks?.Count ?? DailyTaskConfigContent.TaskCount;

    public static BonusTask BuildPanel(RectTransform parent)
    {
        var root = (RectTransform)parent.Add(new Sizing { Height = 350 }).Transform;
        var (locked, lockBar) = AddSide(root, PanelLook.Violet, top: 28);
        AddDescription(locked, PanelLook.Violet, "dailytask_text_bonus_locked", top: 98, step: 1);
        var next = AddDescription(locked, PanelLook.Violet, Wins, top: 252, step: 2);
        var (open, openBar) = AddSide(root, PanelLook.Orange, top: 64);
        var target = AddDescription(open, PanelLook.Orange, Wins, top: 138);
        open.Add(Place.Right(240), "Glitter").AddSparkles();
        var chest = RewardInfoPopup.Build(root, ChestType.Brown, Place.On(Spot.Right, 206, 206, 20));
        var padlock = root.AddLock(96, Place.On(Spot.BottomRight, 96, 96, 16, 16)).Object;
        padlock.Add<Canvas>();
        return root.Object.Add(new BonusTask
        {
            chest = chest,
            progressUnlock = openBar,
            unlockDividerSpawner = ProgressDividerSpawner.On(openBar),
            progressLock = lockBar,
            lockDividerSpawner = ProgressDividerSpawner.On(lockBar),
            txtLocalInfo = [next, target],
            bonusTaskStateChange = root.Object.Add(new SwitchGOStateChange
            {
                states = [new(Locked, locked.Object, padlock), new(Unlocked, open.Object)],
            }),
        });
    }

    /// <summary>Builds a warning for a player who is about to give up: the chest, what's in it, and the win streak at stake.</summary>
    public static BonusTask BuildWarning(RectTransform parent, float chestSize)
    {
        var head = parent.Add(Place.Fill(0, 0, 0, 94), "Chest");
        var chest = RewardInfoPopup.Build(head, ChestType.Brown, Place.On(Spot.Left, chestSize, chestSize, 20));
        chest.AddSlots(head.AddRow(14, place: Place.On(Spot.Right, 680 - chestSize, 180)), Plates.Tile, size: 100);
        var bar = parent.AddProgress(new ProgressControl(), 58, Place.Bottom(58, 60, 10, 24));
        parent.AddPicture("flame", 104, Place.On(Spot.BottomLeft, 104, 104, 14, -8));
        var lines = ProgressDividerSpawner.On(bar);
        return parent.Object.Add(new BonusTask { chest = chest, progressUnlock = bar, unlockDividerSpawner = lines });
    }

    public void Show()
    {
        CheckOpenBonusTask();
        ShowProgressBonusTask();
        chest.SetInfo(Status.BonusPrize, DailyTaskStatus.BonusSource, Status.collectedBonusPrize);
    }

    /// <summary>Animates the progress after a task has been claimed.</summary>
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

    /// <summary>Unlocks the win streak once all tasks are claimed. Wins only count from then on.</summary>
    public void CheckOpenBonusTask()
    {
        RefreshAllProgressDividerLines();
        Status.isOpenBonusTask = Status.IsOpenBonusTask();
        bonusTaskStateChange?.ChangeState(Status.isOpenBonusTask ? Unlocked : Locked);
        foreach (var target in txtLocalInfo) target.Show(Wins, $"{Status.NumWinStreakTarget}");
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

    static (RectTransform Card, ProgressControl Bar) AddSide(RectTransform root, PanelLook look, float top)
    {
        var card = root.AddShape(look.Card with { Radius = 48, Shadow = default }, Place.Fill()).Rect;
        card.AddText("dailytask_text_bonus", Lettering.Heading.On(look.Edge), Place.At(38, top, 490, 66)).Alignment = Spot.Left;
        return (card, card.AddProgress(new ProgressControl(), BarHeight, Place.Top(BarHeight, 40, top + 140, 252)));
    }

    /// <param name="step">The step's number, or 0 if there is only one step.</param>
    static LocalizedText AddDescription(RectTransform card, PanelLook look, string key, float top, int step = 0)
    {
        float left = step > 0 ? 84 : 38;
        if (step > 0) card.AddShape(Plates.Step, Place.At(32, top + 6, 44, 44)).Rect.AddLabel($"{step}", Lettering.White(28), Place.Fill());
        var words = card.AddText(key, Lettering.Label.On(look.Edge), Place.At(left, top, 530 - left, 56));
        words.Alignment = Spot.Left;
        return words.Get<LocalizedText>()!;
    }
}
