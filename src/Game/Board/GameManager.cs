using Velkora.Game.Director;

namespace Velkora.Game.Board;

/// <summary>What goes on around the levels: the music, pauses, and the way from one attempt to the next. It outlives them all.</summary>
public sealed partial class GameManager : ScrewPuzzleTemplate.Singleton<GameManager>
{
    /// <summary>So long a won board can be looked at.</summary>
    const float WinPause = 1.5f;

    /// <summary>And so long a lost one, once its last screw has landed.</summary>
    const float LosePause = 0.4f;

    const string WaitWinPopup = "WaitWinPopup", WaitLosePopup = "WaitLosePopup";

    static readonly int[] allMusicIndex = [0, 1, 2];

    readonly Queue<int> lastIndexMusic = new();

    /// <summary>A chance of its own, so that what is heard changes nothing on the board.</summary>
    readonly RandomSource musicChoice = new((ulong)Runtime.Current.Random.Range(0, int.MaxValue));

    /// <summary>For trials: also attempts that ended early are kept as lost.</summary>
    public static bool ForceTrueLose
    {
        get => Runtime.Current.Preferences.GetInt("ForceTrueLose") == 1;
        set => Runtime.Current.Preferences.Set("ForceTrueLose", value ? 1 : 0);
    }

    public void OnPause()
    {
        ShowPause(); // first: if it fails, the level goes on
        FreezeTime();
    }

    public void OnResume() => SetPlaying(true);

    /// <summary>No time passes in the level until it is resumed.</summary>
    public void FreezeTime() => SetPlaying(false);

    /// <summary>Says something over the board. The action runs when the player presses the button below it.</summary>
    public void ShowMessage(string message, Action? action)
    {
        var dialog = AnyDialog.Build();
        dialog.InitMessage(message, action);
        Runtime.Scenes.Active.Add(dialog.Object);
    }

    /// <summary>The level has a result. It may come in the very frame in which the player has stopped the game.</summary>
    public void OnGameResult(bool isWon)
    {
        ClosePlayPopups();
        bool isBots = ScrewGameManager.Instance!.IsPlayedByBot;
        if (isWon || isBots) SceneLoader.IsLevelAtStake = false; // a lost level is at stake until it is given up
        if (isBots) return;
        if (isWon) OnLevelComplete();
        else OnLevelFail();
    }

    /// <summary>
    /// The next level is open, and the coins are in the journal, before anything is shown: whoever closes the game now has won
    /// all the same. They are paid when the player goes on.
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
        StartRoutine(ShowWin(result, level), failed: ScrewGameManager.GoHome); // home pays the coins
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

    /// <summary>Beyond the last level each round is another toy under the same number. The tries at one don't count for the next.</summary>
    static void ForgetAttempts(int level)
    {
        PipelineDataManager.Instance.ClearDataAt(level);
        PipelineDataManager.Save();
    }

    static void OnLevelLoaded()
    {
        AudioAssistant.Instance?.MusicOn = true; // the end of the last level has silenced it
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

    /// <summary>The player sees how the last hole is filled.</summary>
    static IEnumerator ShowLoss()
    {
        ClickPreventer.Instance?.Show(WaitLosePopup);
        do yield return null; // the last screw sets out only after the result is known
        while (ScrewGameManager.Instance!.freeSpots.Exists(spot => spot.HoldingScrew is { isAnimating: true }));
        yield return Wait.Seconds(LosePause);
        ClickPreventer.Instance?.Hide(WaitLosePopup);
        OfferContinue();
    }

    /// <summary>Each track comes once in three.</summary>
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
