namespace Velkora.Game.App;

/// <summary>
/// The scenes of the game: home and the levels are registered under the names that they have here. The splash scene stands for the
/// time before the first of them, and the last two don't exist.
/// </summary>
public enum SceneName { None, SplashScene, MenuScene, GameScene, LoadingScene, LevelDesignScene }
