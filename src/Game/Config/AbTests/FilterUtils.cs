namespace Velkora.Game.Config;

/// <summary>
/// Adds the player to A/B tests, and takes them out again. For a player, each test is first new, then running, and finally
/// joined, after which it never runs for them again.
/// </summary>
public static class FilterUtils
{
    enum TestOutcome { Continues, ContinuesAlone, Ends }

    static PlayerStatus Player => PlayerStatus.Instance;

    /// <summary>Ends and starts tests, and returns those whose values apply. If two assign the same value, the later one wins.</summary>
    public static List<BaseABTest> GetAbTestApprove(BaseUser user, BaseABTest[] abTestArr)
    {
        Player.ResolveAbTests([.. abTestArr]);
        var ended = new List<BaseABTest>();
        foreach (var running in Player.AbTestsRunning)
        {
            var definitions = Array.FindAll(abTestArr, test => test.id == running.id);
            if (definitions.Length == 0) ended.Add(running);
            foreach (var definition in definitions)
            {
                var outcome = GetOutcome(running, definition, user);
                if (outcome == TestOutcome.ContinuesAlone) return [running];
                if (outcome == TestOutcome.Ends) ended.Add(definition);
            }
        }
        End(ended);
        return StartNew(abTestArr, user);
    }

    /// <param name="running">The player's copy of the test, as it was when they joined.</param>
    static TestOutcome GetOutcome(BaseABTest running, BaseABTest definition, BaseUser user)
    {
        if (definition.IsOver) return TestOutcome.Ends;
        running.InitMyGroup(user);
        foreach (var (old, current) in new[] { (running.groupA, definition.groupA), (running.groupB, definition.groupB) })
        {
            if (!running.myGroup.IsSameVariant(old)) continue;
            if (!current.isActive) return TestOutcome.Ends;
            if (old.isLocked) return current.isLocked ? TestOutcome.ContinuesAlone : TestOutcome.Ends;
        }
        return TestOutcome.Continues;
    }

    static void End(List<BaseABTest> ended)
    {
        foreach (var test in ended)
        {
            Player.AddAbTestJoined(test.Clone());
            Player.RemoveAbTestRunningById(test.id);
        }

        // IDs that still have no copy came from the cloud save, and belong to tests that no longer exist.
        foreach (int id in Player.RunningIds.Except(Player.AbTestsRunning.Select(test => test.id)).ToList())
        {
            Player.AddJoinedId(id);
            Player.RemoveRunningId(id);
        }
    }

    static List<BaseABTest> StartNew(BaseABTest[] tests, BaseUser user)
    {
        var candidates = tests
            .Where(test => !Player.RunningIds.Contains(test.id) && !Player.JoinedIds.Contains(test.id))
            .Where(test => test.IsGroupA(user) || test.IsGroupB(user))
            .ToLookup(test => (test.IsGroupA(user) ? test.groupA : test.groupB).isLocked);

        foreach (var locked in candidates[true])
        {
            if (!locked.CheckCondition(user) || Player.AbTestsRunning.Count > 0) continue;
            Player.AddAbTestRunning(locked.Clone(), user);
            return [locked];
        }

        var started = new List<BaseABTest>();
        foreach (var test in candidates[false].Where(test => test.CheckCondition(user)))
        {
            started.Add(test);
            Player.AddAbTestRunning(test.Clone(), user);
        }
        return [.. started, .. Player.AbTestsRunning];
    }
}
