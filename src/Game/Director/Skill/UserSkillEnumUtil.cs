namespace Velkora.Game.Director;

public static class UserSkillEnumUtil
{
    /// <summary>Returns the letter of the rank.</summary>
    public static string ToShort(this UserSkillLevel skill) => $"{skill}".Split('_')[0];
}
