namespace Velkora.Game.Events;

/// <summary>Shows the piggy bank as a step of a sequence.</summary>
public sealed class PiggyBankJoinSeqAction : SeqAction
{
    public PiggyBankJoinSeqAction(int priority) => this.priority = priority;

    public override void Init() => seqType = SeqType.WaitToFinish;

    public override IEnumerator DoAction()
    {
        var popup = PiggyBankPopup.Open(PiggyBankStatus.Instance);
        yield return Wait.Until(() => popup.DoneHidden);
        OnEventCompleted();
    }
}
