using Velkora.Protocol;

namespace Velkora.Game.Events;

/// <summary>How the book's bar stood at a stage, and the prize of that stage.</summary>
public sealed class BoTProgressSequence : ProgressSequence
{
    public required PrizeItemData prizeData;
}

/// <summary>
/// The book of treasure: each screw of a won level is a book, and each stage of books has a prize. It has no row in the registry,
/// so nothing starts it.
/// </summary>
public sealed class BookOfTreasureStatus : StageStatus
{
    /// <summary>Under this name its prizes wait in the journal until they have been shown.</summary>
    public const string Source = "BatteryHunter";

    /// <summary>The stages after which the statistics count a player as near the top, on top, and as a winner.</summary>
    const int NearTop = 12, OnTop = 16, Won = 22;

    /// <summary>That of the current stage, or at the end that of the last.</summary>
    [NotStored] public PrizeItemData prizeItemData = new();

    /// <summary>The stages that the last books have passed, until the icon has played them.</summary>
    [NotStored] public List<BoTProgressSequence> progressSequences = [];

    /// <summary>How things stood before those books.</summary>
    [NotStored] public BoTProgressSequence? lastProgress;

    public BookOfTreasureStatus() : base(LiveOpsID.Book_Of_Treasure, unlockLevel: 9) => collectable = true;

    public static BookOfTreasureStatus Instance => SecuredDataSave<BookOfTreasureStatus>.Instance;
    public static List<BookOfTreasureDataSet> dataSet => DataSetter.Instance.BookOfTreasureData;
    public static int EndStage => dataSet.Count;

    public bool ReachEndStage => reachEndStage = currentStage == EndStage;
    public BoTProgressSequence Progress => new() { value = AcquiredNumber, maxValue = numberRequired, prizeData = prizeItemData };

    /// <summary>Takes the books of a won level. Once it is full, the level has brought none.</summary>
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

    /// <summary>Prizes whose show never came are paid now.</summary>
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
