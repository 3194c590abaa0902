namespace Velkora.Game.Events;

/// <summary>Shows the piggy bank as a step in a sequence.</summary>
public sealed class PiggyBankJoinSeqAction(int priority) : PopupSeqAction(priority)
{
    protected override BasePopup Open() => PiggyBankPopup.Open(PiggyBankStatus.Instance);
}
