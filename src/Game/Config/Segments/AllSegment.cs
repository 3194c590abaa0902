namespace Velkora.Game.Config;

/// <summary>All player segments: the ones in the configuration file, until the server has sent its own.</summary>
public sealed class AllSegment
{
    public List<BaseSegment> AllSegments = [];

    /// <summary>The segments in the text form that the server sends.</summary>
    [NotStored] public string dataAllSegment = "";

    public static AllSegment Instance => ResourceManager.Get<AllSegment>();

    /// <summary>Switches to the server's segments, and finds the player's. If the server sends none, the player isn't in any.</summary>
    public void RunSegmentRemote()
    {
        string text = FirebaseRemote.AllSegmentData;
        if (text == "") return;
        AllSegments = Json.ReadOptional<DataWrapper>(text)?.allSegments ?? AllSegments;
        SegmentRunner.Instance.RunSegmentsTest();
    }

    /// <summary>Writes the segments, not A/B tests, to <see cref="dataAllSegment"/>.</summary>
    public void ExportAllABTests() => dataAllSegment = Json.Write(new DataWrapper { allSegments = AllSegments });

    /// <summary>Reads the segments from <see cref="dataAllSegment"/>.</summary>
    public void ImportAllABTestsFromString() => AllSegments = Json.Read<DataWrapper>(dataAllSegment).allSegments;

    public sealed class DataWrapper
    {
        public List<BaseSegment> allSegments = [];
    }
}
