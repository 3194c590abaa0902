using Velkora.Game.Events;

namespace Velkora.Game.Tests.Events;

/// <summary>An event made for the tests. It follows the piggy bank's schedule, whose weeks begin on Mondays.</summary>
class TestEventStatus() : EventStatus(LiveOpsID.Piggy_Bank, unlockLevel: 30)
{
    public bool holdsPrize;

    public static TestEventStatus Instance => SecuredDataSave<TestEventStatus>.Instance;

    public override bool HasPrizeUnclaim => holdsPrize;

    /// <summary>Adds the event to the registry, with its icon on the left in place of the piggy bank's.</summary>
    public static TestEventStatus Register()
    {
        EventRegistry.Register(EventRegistry.Get<PiggyBankStatus>()! with { icon = null });
        EventRegistry.Register(EventMetadata.Of<TestEventStatus>(LiveOpsID.Piggy_Bank) with
        {
            icon = EventIconRow.Of(TestEventIcon.Build, EventSide.Left, order: 0),
            startPopupID = PopupID.RoyalLeagueStartPopup,
            unlockPriority = 402,
        });
        return Instance;
    }

    /// <summary>Starts a round of this many seconds, and puts it into this state.</summary>
    public TestEventStatus Running(EventState state, double seconds)
    {
        StartEvent(originalID, EventTimeManager.SecondsFromNow(seconds));
        ChangeState(state);
        return this;
    }
}

sealed class TestEventIcon : InfoBase
{
    public int Counted { get; private set; }
    public bool Fails { get; set; }

    /// <summary>What the icon shows: "hidden", "locked", or its text, with a "!" for the red dot.</summary>
    public string Look =>
        !Object.Active ? "hidden" : lockHandler!.Object.Active ? "locked" : remainTimeTxt!.Text + (alertIcon!.Active ? "!" : "");

    public static TestEventIcon Build(RectTransform column) => new HomeIcon(column, "gift").Finish(new TestEventIcon(), hasTeaser: true);

    public override void SetStatus(EventStatus status)
    {
        if (Fails) throw new InvalidOperationException();
        base.SetStatus(status);
    }

    public override void PlayResultAnimation(int number, Action? onComplete)
    {
        Counted += number;
        onComplete?.Invoke();
    }
}

/// <summary>Writes "a(" when it begins, and ")a" when it has completed.</summary>
sealed class TestStep : SeqAction
{
    readonly Func<IEnumerator> steps;

    public TestStep(List<string> log, string name, int priority, SeqType type = SeqType.WaitToFinish, float seconds = 0.1f)
    {
        (this.priority, seqType, steps) = (priority, type, Play);
        OnEventComplete.Add(() => log.Add($"){name}"));

        IEnumerator Play()
        {
            log.Add($"{name}(");
            yield return Wait.Seconds(seconds);
            if (FailsLate) throw new InvalidOperationException(name);
            OnEventCompleted();
        }
    }

    public bool FailsAtOnce { get; init; }
    public bool FailsLate { get; init; }

    public override void Init() { }

    public override IEnumerator DoAction() => FailsAtOnce ? throw new InvalidOperationException("at once") : steps();
}
