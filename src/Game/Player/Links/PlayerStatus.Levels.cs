using Velkora.Game.Director;

namespace Velkora.Game.Player;

partial class PlayerStatus
{
    static int LastLevel => LevelFileManager.Instance.maxLevel;
}
