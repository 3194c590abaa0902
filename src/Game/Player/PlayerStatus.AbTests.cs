namespace Velkora.Game.Player;

/// <summary>The player's A/B tests. Their numbers say which they are; beside each stands a copy of the test as it then was.</summary>
partial class PlayerStatus
{
    /// <summary>The numbers of the tests that go on for the player.</summary>
    [field: Stored] public List<int> RunningIds { get; set => Set(ref field, value); } = [];

    /// <summary>Those that the player has been through, and that never begin again.</summary>
    [field: Stored] public List<int> JoinedIds { get; set => Set(ref field, value); } = [];

    /// <summary>In the order in which they began, each with the player's side.</summary>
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

    /// <summary>Takes over the numbers from the cloud. The tests as they are known now stand in for the copies.</summary>
    public void RestoreAbTests(IEnumerable<int> runningIds, IEnumerable<int> joinedIds)
    {
        (RunningIds, JoinedIds) = ([.. runningIds], [.. joinedIds]);
        (AbTestsRunning, AbTestJoined) = ([], []);
        ResolveAbTests(AllDataAbTest.Instance.AllABTests);
    }

    /// <summary>Finds the tests for numbers that have no copy yet: the cloud may have answered before the server of the tests.</summary>
    public void ResolveAbTests(List<BaseABTest> definitions)
    {
        if (FindMissing(RunningIds, AbTestsRunning) is [_, ..] running) AbTestsRunning = [.. AbTestsRunning, .. running];
        if (FindMissing(JoinedIds, AbTestJoined) is [_, ..] joined) AbTestJoined = [.. AbTestJoined, .. joined];

        List<BaseABTest> FindMissing(List<int> ids, List<BaseABTest> copies) =>
            AllDataAbTest.GetAbTestByIds(definitions, [.. ids.Except(copies.Select(test => test.id))]);
    }
}
