using Velkora.Game.Director;

namespace Velkora.Game.Config;

/// <summary>Provides the skill that decides which column of a table applies to the player.</summary>
static partial class PlayerSkill
{
    public static UserSkillLevel Rank => PipelineDataManager.Instance.UserSkillLevel;
}
