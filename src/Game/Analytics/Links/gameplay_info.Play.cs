using Velkora.Game.Board;

namespace Velkora.Game.Analytics;

partial class gameplay_info
{
    /// <summary>The player's skill as a letter. Nobody has rated it.</summary>
    public static string SkillLetter => $"{Skill}";

    static int Skill => 0;

    /// <summary>The screws on the model, where there is a board.</summary>
    static int? ScrewsLeft => ScrewGameManager.Instance?.GetActiveLocksCount();
}
