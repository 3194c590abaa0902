namespace Velkora.Game.Events;

/// <summary>An event in which the player collects items to complete stages. Surplus items count towards the next stage.</summary>
public abstract class StageStatus(LiveOpsID id, int unlockLevel) : EventStatus(id, unlockLevel)
{
    /// <summary>The stage in progress, from 0. Once all stages are completed, this is the number of stages.</summary>
    public int currentStage;

    public int acquiredNumber, numberRequired;

    /// <summary>Whether every stage is completed.</summary>
    public bool reachEndStage;

    public Event OnPassStageEvent { get; } = new();

    public int AcquiredNumber
    {
        get => reachEndStage ? numberRequired : acquiredNumber;
        set => DataPersistent.RunInTransaction(() => Collect(value));
    }

    public bool IsEndStage => reachEndStage;
    public int NextStage => currentStage + 1;
    public int NumberRequired => numberRequired;

    public override void StartEvent(LiveOpsID activeID, DateTime endTime)
    {
        (currentStage, acquiredNumber) = (0, 0);
        UpdateStageData();
        base.StartEvent(activeID, endTime);
    }

    /// <summary>Called just before items are added.</summary>
    public virtual void SetLastProgress() { }

    /// <summary>Called when a stage has been completed. <see cref="currentStage"/> has already moved on; everything else hasn't.</summary>
    public virtual void OnPassStage() { }

    /// <summary>Looks up the current stage's requirements.</summary>
    public abstract void UpdateStageData();

    void Collect(int number)
    {
        SetLastProgress();
        acquiredNumber = number;
        while (acquiredNumber >= numberRequired)
        {
            currentStage++;
            OnPassStageEvent.SafeInvoke();
            OnPassStage();
            acquiredNumber -= numberRequired;
            UpdateStageData();
        }
        if (reachEndStage) acquiredNumber = numberRequired;
        Save();
    }
}
