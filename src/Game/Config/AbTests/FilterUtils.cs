namespace Velkora.Game.Config;

/// <summary>Moves the player through the A/B tests. For them a test is new, then running, and then joined, which is final.</summary>
public static class FilterUtils
{
    enum TestOutcome { GoesOn, GoesOnAlone, Ends }

    static PlayerStatus Player => PlayerStatus.Instance;

    /// <summary>Ends and begins tests, and gives those whose values hold. Of two that assign the same, the later one wins.</summary>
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

    /// <param name="running">The player's copy, as the test was when they joined it.</param>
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

        // What is left without a copy came from the cloud, and is of a test that there no longer is.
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
