namespace Velkora.Game.Teams;

/// <summary>Teams, chat and friends.</summary>
static class TeamsSetup
{
    public static void AddTo(SceneObject app) => app.Add<ClanWatcher>();
}
