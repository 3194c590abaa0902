using Velkora.Protocol;

namespace Velkora.Game.Events;

/// <summary>A snapshot of a stage's progress bar, with that stage's prize.</summary>
public sealed class BoTProgressSequence : ProgressSequence
{
    public required PrizeItemData prizeData;
}

/// <summary>
/// The Book of Treasure. Every screw in a won level is a book, and each stage has a prize for collecting enough books. The event
/// isn't in the registry, so nothing starts it.
/// </summary>
public sealed class BookOfTreasureStatus : StageStatus
{
    /// <summary>The name under which its prizes are stored among the pending rewards until they have been shown.</summary>
    public const string Source = "BatteryHunter";

    /// <summary>The number of completed stages at which analytics report a player as near the top, on top, and as a winner.</summary>
    const int NearTop = 12, OnTop = 16, Won = 22;

    /// <summary>The current stage's prize, or the last stage's prize once all stages are completed.</summary>
    [NotStored] public PrizeItemData prizeItemData = new();

    /// <summary>The stages completed by the latest books, until the icon has animated them.</summary>
    [NotStored] public List<BoTProgressSequence> progressSequences = [];

    /// <summary>The progress before the latest books were added.</summary>
    [NotStored] public BoTProgressSequence? lastProgress;

    public BookOfTreasureStatus() : base(LiveOpsID.Book_Of_Treasure, unlockLevel: 9) => collectable = true;

    public static BookOfTreasureStatus Instance => SecuredDataSave<BookOfTreasureStatus>.Instance;
    public static List<BookOfTreasureDataSet> dataSet => DataSetter.Instance.BookOfTreasureData;
    public static int EndStage => dataSet.Count;

    public bool ReachEndStage => reachEndStage = currentStage == EndStage;
    public BoTProgressSequence Progress => new() { value = AcquiredNumber, maxValue = numberRequired, prizeData = prizeItemData };

    /// <summary>Adds the books from a won level. If every stage is completed, sets the level's books to 0 instead.</summary>
    public void CollectBooks(Result result)
    {
        if (!HasJoined) return;
        if (ReachEndStage) result.bookCollected = 0;
        else AcquiredNumber += result.bookCollected;
    }

    public void ResetProgressSequence() => progressSequences = [];

    public void ResetLastProgress()
    {
        lastProgress = null;
        UserAssistant.ApplyPenddingRewards(Source);
    }

    /// <summary>Stores the current progress. Prizes that were never shown are paid out first.</summary>
    public override void SetLastProgress()
    {
        ResetProgressSequence();
        ResetLastProgress();
        lastProgress = Progress;
    }

    public override void OnPassStage()
    {
        if (currentStage == NearTop) LifetimeTrackManager.MappingLiveOpsNearTop(originalID);
        if (currentStage == OnTop) LifetimeTrackManager.MappingLiveOpsOnTop(originalID);
        if (currentStage == Won) LifetimeTrackManager.MappingLiveOpsWin(originalID);
        progressSequences.Add(Progress);
        UserAssistant.AddPenddingRewards(Source, prizeItemData.GetAllPrizes());
    }

    public override void UpdateStageData()
    {
        reachEndStage = currentStage >= EndStage;
        if (reachEndStage) currentStage = EndStage;
        UpdateCurrentPrizeData(Math.Clamp(currentStage, 0, Math.Max(0, EndStage - 1)));
    }

    public void UpdateCurrentPrizeData(int index)
    {
        var stage = dataSet.ElementAtOrDefault(index) ?? new();
        (prizeItemData, numberRequired) = (PrizeItemData.Of(stage.prizeData, stage.chestId), Math.Max(1, stage.bookNumRequire));
    }

    public override void StartEvent(LiveOpsID activeID, DateTime endTime)
    {
        base.StartEvent(activeID, endTime);
        ChangeState(EventState.Joined);
        LifetimeTrackManager.MappingLiveOpsJoin(originalID);
    }

    public override void OnLoaded()
    {
        base.OnLoaded();
        UpdateStageData();
    }

    public override void PushServer(OnHttpResponseCallback? onResponseCallback = null) =>
        PushSection("BookOfTreasureStatus PushServer", save =>
        {
            WriteServerData(save.BatteryHunterData);
            save.BatteryHunterData.UpdateBatteryHunterData(acquiredNumber, currentStage);
        });

    public override void ReadServer(Action? OnReadDone = null) =>
        ReadSection("BookOfTreasureStatus ReadServer", save => ApplyServerData(save.BatteryHunterData));

    public override string NotiTitle() => Text("notification_book_title");

    public override string NotiContent() => Text("notification_event_collect", "notification_book_body");

    protected override void OnFirebaseFetchSuccess() => SetAndSave(ref unlockLevel, FirebaseRemote.GetBatteryHunterUnlockLevel());

    protected internal override void OnStateChanged()
    {
        if (state == EventState.FinishChecked) ChangeState(EventState.NotStart);
    }

    void ApplyServerData(BatteryHunterServerData section)
    {
        ReadServerData(section);
        (currentStage, acquiredNumber) = (section.Stage, section.BookNumber);
        UpdateStageData();
    }
}
