namespace Velkora.Game.Director;

public static class UserSkillEnumUtil
{
    /// <summary>Its letter.</summary>
    public static string ToShort(this UserSkillLevel skill) => $"{skill}".Split('_')[0];
}
