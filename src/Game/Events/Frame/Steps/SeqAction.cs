namespace Velkora.Game.Events;

public enum SeqType
{
    /// <summary>Runs alongside the other parallel steps of the same priority. Later steps wait until all of them have completed.</summary>
    Parallel,

    /// <summary>Runs alone, and holds up the sequence until its routine ends.</summary>
    WaitToFinish,
}

public enum SeqActionState { None, Start, Doing, Completed }

/// <summary>A step in a sequence, such as a popup, a tutorial or an icon that counts up.</summary>
public abstract class SeqAction
{
    /// <summary>Steps with a lower priority play first.</summary>
    public int priority;

    public SeqType seqType;
    public SeqActionState state;

    protected SeqAction() => Init();

    public Event OnEventComplete { get; } = new();

    /// <summary>Sets the step's type and its default priority.</summary>
    public abstract void Init();

    public abstract IEnumerator DoAction();

    /// <summary>Called when the step has played or been skipped.</summary>
    public virtual void OnEventCompleted()
    {
        OnEventComplete.SafeInvoke();
        UpdateState(SeqActionState.Completed);
    }

    public void UpdateState(SeqActionState newState) => state = newState;
}
