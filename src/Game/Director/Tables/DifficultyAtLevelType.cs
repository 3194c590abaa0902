namespace Velkora.Game.Director;

/// <summary>The plans for one type of level.</summary>
public sealed class DifficultyAtLevelType
{
    public LevelType t;
    public int tg;
    public List<DifficultyInstanceNew> d = [];

    public LevelType LevelType { get => t; set => t = value; }
    public int TargetRetry { get => tg; set => tg = value; }
    public List<DifficultyInstanceNew> DifficultyInstances { get => d; set => d = value; }

    public DifficultyInstanceNew? GetRandomDifficultyConfig(RandomSource? random = null) => WeightedPattern.Draw(d, random);

    /// <summary>Copies the target to each plan, because a plan is saved without the object around it.</summary>
    public void Validate()
    {
        foreach (var plan in d) plan.tg = tg;
    }

    public IEnumerable<string> Faults()
    {
        if (d.Count == 0) yield return $"type {t} has no plan";
        foreach (var plan in d)
        {
            if (!WeightedPattern.IsFloat(plan.ps)) yield return $"type {t} has a plan without a weight";
            if (plan.tg != tg) yield return $"type {t} has a plan with a target other than {tg}";
            if (plan.df.Count == 0 || (tg > 0 && plan.ld.Count == 0) || plan.ld.Exists(step => step.d == Difficulty.None))
                yield return $"type {t} has an empty plan";
            if (plan.df.Exists(step => step.d is not (Difficulty.Easy or Difficulty.Win or Difficulty.EarlyLevel)))
                yield return $"type {t} has a plan that never relents";
        }
    }
}

/// <summary>The plan for a level. When one of its two lists runs out, it starts again from the beginning.</summary>
public sealed class DifficultyInstanceNew : WeightedPattern
{
    /// <summary>The attempt, counted from 0, from which on the level is meant to be won.</summary>
    public int tg;

    public int TargetRetry { get => tg; set => tg = value; }

    /// <param name="customTarget">Replaces the plan's own target if it is 1 or more.</param>
    public LevelDifficulty GetLevelDifficulty(int retry, int customTarget = -1)
    {
        int target = customTarget >= 1 ? customTarget : tg;
        var (steps, step) = retry < target ? (ld, retry) : (df, retry - target);
        return steps.Count > 0 ? steps[step % steps.Count] : LevelDifficulty.Neutral;
    }
}
