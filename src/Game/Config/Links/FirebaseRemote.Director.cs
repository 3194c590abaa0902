using Velkora.Game.Director;

namespace Velkora.Game.Config;

partial class FirebaseRemote
{
    /// <summary>The server's values may have chosen other levels for the player.</summary>
    void PreloadLevels() => StartRoutine(LevelFileManager.Instance.IE_PreloadLevel(3));
}
