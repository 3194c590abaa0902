using Velkora.Game.Board;
using Velkora.Game.Director;

namespace Velkora.Game.Analytics;

partial class gameplay_info
{
    public static string SkillLetter => PipelineDataManager.Instance.UserSkillLevel.ToShort();

    static int Skill => (int)PipelineDataManager.Instance.UserSkillLevel;

    /// <summary>The number of screws on the model, or null if there is no board.</summary>
    static int? ScrewsLeft => ScrewGameManager.Instance?.GetActiveLocksCount();
}
