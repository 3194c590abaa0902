namespace Velkora.Game.Director;

/// <summary>
/// When a forced loss begins: near the end of the level (Base), or already at the point in the attempt's plan (AlternatingHard). For now,
/// DynamicHard is the same as Base.
/// </summary>
public enum HardPatternType { Base, AlternatingHard, DynamicHard }

/// <summary>The director's settings for the levels up to <see cref="ml"/>, with the plans to draw from.</summary>
public abstract class LevelBand<TPlans>
{
    public int ml;

    /// <summary>
    /// If a plan's target is this attempt or a later one, only the first ever use of each booster makes an attempt easy. With 0,
    /// later uses can always do so, too.
    /// </summary>
    public int ds;

    /// <summary>Whether a player who pauses for more than <see cref="st"/> seconds in the middle of a level gets some easy boxes.</summary>
    public bool es;
    public int st;

    public AllPunishConfig pc = new();
    public HardPatternType hp;
    public List<TPlans> d = [];

    /// <summary>Whether really hard levels have their own plans.</summary>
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

/// <summary>Bands of levels, from the lowest up. The last one also applies to all levels after it.</summary>
public abstract class LevelBands<TBand, TPlans> where TBand : LevelBand<TPlans>
{
    public List<TBand> dl = [];

    public List<TBand> DifficultyConfigAtLevels { get => dl; set => dl = value; }

    public TBand? GetDifficultyConfigAtLevel(int level) => dl.Find(band => band.ml >= level) ?? dl.LastOrDefault();
}
