namespace Velkora.Game.Config;

/// <summary>Finds the segment that the player is in, and assigns its values.</summary>
public sealed class SegmentRunner : InstantiateSingleton<SegmentRunner>
{
    public List<BaseSegment> _segments = [];

    public void RunSegmentsTest()
    {
        _segments = AllSegment.Instance.AllSegments;
        if (CheckConditionSegment.GetSegmentAvaiable(_segments) is { } own) SegmentConfigVariable.Instance.Assign(own.segmentConfigApply);
    }
}

public static class CheckConditionSegment
{
    /// <summary>Returns the matching segment with the highest priority. If there are several, the first one wins.</summary>
    public static BaseSegment? GetSegmentAvaiable(List<BaseSegment> segments) =>
        segments.Where(segment => segment.CheckCondition() && segment.conditionPriority >= 0).MaxBy(segment => segment.conditionPriority);
}
