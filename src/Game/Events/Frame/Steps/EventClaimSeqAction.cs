namespace Velkora.Game.Events;

/// <summary>Makes an icon on the win screen count up what the level has earned.</summary>
public sealed class EventClaimSeqAction : SeqAction
{
    readonly InfoBase infoBase;
    readonly float delay;

    public EventClaimSeqAction(InfoBase infoBase, int number, int priority, float delay) =>
        (this.infoBase, this.number, this.priority, this.delay) = (infoBase, number, priority, delay);

    public int number { get; }

    public override void Init() => (priority, seqType) = (50, SeqType.Parallel);

    public override IEnumerator DoAction()
    {
        yield return WaitForSecondsCache.Get(delay);
        if (infoBase.Status is { IsAssetReady: true }) infoBase.PlayResultAnimation(number, OnEventCompleted);
        else
        {
            WQLogger.Log($"{infoBase.Name} isn't ready to count up");
            OnEventCompleted();
        }
        while (state != SeqActionState.Completed) yield return null;
    }
}
