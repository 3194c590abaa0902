using Velkora.Game.Board;
using Velkora.Game.Director;
using Velkora.Game.Events;
using Velkora.Game.Home;
using Velkora.Game.LevelFlow;
using Velkora.Game.Teams;

namespace Velkora.Game;

/// <summary>All that lives from the start of the game to its end. Each folder brings its own managers and scenes.</summary>
public static class AppScene
{
    /// <summary>Builds it, from the ground up, in the scene that no change of scenes ends. Program and tests begin with this.</summary>
    public static void Build()
    {
        var app = new SceneObject("App");
        AnalyticsSetup.ForwardErrorsOf(app);

        AppSetup.AddTo(app);
        ConfigSetup.AddTo(app);
        PlayerSetup.AddTo(app);
        AnalyticsSetup.AddTo(app);
        UiSetup.AddTo(app);

        DirectorSetup.AddTo(app);
        BoardSetup.AddTo(app);

        LevelFlowSetup.AddTo(app);
        EventsSetup.AddTo(app);
        TeamsSetup.AddTo(app);
        HomeSetup.AddTo(app);

        Runtime.Current.Scenes.Persistent.Add(app);
    }
}
