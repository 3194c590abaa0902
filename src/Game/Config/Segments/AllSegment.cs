namespace Velkora.Game.Config;

/// <summary>All segments that there are: those of the file, until the server has named its own.</summary>
public sealed class AllSegment
{
    public List<BaseSegment> AllSegments = [];

    /// <summary>The segments as the text that the server sends.</summary>
    [NotStored] public string dataAllSegment = "";

    public static AllSegment Instance => ResourceManager.Get<AllSegment>();

    /// <summary>While the server says nothing of segments, the player is in none.</summary>
    public void RunSegmentRemote()
    {
        string text = FirebaseRemote.AllSegmentData;
        if (text == "") return;
        AllSegments = Json.ReadOptional<DataWrapper>(text)?.allSegments ?? AllSegments;
        SegmentRunner.Instance.RunSegmentsTest();
    }

    public void ExportAllABTests() => dataAllSegment = Json.Write(new DataWrapper { allSegments = AllSegments });
    public void ImportAllABTestsFromString() => AllSegments = Json.Read<DataWrapper>(dataAllSegment).allSegments;

    public sealed class DataWrapper
    {
        public List<BaseSegment> allSegments = [];
    }
}
