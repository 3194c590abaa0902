using Velkora.Game.Board;
using Velkora.Services.Remote;

namespace Velkora.Content.Gallery;

/// <summary>The game in which one exhibit is shown.</summary>
sealed class Stand(LanguageSetting language, (int Width, int Height) size) : IDisposable
{
    /// <summary>
    /// The remote values that exhibits get. Everything that they show is turned on here, whatever somebody is trying out in the file of
    /// remote values.
    /// </summary>
    static readonly Dictionary<string, string> remoteValues = new()
    {
        ["EnableLocalization"] = "true",
        ["enable_show_tut_piggy"] = "true",
        ["IapAtLevel"] = "1",
        ["MultipleCoinPiggy"] = "2",
        ["season_pass_unlock_Level"] = "34",
        ["survival_duration"] = "36",
        ["survival_reward_coin"] = "2500",
    };

    /// <summary>The levels at which boosters unlock in exhibits, whatever the game's configuration says.</summary>
    static readonly (ItemID Booster, int Level)[] boosters =
        [(ItemID.DrillBooster, 6), (ItemID.BroomBooster, 10), (ItemID.MagnetBooster, 13), (ItemID.HammerBooster, 15)];

    RunningGame? game;

    /// <summary>The game that the exhibit has started. If there is none yet, a new player's game starts.</summary>
    public RunningGame Game => game ?? Start();

    /// <summary>The seconds from the exhibit's last step to its picture. The default is long enough for everything to settle.</summary>
    public float Delay { get; set; } = 1.65f;

    /// <summary>Starts a game for the kind of player the exhibit needs, in the gallery's language and window size.</summary>
    public RunningGame Start(int level = 1, int? coins = null, Action<HeadlessHost>? arrange = null, bool lessons = false)
    {
        game?.Dispose();
        game = RunningGame.Start(level, coins, host =>
        {
            host.Resize(size.Width, size.Height);
            host.Runtime.Preferences.Set(LocalizationManager.PREFS_LANGUAGE_SETTING, (int)language);
            ((LocalRemoteValues)host.Runtime.Get<ExternalServices>().RemoteValues).Server = () => remoteValues;
            foreach (var (booster, unlockLevel) in boosters) BoosterConfig.Instance[booster]?.ul = unlockLevel;
            arrange?.Invoke(host);
        }, lessons, content: Sources.Content.Folder);
        if (!lessons) TutorialManager.Instance?.HideTut(); // the first level's lesson
        return game;
    }

    /// <summary>Shows the exhibit, then runs the game up to the moment of the picture.</summary>
    public void Show(Exhibit exhibit)
    {
        exhibit.Show(this);
        Game.Run(Delay);
    }

    /// <summary>Adds an empty layer in front of the game.</summary>
    public RectTransform AddLayer()
    {
        var scene = Game.Runtime.Scenes.Active;
        var layer = new RectTransform();
        new SceneObject("Stand", transform: layer).Add(new Canvas { Order = 900, FillsWindow = true });
        scene.Add(layer.Object);
        return layer;
    }

    /// <summary>Adds a layer with a background that hides the game.</summary>
    public RectTransform AddPage((float At, Color Color)[]? background = null)
    {
        var layer = AddLayer();
        layer.AddShape(new PageBackground(background ?? BackgroundGradients.Page), Place.Fill());
        return layer.Add(Place.View);
    }

    /// <summary>Holds buttons down with one finger each.</summary>
    public void Hold(IEnumerable<Button> buttons)
    {
        Game.Step();
        foreach (var (finger, button) in buttons.Index())
            Game.Runtime.Input.Feed(new PointerEvent(finger, PointerPhase.Down, button.WindowCenter));
    }

    public void Dispose() => game?.Dispose();
}
