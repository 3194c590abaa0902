namespace Velkora.Game.Player;

// The player's A/B tests. They are identified by their ids, and each is stored with a copy of the test as it was defined at the time.
partial class PlayerStatus
{
    /// <summary>The ids of the tests that are running for the player.</summary>
    [field: Stored] public List<int> RunningIds { get; set => Set(ref field, value); } = [];

    /// <summary>The ids of the tests that have ended for the player, and never start again.</summary>
    [field: Stored] public List<int> JoinedIds { get; set => Set(ref field, value); } = [];

    /// <summary>The running tests in the order in which they started, each with the player's variant.</summary>
    [field: Stored] public List<BaseABTest> AbTestsRunning { get; set => Set(ref field, value); } = [];

    [field: Stored] public List<BaseABTest> AbTestJoined { get; set => Set(ref field, value); } = [];
    [field: Stored] public string AbTestVersion { get; set => Set(ref field, value); } = "";

    public void AddAbTestRunning(BaseABTest abTest, BaseUser user)
    {
        WQLogger.Log($"AddAbTestRunning, Truoc khi add Count = {AbTestsRunning.Count} add them {abTest.id}");
        if (AbTestsRunning.Exists(test => test.id == abTest.id)) return;
        AbTestsRunning = [.. AbTestsRunning, abTest];
        AddRunningId(abTest.id);
        AnalyticsManager.AbTestEnter(abTest.id, abTest.IsGroupA(user) ? "A" : abTest.IsGroupB(user) ? "B" : "Z");
    }

    public void AddAbTestJoined(BaseABTest abTest)
    {
        if (AbTestJoined.Exists(test => test.id == abTest.id)) return;
        AbTestJoined = [.. AbTestJoined, abTest];
        AddJoinedId(abTest.id);
    }

    public void RemoveAbTestRunningById(int id)
    {
        if (AbTestsRunning.RemoveAll(test => test.id == id) > 0) RemoveRunningId(id);
    }

    public void RemoveAbTestJoinedById(int id)
    {
        if (AbTestJoined.RemoveAll(test => test.id == id) > 0) RemoveJoinedId(id);
    }

    public void AddRunningId(int id)
    {
        if (!RunningIds.Contains(id)) RunningIds = [.. RunningIds, id];
    }

    public void AddJoinedId(int id)
    {
        if (!JoinedIds.Contains(id)) JoinedIds = [.. JoinedIds, id];
    }

    public void RemoveRunningId(int id)
    {
        if (RunningIds.Contains(id)) RunningIds = [.. RunningIds.Where(each => each != id)];
    }

    public void RemoveJoinedId(int id)
    {
        if (JoinedIds.Contains(id)) JoinedIds = [.. JoinedIds.Where(each => each != id)];
    }

    /// <summary>Restores the ids from the cloud save. The copies are replaced by the tests as they are defined now.</summary>
    public void RestoreAbTests(IEnumerable<int> runningIds, IEnumerable<int> joinedIds)
    {
        (RunningIds, JoinedIds) = ([.. runningIds], [.. joinedIds]);
        (AbTestsRunning, AbTestJoined) = ([], []);
        ResolveAbTests(AllDataAbTest.Instance.AllABTests);
    }

    /// <summary>
    /// Adds the copies that are missing for some ids, because the cloud save may have arrived before the test definitions.
    /// </summary>
    public void ResolveAbTests(List<BaseABTest> definitions)
    {
        if (FindMissing(RunningIds, AbTestsRunning) is [_, ..] running) AbTestsRunning = [.. AbTestsRunning, .. running];
        if (FindMissing(JoinedIds, AbTestJoined) is [_, ..] joined) AbTestJoined = [.. AbTestJoined, .. joined];

        List<BaseABTest> FindMissing(List<int> ids, List<BaseABTest> copies) =>
            AllDataAbTest.GetAbTestByIds(definitions, [.. ids.Except(copies.Select(test => test.id))]);
    }
}
