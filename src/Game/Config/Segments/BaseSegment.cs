namespace Velkora.Game.Config;

/// <summary>The players for whom a condition holds, and the values that they get.</summary>
public sealed class BaseSegment : IChecked
{
    public PlayerStatusCondition conditionSegment = new();

    /// <summary>A player is in one segment only: of those that fit, the one with the highest.</summary>
    public int conditionPriority;

    public List<StringPair> segmentConfigApply = [];

    public bool CheckCondition() => conditionSegment.CheckClause(PlayerStatus.Instance);

    public IEnumerable<string> Faults()
    {
        if (conditionPriority < 0) yield return "conditionPriority: below 0 it is never chosen";
        if (segmentConfigApply.Exists(pair => pair.key == KeyAssignConfig.RedeemCodesConfig))
            yield return "segmentConfigApply: only an A/B test can assign redeem codes";
    }
}
