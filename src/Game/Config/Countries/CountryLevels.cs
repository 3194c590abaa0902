namespace Velkora.Game.Config;

/// <summary>A number for each level and skill, for certain countries.</summary>
public sealed class CountryLevels : CountryConfigBase
{
    public List<CountryLevel> l = [];

    public List<CountryLevel> levels { get => l; set => l = value; }

    /// <summary>Returns the number from the row for exactly this level.</summary>
    public int? At(int level, UserSkillLevel skill) => l.Find(row => row.level == level)?.For(skill);

    /// <summary>Returns the number from the first row whose level is at least this one.</summary>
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
