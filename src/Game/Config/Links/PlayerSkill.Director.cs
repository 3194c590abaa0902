using Velkora.Game.Director;

namespace Velkora.Game.Config;

/// <summary>The rank by which tables choose the player's column.</summary>
static partial class PlayerSkill
{
    public static UserSkillLevel Rank => PipelineDataManager.Instance.UserSkillLevel;
}
