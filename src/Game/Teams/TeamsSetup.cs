namespace Velkora.Game.Teams;

/// <summary>Sets up teams, chat and friends.</summary>
static class TeamsSetup
{
    public static void AddTo(SceneObject app) => app.Add<ClanWatcher>();
}
