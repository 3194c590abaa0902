namespace Velkora.Game.Config;

/// <summary>All A/B tests: the ones in the configuration file, until the server has sent its own.</summary>
public sealed class AllDataAbTest
{
    public List<BaseABTest> AllABTests = [];

    /// <summary>The tests in the text form that the server sends.</summary>
    [NotStored] public string AllAbTestData = "";

    /// <summary>Whether <see cref="Validate"/> found no errors.</summary>
    [NotStored] public bool onValid;

    public static AllDataAbTest Instance => ResourceManager.Get<AllDataAbTest>();

    public static List<BaseABTest> GetAbTestByIds(List<BaseABTest> abTests, List<int> ids) =>
        abTests.FindAll(test => ids.Contains(test.id));

    /// <summary>Switches to the server's tests and runs them. If the server sends none, no test starts, ends or assigns anything.</summary>
    public void RunAllRemoteABTests()
    {
        string text = FirebaseRemote.AllAbTestData;
        if (text == "") return;
        AllABTests = Json.ReadOptional<DataWrapper>(text)?.allABTests ?? AllABTests;
        RunAllLocalABTests();
    }

    public void RunAllLocalABTests() => AbTestRunner.Instance.RunAbTest();

    /// <summary>For authors: checks all dates. Stops at the first one that can't be read, and clears it.</summary>
    /// <param name="switchBothSides">Whether to switch variant B of each test on or off to match variant A.</param>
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

    /// <summary>Deletes the player's copies of their tests. Their IDs are kept, so the next run copies the tests again.</summary>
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
