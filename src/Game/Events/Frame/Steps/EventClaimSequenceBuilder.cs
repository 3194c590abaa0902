namespace Velkora.Game.Events;

/// <summary>Defines when an event's icon counts up on the win screen, by how much, and after how many seconds.</summary>
public sealed record IconAnimationRule(EventStatus status, Func<Result, bool> condition, Func<Result, int> amount, float delay);

/// <summary>A popup that always follows the win screen if its condition is met.</summary>
public sealed record MandatoryPopupRule(Func<Result, bool> condition, Func<Result, SeqAction?> createAction);

/// <summary>A popup that may follow the win screen if its condition is met. Only the one with the highest priority is shown.</summary>
public sealed record ExclusivePopupRule(int priority, Func<Result, bool> condition, Func<Result, SeqAction?> createAction);

/// <summary>Builds the steps that follow a won level, from the rules of the events in the registry and any rules registered here.</summary>
/// <param name="infoList">The icons on the win screen.</param>
public sealed class EventClaimSequenceBuilder(Result gameResult, List<InfoBase>? infoList)
{
    const int IconPriority = 51;

    static CustomRules Custom => Runtime.Current.Get<CustomRules>();

    public static void RegisterIconAnimation(EventStatus status, Func<Result, bool> condition, Func<Result, int> amount, float delay) =>
        Custom.Icons.Add(new(status, condition, amount, delay));

    public static void RegisterMandatoryPopup(Func<Result, bool> condition, Func<Result, SeqAction?> createAction) =>
        Custom.Mandatory.Add(new(condition, createAction));

    public static void RegisterExclusivePopup(int priority, Func<Result, bool> condition, Func<Result, SeqAction?> createAction) =>
        Custom.Exclusive.Add(new(priority, condition, createAction));

    /// <summary>Builds the steps for the icons, which all play together.</summary>
    public List<SeqAction> BuildIconAnimations()
    {
        List<SeqAction> steps = [];
        foreach (var rule in OfEvents(status => status.WinAnimation).OrderBy(rule => rule.delay).Concat(Custom.Icons))
            if (rule.condition(gameResult) && FindInfoByStatus(rule.status) is { } icon)
                steps.Add(new EventClaimSeqAction(icon, rule.amount(gameResult), IconPriority, rule.delay));
        return steps;
    }

    public List<SeqAction> BuildPopupSequences()
    {
        var steps = Custom.Mandatory.Where(rule => rule.condition(gameResult)).Select(rule => rule.createAction(gameResult)).ToList();
        var due = OfEvents(status => status.WinPopup).Concat(Custom.Exclusive).Where(rule => rule.condition(gameResult));
        steps.Add(due.MaxBy(rule => rule.priority)?.createAction(gameResult));
        return [.. steps.OfType<SeqAction>()];
    }

    public InfoBase? FindInfoByStatus(EventStatus status) =>
        infoList?.Find(icon => icon.GetType() == EventRegistry.Get(status.GetType())?.infoType);

    static IEnumerable<TRule> OfEvents<TRule>(Func<EventStatus, TRule?> ruleOf) =>
        EventRegistry.GetAllStatuses().Select(ruleOf).OfType<TRule>();

    sealed class CustomRules
    {
        public readonly List<IconAnimationRule> Icons = [];
        public readonly List<MandatoryPopupRule> Mandatory = [];
        public readonly List<ExclusivePopupRule> Exclusive = [];
    }
}
