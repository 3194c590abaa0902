namespace Velkora.Game.Board;

/// <summary>Debug options for testers: end the current level, hide its UI, and tune the controls.</summary>
public sealed class BoardOptions : IDebugOptions
{
    public static readonly DebugRequirement Level = new(
        () => ScrewGameManager.Instance is { levelLoaded: true, levelData.IsDestroyed: false },
        "a loaded level");

    /// <summary>Requires a level without a result, because a second result would be recorded and rewarded again.</summary>
    public static readonly DebugRequirement Play = new(() => Level.IsMet() && !Board.IsGameEnd, "a level that is being played");

    static ScrewGameManager Board => ScrewGameManager.Instance!;
    static UserInteractions Interactions => UserInteractions.Instance!;

    public void AddTo(DebugOptions options)
    {
        DebugRange fine = new(Step: 0.05m), finest = new(Step: 0.01m);
        options.Category("UI", "screw", Level).Button(HideGameUI).Button(ShowGameUI);
        options.Category("Camera", "search", Level)
            .Field("RotationSpeed", () => ref Interactions.rotationSpeed, new(Step: 0.5m))
            .Field("mobileFactor", () => ref Interactions.mobileFactor, fine)
            .Field("mobileDampingFactor", () => ref Interactions.mobileDampingFactor)
            .Field("maxVelocity", () => ref Interactions.maxVelocity, new(Step: 60))
            .Field("rotationSmoothness", () => ref Interactions.rotationSmoothness)
            .Field("rotationDeadZone", () => ref Interactions.rotationDeadZone, finest)
            .Field("momentumFactor", () => ref Interactions.momentumFactor, fine)
            .Field("mouseUpDelay", () => ref Interactions.mouseUpDelay, fine)
            .Field("mouseUpSlowdownSpeed", () => ref Interactions.mouseUpSlowdownSpeed)
            .Field("RotateStartupSpeed", () => ref Interactions.rotateStartupRequired);
        options.Category("Control", "hand", Level)
            .Field("RemoveScrewMaxMag", () => ref Interactions.removeScrewMaxMag)
            .Field("HoldingThreshold", () => ref Interactions.holdTillCancelThreshold, fine);
        options.Category("Game", "trophy", Play).Button(WinGame).Button(LoseGame);
        options.Category("Game", "trophy")
            .Button(ForceTrueLose, isActive: () => GameManager.ForceTrueLose)
            .Button(UnforceTrueLose, isActive: () => !GameManager.ForceTrueLose);
        options.Category("Addressable", "box-open", Level).Button(DestroyObject).Button(ReleaseObject);
        options.Category("Addressable", "box-open").Button(LogBundles);
        options.Category("Test", "star", Level).Button(CenterObject);
    }

    public void HideGameUI() => SetGameUI(isShown: false);
    public void ShowGameUI() => SetGameUI(isShown: true);

    public void WinGame()
    {
        PlayerStatus.Instance.LoseStreak = 0;
        Board.End(isWon: true);
    }

    public void LoseGame() => Board.End(isWon: false);
    public void ForceTrueLose() => GameManager.ForceTrueLose = true;
    public void UnforceTrueLose() => GameManager.ForceTrueLose = false;
    public void CenterObject() => Board.WaitAndRecenter();

    /// <summary>Destroys the model. The level can no longer end, but the player can still leave through the pause menu.</summary>
    public void DestroyObject() => Board.levelData!.Object.Destroy();

    public void ReleaseObject()
    {
        DestroyObject();
        Board.ReleaseLevel();
    }

    public void LogBundles()
    {
        var runtime = Runtime.Current;
        runtime.Log.Info($"Bundle loaded in memory: \n{string.Concat(runtime.Assets.LoadedKeys.Select(key => key + "\n"))}");
    }

    /// <summary>Toggles only the canvases, so that everything on them keeps running.</summary>
    static void SetGameUI(bool isShown)
    {
        var hud = UIManager.Instance!;
        foreach (var edge in hud.edges) edge.Object.GetAbove<Canvas>()!.Enabled = isShown;
        Board.freeSpotStorage.transRoot.Object.Get<Canvas>()!.Enabled = isShown;
        hud.ActiveScrewCount(isShown);
    }
}
