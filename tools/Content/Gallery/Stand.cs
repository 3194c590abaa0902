using Velkora.Game.Board;
using Velkora.Services.Remote;

namespace Velkora.Content.Gallery;

/// <summary>The place where one exhibit is shown, in a game of its own.</summary>
sealed class Stand(LanguageSetting language, (int Width, int Height) size) : IDisposable
{
    /// <summary>
    /// What the server sends here, whatever somebody tries out in the file of remote values: all that the exhibits show is on.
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

    /// <summary>The exhibits' players have come this far for each booster, from whatever level on the game has it.</summary>
    static readonly (ItemID Booster, int Level)[] boosters =
        [(ItemID.DrillBooster, 6), (ItemID.BroomBooster, 10), (ItemID.MagnetBooster, 13), (ItemID.HammerBooster, 15)];

    RunningGame? game;

    /// <summary>The one that the exhibit has started, or else that of a new player.</summary>
    public RunningGame Game => game ?? Start();

    /// <summary>The seconds from the exhibit's last step to its picture. At first long enough for everything to have arrived.</summary>
    public float Delay { get; set; } = 1.65f;

    /// <summary>Starts the game for the player whom the exhibit needs, in the stand's language and window.</summary>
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
        if (!lessons) TutorialManager.Instance?.HideTut(); // that of the first level
        return game;
    }

    /// <summary>Leaves the game at the moment of the picture.</summary>
    public void Show(Exhibit exhibit)
    {
        exhibit.Show(this);
        Game.Run(Delay);
    }

    /// <summary>An empty layer over the game.</summary>
    public RectTransform AddLayer()
    {
        var scene = Game.Runtime.Scenes.Active;
        var layer = new RectTransform();
        new SceneObject("Stand", transform: layer).Add(new Canvas { Order = 900, FillsWindow = true });
        scene.Add(layer.Object);
        return layer;
    }

    /// <summary>The same with a ground that hides the game.</summary>
    public RectTransform AddPage((float At, Color Color)[]? ground = null)
    {
        var layer = AddLayer();
        layer.AddShape(new PageBackground(ground ?? BackgroundGradients.Page), Place.Fill());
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
