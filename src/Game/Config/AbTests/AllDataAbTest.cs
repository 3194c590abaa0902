namespace Velkora.Game.Config;

/// <summary>All A/B tests that there are: those of the file, until the server has named its own.</summary>
public sealed class AllDataAbTest
{
    public List<BaseABTest> AllABTests = [];

    /// <summary>The tests as the text that the server sends.</summary>
    [NotStored] public string AllAbTestData = "";

    /// <summary><see cref="Validate"/> has found nothing wrong.</summary>
    [NotStored] public bool onValid;

    public static AllDataAbTest Instance => ResourceManager.Get<AllDataAbTest>();

    public static List<BaseABTest> GetAbTestByIds(List<BaseABTest> abTests, List<int> ids) =>
        abTests.FindAll(test => ids.Contains(test.id));

    /// <summary>While the server says nothing of tests, none begins, ends or assigns anything.</summary>
    public void RunAllRemoteABTests()
    {
        string text = FirebaseRemote.AllAbTestData;
        if (text == "") return;
        AllABTests = Json.ReadOptional<DataWrapper>(text)?.allABTests ?? AllABTests;
        RunAllLocalABTests();
    }

    public void RunAllLocalABTests() => AbTestRunner.Instance.RunAbTest();

    /// <summary>For authors: stops at the first date that can't be read, and empties it.</summary>
    /// <param name="switchBothSides">Side B of each test is switched on or off as its side A is.</param>
    public void Validate(bool switchBothSides = false)
    {
        onValid = false;
        foreach (var test in AllABTests)
        {
            if (switchBothSides) test.groupB.isActive = test.groupA.isActive;
            if (test.ClearBadDate()) return;
        }
        onValid = true;
    }

    public void ExportAllABTests()
    {
        if (onValid) AllAbTestData = Json.Write(new DataWrapper { allABTests = AllABTests });
    }

    public void ImportAllABTestsFromString() => AllABTests = Json.Read<DataWrapper>(AllAbTestData).allABTests;

    /// <summary>Drops the player's copies of their tests, though not the numbers: the next run copies them anew.</summary>
    public void ClearData()
    {
        PlayerStatus.Instance.AbTestsRunning.Clear();
        PlayerStatus.Instance.AbTestJoined.Clear();
    }

    public sealed class DataWrapper : IChecked
    {
        public List<BaseABTest> allABTests = [];

        public IEnumerable<string> Faults() =>
            allABTests.CountBy(test => test.id).Where(count => count.Value > 1).Select(count => $"allABTests: two have the id {count.Key}");
    }
}
