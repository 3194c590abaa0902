namespace Velkora.Game.Events;

public enum SeqType
{
    /// <summary>Runs beside its like of the same priority. What comes after them waits until all have completed.</summary>
    Parallel,

    /// <summary>Runs alone, and holds the sequence as long as its routine runs.</summary>
    WaitToFinish,
}

public enum SeqActionState { None, Start, Doing, Completed }

/// <summary>A step of a sequence: a popup, a tutorial, an icon that counts up.</summary>
public abstract class SeqAction
{
    /// <summary>Lower ones play first.</summary>
    public int priority;

    public SeqType seqType;
    public SeqActionState state;

    protected SeqAction() => Init();

    public Event OnEventComplete { get; } = new();

    /// <summary>Sets its kind, and the priority that it has unless it is given another.</summary>
    public abstract void Init();

    public abstract IEnumerator DoAction();

    /// <summary>It has played, or was skipped.</summary>
    public virtual void OnEventCompleted()
    {
        OnEventComplete.SafeInvoke();
        UpdateState(SeqActionState.Completed);
    }

    public void UpdateState(SeqActionState newState) => state = newState;
}
