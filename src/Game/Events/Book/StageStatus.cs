namespace Velkora.Game.Events;

/// <summary>An event in which items are collected, stage by stage. What a stage leaves over counts for the next.</summary>
public abstract class StageStatus(LiveOpsID id, int unlockLevel) : EventStatus(id, unlockLevel)
{
    /// <summary>The one that is being worked on, from 0. After the last it is their number.</summary>
    public int currentStage;

    public int acquiredNumber, numberRequired;

    /// <summary>Every stage is passed.</summary>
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

    /// <summary>Items are about to come.</summary>
    public virtual void SetLastProgress() { }

    /// <summary>The stage's number has moved on. All else is still that of the one that was passed.</summary>
    public virtual void OnPassStage() { }

    /// <summary>Looks up what the stage takes.</summary>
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
