namespace Velkora.Game.Home;

/// <summary>The home screen. It has no scene yet.</summary>
static class HomeSetup
{
    public static void AddTo(SceneObject app) { }
}
