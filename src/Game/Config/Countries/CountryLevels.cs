namespace Velkora.Game.Config;

/// <summary>For some countries: a number for each level and skill.</summary>
public sealed class CountryLevels : CountryConfigBase
{
    public List<CountryLevel> l = [];

    public List<CountryLevel> levels { get => l; set => l = value; }

    /// <summary>From the row of just this level.</summary>
    public int? At(int level, UserSkillLevel skill) => l.Find(row => row.level == level)?.For(skill);

    /// <summary>From the first row that reaches up to this level.</summary>
    public int? UpTo(int level, UserSkillLevel skill) => l.Find(row => row.level >= level)?.For(skill);
}

public sealed class CountryLevel
{
    public int l = 1;
    public List<LevelByUserSkill> t = [];

    public int level { get => l; set => l = value; }
    public List<LevelByUserSkill> levelByUserSkills { get => t; set => t = value; }

    public int? For(UserSkillLevel skill) => t.Find(cell => cell.userSkill == skill)?.playtime;
}

public sealed class LevelByUserSkill
{
    public UserSkillLevel s = UserSkillLevel.A_Kem;
    public int m;

    public UserSkillLevel userSkill { get => s; set => s = value; }
    public int playtime { get => m; set => m = value; }
}
