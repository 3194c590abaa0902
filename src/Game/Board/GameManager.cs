using Velkora.Game.Director;

namespace Velkora.Game.Board;

/// <summary>
/// Handles what happens around the levels: the music, pausing, and what follows a win or a loss. Lives as long as the game.
/// </summary>
public sealed partial class GameManager : ScrewPuzzleTemplate.Singleton<GameManager>
{
    /// <summary>Seconds between a win and its popup, so that the player can look at the board.</summary>
    const float WinPause = 1.5f;

    /// <summary>Seconds between the landing of the last screw on a lost board and the popup.</summary>
    const float LosePause = 0.4f;

    const string WaitWinPopup = "WaitWinPopup", WaitLosePopup = "WaitLosePopup";

    static readonly int[] allMusicIndex = [0, 1, 2];

    readonly Queue<int> lastIndexMusic = new();

    /// <summary>A separate random source, so that the choice of music doesn't affect what happens on the board.</summary>
    readonly RandomSource musicChoice = new((ulong)Runtime.Current.Random.Range(0, int.MaxValue));

    /// <summary>For testing: records every lost attempt, even one that ended early.</summary>
    public static bool ForceTrueLose
    {
        get => Runtime.Current.Preferences.GetInt("ForceTrueLose") == 1;
        set => Runtime.Current.Preferences.Set("ForceTrueLose", value ? 1 : 0);
    }

    public void OnPause()
    {
        ShowPause(); // first, so that the level continues if this fails
        FreezeTime();
    }

    public void OnResume() => SetPlaying(true);

    /// <summary>Stops time in the level until it is resumed.</summary>
    public void FreezeTime() => SetPlaying(false);

    /// <summary>Shows a message over the board. The action runs when the player presses the button below it.</summary>
    public void ShowMessage(string message, Action? action)
    {
        var dialog = AnyDialog.Build();
        dialog.InitMessage(message, action);
        Runtime.Scenes.Active.Add(dialog.Object);
    }

    /// <summary>
    /// Handles the result of a level. It may arrive in the very frame in which the player paused the game, so the popups of a running
    /// level are closed first.
    /// </summary>
    public void OnGameResult(bool isWon)
    {
        ClosePlayPopups();
        bool isBots = ScrewGameManager.Instance!.IsPlayedByBot;
        if (isWon || isBots) SceneLoader.IsLevelAtStake = false; // a lost level stays at stake until the player gives up
        if (isBots) return;
        if (isWon) OnLevelComplete();
        else OnLevelFail();
    }

    /// <summary>
    /// Unlocks the next level and adds the coins to the pending rewards before anything is shown, so that the win counts even if the
    /// player closes the game now. The coins are paid out when the player continues.
    /// </summary>
    public void OnLevelComplete()
    {
        var (player, board) = (PlayerStatus.Instance, ScrewGameManager.Instance!);
        var (level, mark) = (player.Level, board.levelData!.levelHardMark);
        var result = new Result { type = mark, coin = WinRewardConfig.Instance[mark], keyCollected = 1 };
        DataPersistent.RunInTransaction(() =>
        {
            player.Level = Math.Min(LevelFileManager.Instance.maxLevel, level) + 1;
            JournalAward(result);
            if (player.Level == level) ForgetAttempts(level);
        });
        WQAnalytic.SetUserPropertiesOnWin();
        StartRoutine(LevelFileManager.Instance.IE_PreloadLevel(1));
        board.ReleaseLevel();
        StartRoutine(ShowWin(result, level), failed: ScrewGameManager.GoHome); // the home screen pays out the coins
    }

    public void OnLevelFail()
    {
        if (PopupManager.Instance == null)
        {
            Runtime.Log.Error("Level failed");
            return;
        }
        ScrewGameManager.Instance!.StartRoutine(ShowLoss());
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        if (Existing == this) Runtime.Scenes.Persistent.Add(Object);
    }

    protected override void OnStart()
    {
        if (AudioAssistant.Instance is { } audio) StartRoutine(PlayMusicLoop(audio));
        Listen(Project.OnBoosterUse, item => WQAnalytic.LogZEKBoosterSpent(item, isRevive: false));
        Listen(Project.OnLevelLoaded, OnLevelLoaded);
    }

    /// <summary>
    /// Clears the attempts at this level. Past the last level, every new toy has the same level number, and the attempts at one
    /// mustn't count towards the next.
    /// </summary>
    static void ForgetAttempts(int level)
    {
        PipelineDataManager.Instance.ClearDataAt(level);
        PipelineDataManager.Save();
    }

    static void OnLevelLoaded()
    {
        AudioAssistant.Instance?.MusicOn = true; // the end of the previous level muted it
        PopupManager.Instance?.Prebuild(PopupID.WinPopup);
        (WQAnalytic.PlayedTime, WQAnalytic.IsPlaying) = (0, true);
        var player = PlayerStatus.Instance;
        if (player.FirstPlaySet) return;
        player.FirstPlay = AsynDateTime.GoogleNow;
        player.FirstPlaySet = true;
    }

    void SetPlaying(bool isPlaying)
    {
        WQAnalytic.IsPlaying = isPlaying;
        Runtime.Clock.Scale = isPlaying ? 1 : 0;
    }

    static IEnumerator ShowWin(Result result, int level)
    {
        var board = ScrewGameManager.Instance;
        ClickPreventer.Instance?.Show(WaitWinPopup);
        yield return Wait.Seconds(WinPause);
        ClickPreventer.Instance?.Hide(WaitWinPopup);
        if (board is { IsDestroyed: false }) Celebrate(result, level);
    }

    /// <summary>Lets the player see the last free spot fill up, then offers to continue.</summary>
    static IEnumerator ShowLoss()
    {
        ClickPreventer.Instance?.Show(WaitLosePopup);
        do yield return null; // the last screw takes off only after the result is known
        while (ScrewGameManager.Instance!.freeSpots.Exists(spot => spot.HoldingScrew is { isAnimating: true }));
        yield return Wait.Seconds(LosePause);
        ClickPreventer.Instance?.Hide(WaitLosePopup);
        OfferContinue();
    }

    /// <summary>Plays music forever. No track is repeated before the other two have been played.</summary>
    IEnumerator PlayMusicLoop(AudioAssistant audio)
    {
        while (true)
        {
            int next = musicChoice.Pick(allMusicIndex.Except(lastIndexMusic).ToArray());
            yield return Wait.Seconds(audio.PlayMusic($"Music{next + 1}"));
            lastIndexMusic.Enqueue(next);
            if (lastIndexMusic.Count > 2) lastIndexMusic.Dequeue();
        }
    }
}
