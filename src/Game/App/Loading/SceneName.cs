namespace Velkora.Game.App;

/// <summary>The scenes of the game. Each is registered under the name that it has here.</summary>
public enum SceneName { None, SplashScene, MenuScene, GameScene, LoadingScene, LevelDesignScene }
