using Velkora.Game.Home;

namespace Velkora.Game.Events;

/// <summary>Shows the weekly leaderboard to the player once, when it unlocks.</summary>
public sealed class WeeklyLeaderboardUnlockSeqAction : SeqAction
{
    public override void Init() => (seqType, priority) = (SeqType.WaitToFinish, 80);

    public override IEnumerator DoAction()
    {
        yield return SequenceManager.WaitPopupReady();
        if (HomeManager.Instance is not { } home) yield break;
        home.ActiveMenuTab(MenuTabID.Leaderboard);
        OnEventCompleted();
    }

    public override void OnEventCompleted()
    {
        WeeklyLeaderboardStatus.Instance.UnlockShowed = true;
        base.OnEventCompleted();
    }
}
