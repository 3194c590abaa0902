using Velkora.Game.Director;

namespace Velkora.Game.Config;

partial class LevelRemoteOption
{
    internal static IEnumerable<int> LevelsOf(LevelSource source) => LevelFileManager.Instance[source].Select(each => each.level);
}
