using Velkora.Game.Director;

namespace Velkora.Game.App;

partial class SceneLoader
{
    static int LastLevel => LevelFileManager.Instance.maxLevel;
}
