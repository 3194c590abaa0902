namespace Velkora.Game.Teams;

/// <summary>Teams, chat and friends. None has a manager yet.</summary>
static class TeamsSetup
{
    public static void AddTo(SceneObject app) { }
}
