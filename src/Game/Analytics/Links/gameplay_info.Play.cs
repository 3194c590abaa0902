using Velkora.Game.Board;
using Velkora.Game.Director;

namespace Velkora.Game.Analytics;

partial class gameplay_info
{
    public static string SkillLetter => PipelineDataManager.Instance.UserSkillLevel.ToShort();

    static int Skill => (int)PipelineDataManager.Instance.UserSkillLevel;

    /// <summary>The screws on the model, where there is a board.</summary>
    static int? ScrewsLeft => ScrewGameManager.Instance?.GetActiveLocksCount();
}
