namespace Velkora.Game.Director;

/// <summary>Where a forced loss begins: near the end, where the attempt's plan says, or (so far) near the end as well.</summary>
public enum HardPatternType { Base, AlternatingHard, DynamicHard }

/// <summary>The director's settings for the levels up to one, with the plans that they draw from.</summary>
public abstract class LevelBand<TPlans>
{
    public int ml;

    /// <summary>
    /// Where a plan's target is this or a later attempt, only the first use ever of each booster makes an attempt easy. With 0, later
    /// ones always may, too.
    /// </summary>
    public int ds;

    /// <summary>A player who stalls for so many seconds in the middle of a level gets gentle boxes.</summary>
    public bool es;
    public int st;

    public AllPunishConfig pc = new();
    public HardPatternType hp;
    public List<TPlans> d = [];

    /// <summary>The really hard levels have plans of their own.</summary>
    public bool hh;
    public List<TPlans> hd = [];

    public int MaxLevel { get => ml; set => ml = value; }
    public int DisableSaveAtTarget { get => ds; set => ds = value; }
    public bool EnableSaveEarly { get => es; set => es = value; }
    public int SaveEarlyThreshold { get => st; set => st = value; }
    public AllPunishConfig punishConfig { get => pc; set => pc = value; }
    public HardPatternType HardPatternType { get => hp; set => hp = value; }
    public List<TPlans> DifficultyAtTargets { get => d; set => d = value; }
    public bool HasHardPattern => hh;
    public List<TPlans> HardDifficultyAtTarget => hd;
}

/// <summary>Bands of levels, from the lowest up. The last one goes on for ever.</summary>
public abstract class LevelBands<TBand, TPlans> where TBand : LevelBand<TPlans>
{
    public List<TBand> dl = [];

    public List<TBand> DifficultyConfigAtLevels { get => dl; set => dl = value; }

    public TBand? GetDifficultyConfigAtLevel(int level) => dl.Find(band => band.ml >= level) ?? dl.LastOrDefault();
}
