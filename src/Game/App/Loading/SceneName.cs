namespace Velkora.Game.App;

/// <summary>
/// The scenes of the game. The home screen and the levels are registered under these names. SplashScene stands for the time
/// before the first scene has loaded, and the last two don't exist.
/// </summary>
public enum SceneName { None, SplashScene, MenuScene, GameScene, LoadingScene, LevelDesignScene }
