namespace Velkora.Game.Config;

/// <summary>
/// Adds the player to A/B tests, and takes them out again. For a player, each test is first new, then running, and finally
/// joined, after which it never runs for them again.
/// </summary>
public static class FilterUtils
{
    enum TestOutcome { GoesOn, GoesOnAlone, Ends }

    static PlayerStatus Player => PlayerStatus.Instance;

    /// <summary>Ends and starts tests, and returns those whose values apply. If two assign the same value, the later one wins.</summary>
    public static List<BaseABTest> GetAbTestApprove(BaseUser user, BaseABTest[] abTestArr)
    {
        Player.ResolveAbTests([.. abTestArr]);
        var leaving = new List<BaseABTest>();
        foreach (var running in Player.AbTestsRunning)
        {
            var definitions = Array.FindAll(abTestArr, test => test.id == running.id);
            if (definitions.Length == 0) leaving.Add(running);
            foreach (var definition in definitions)
            {
                var outcome = GetOutcome(running, definition, user);
                if (outcome == TestOutcome.GoesOnAlone) return [running];
                if (outcome == TestOutcome.Ends) leaving.Add(definition);
            }
        }
        End(leaving);
        return BeginNew(abTestArr, user);
    }

    /// <param name="running">The player's copy of the test, as it was when they joined.</param>
    static TestOutcome GetOutcome(BaseABTest running, BaseABTest definition, BaseUser user)
    {
        if (definition.IsOver) return TestOutcome.Ends;
        running.InitMyGroup(user);
        foreach (var (then, now) in new[] { (running.groupA, definition.groupA), (running.groupB, definition.groupB) })
        {
            if (!running.myGroup.IsSameSide(then)) continue;
            if (!now.isActive) return TestOutcome.Ends;
            if (then.isLocked) return now.isLocked ? TestOutcome.GoesOnAlone : TestOutcome.Ends;
        }
        return TestOutcome.GoesOn;
    }

    static void End(List<BaseABTest> leaving)
    {
        foreach (var test in leaving)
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

    static List<BaseABTest> BeginNew(BaseABTest[] tests, BaseUser user)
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

        var begun = new List<BaseABTest>();
        foreach (var test in candidates[false].Where(test => test.CheckCondition(user)))
        {
            begun.Add(test);
            Player.AddAbTestRunning(test.Clone(), user);
        }
        return [.. begun, .. Player.AbTestsRunning];
    }
}
