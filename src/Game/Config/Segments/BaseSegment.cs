namespace Velkora.Game.Config;

/// <summary>The players who meet a condition, and the values that they get.</summary>
public sealed class BaseSegment : IChecked
{
    public PlayerStatusCondition conditionSegment = new();

    /// <summary>
    /// The priority. A player is only ever in one segment: of those whose conditions they meet, the one with the highest
    /// priority.
    /// </summary>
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
