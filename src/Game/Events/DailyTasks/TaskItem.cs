using Velkora.Game.Home;

namespace Velkora.Game.Events;

/// <summary>A row for one daily task, with its description, its progress and its reward in coins.</summary>
public sealed class TaskItem : Component
{
    /// <summary>The pictures, in the order of <see cref="DailyTaskType"/>.</summary>
    static readonly string[] pictures = ["trophy", "magnet", "coin"];

    /// <summary>Switches the look by the name of a <see cref="TaskState"/>.</summary>
    public required StateChangeManager stateChangeManager;

    /// <summary>These show their second sprite while the task can be claimed.</summary>
    public required List<SpriteChange> spriteChanges;

    public required Image picture;
    public required Label taskDesc;
    public required List<Label> numCoinPrizeTxt;
    public required ProgressControl progressPC;
    public required Button btnGoPlay, btnClaim;

    /// <summary>The localised description. If null, the description is in English.</summary>
    public LocalizedText? taskDescLocali;

    public int index;
    public DailyTaskType currentTaskType;

    public int numTarget
    {
        get;
        set
        {
            field = value;
            UpdateTaskDescription();
        }
    }

    public int numCoinPrize
    {
        get;
        set
        {
            field = value;
            foreach (var label in numCoinPrizeTxt) label.Text = $"x{value}";
        }
    }

    /// <summary>The task's state. Setting it also updates <see cref="DailyTaskStatus"/>.</summary>
    public TaskState taskState
    {
        get;
        set
        {
            field = value;
            if (Status.GetTaskState(index) != value) Status.UpdateTaskState(index, value);
            UpdateState();
        }
    } = TaskState.UnClaimable;

    static DailyTaskStatus Status => DailyTaskStatus.Instance;

    public static TaskItem Build(RectTransform parent)
    {
        var plate = parent.AddShape(Plates.Card);
        var card = plate.Rect;
        card.Object.Add(new Sizing { Height = 200 });
        var done = card.AddShape(Plates.Done, Place.Fill());
        var words = card.AddText("", Lettering.Plain(44), Place.At(170, 30, 380, 60));
        words.Alignment = Spot.Left;
        var progress = card.AddProgress(new ProgressControl(), 48, Place.At(170, 114, 360, 48));
        var rewardRow = card.AddRow(8, place: Place.On(Spot.TopRight, 200, 56, 22, 16));
        rewardRow.AddPicture("coin", 54);

        var below = Place.On(Spot.BottomRight, 196, 92, 24, 26);
        var go = card.AddButton(ButtonLook.Blue, "dailytask_button_go", size: ButtonSize.Small, place: below);
        var claim = card.AddButton(ButtonLook.Green, "dailytask_button_claim", size: ButtonSize.Small, place: below);
        var tick = card.AddTick(84, Place.On(Spot.BottomRight, 84, 84, 80, 30));
        var states = card.Object.Add<StateChangeManager>();
        states.When("UnClaimable").Show(go).Hide(claim, tick, done);
        states.When("Claimable").Show(claim).Hide(go, tick, done);
        states.When("Claimed").Show(tick, done).Hide(go, claim);
        states.ChangeState("UnClaimable");
        return card.Object.Add(new TaskItem
        {
            stateChangeManager = states,
            spriteChanges = [card.Object.Add(new SpriteChange { image = plate, sprites = [Plates.Card, Plates.Open] })],
            picture = card.AddImage(124, Place.On(Spot.Left, 124, 124, 24)),
            taskDesc = words,
            taskDescLocali = words.Get<LocalizedText>(),
            numCoinPrizeTxt = [rewardRow.AddWord("", Lettering.Plain(42))],
            progressPC = progress,
            btnGoPlay = go,
            btnClaim = claim,
        });
    }

    public void UpdateTaskDescription()
    {
        (string Key, string English)? words = currentTaskType switch
        {
            DailyTaskType.SpendGold => ("dailytask_info_spendgold", $"Spend {numTarget} Gold"),
            DailyTaskType.UseBooster => ("dailytask_info_usebooster", $"Use {numTarget} Boosters"),
            DailyTaskType.WinLevel when numTarget > 1 => ("dailytask_info_many", $"Win {numTarget} Levels"),
            DailyTaskType.WinLevel => ("dailytask_info_1", $"Win {numTarget} Level"),
            _ => null,
        };
        if (words != null) picture.Picture = Art.Find(pictures[(int)currentTaskType]);
        if (taskDescLocali != null) taskDescLocali.Show(words?.Key ?? taskDescLocali.key, $"{numTarget}");
        else if (words != null) taskDesc.Text = words.Value.English;
    }

    public void UpdateState()
    {
        foreach (var change in spriteChanges) change.ChangeSprite(taskState == TaskState.Claimable ? 1 : 0);
        stateChangeManager.ChangeState($"{taskState}");
        UpdateProgressTask();
    }

    public void UpdateProgressTask() =>
        progressPC.SetProgress(taskState == TaskState.UnClaimable ? Status.TaskProgresses.ElementAtOrDefault(index) : numTarget, numTarget);

    /// <summary>Closes the popup. On the home screen it then acts like Play, which also handles missing lives and the last level.</summary>
    public void GoToGamePlay()
    {
        VibrateManager.HapticVerySoft();
        DailyTaskPopup.Existing?.Hide();
        HomeManager.Instance?.StartLevel();
    }

    public void ClaimTask()
    {
        if (taskState != TaskState.Claimable) return;
        VibrateManager.Haptic();
        PrizePresenter.Give(new(PrizeID.Coin, numCoinPrize), "DailyTaskReward", markClaimed: () =>
        {
            taskState = TaskState.Claimed;
            Status.taskDoneCount++;
            DailyTaskPopup.Existing?.bonusTask.ShowWithAni();
        });
        LifetimeTrackManager.MappingEarnGold(numCoinPrize, EarnType.from_free, FreeSource.DailyReward);
        MenuEvent.OnDailyTaskChangedStatus.SafeInvoke();
        Status.ReportAction("claim_rewards", index, Status.numWinGame, Status.numWinStreak);
    }

    protected override void OnCreate()
    {
        btnGoPlay.Clicked.AddOnce(GoToGamePlay);
        btnClaim.Clicked.AddOnce(ClaimTask);
    }
}
