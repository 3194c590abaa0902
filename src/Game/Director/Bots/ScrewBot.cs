using Velkora.Game.Board;

namespace Velkora.Game.Director;

/// <summary>For testing: plays the level again and again at five times the speed, and logs how many attempts a win takes.</summary>
public sealed class ScrewBot : Singleton<ScrewBot>
{
    const float Speed = 5;

    /// <summary>Whether the next attempt begins automatically.</summary>
    public bool autoStart = true;

    /// <summary>How far the bot may misjudge the number of screws that block another.</summary>
    public float randoness = 0.55f;

    public float delayBetweenScrew = 0.2f, delayBetweenStep = 0.4f;

    Routine? autoPlay;

    /// <summary>Whether a run is in progress. A run spans many attempts, and therefore many scenes.</summary>
    public static bool isActive => Run.IsActive;

    public static Results result => Run.Results;

    public bool isPlaying { get; private set; }

    static State Run => Runtime.Current.Get<State>();
    static ScrewGameManager Board => ScrewGameManager.Instance!;

    /// <param name="winCount">The number of wins after which the run ends. With 0, it ends after the first result.</param>
    /// <param name="segmentType">The segment that the player is moved to after each attempt.</param>
    public void ActiveBot(int winCount, SegmentType segmentType)
    {
        (Run.Results, Run.IsActive, Run.WinCount, Run.Segment) = (new(), true, winCount, segmentType);
        Runtime.Clock.Scale = Speed;
        Play();
    }

    public void DeActiveBot() => EndRun();

    /// <summary>
    /// Ends the run. This works without a board, and so without a bot, because a run continues while the player is at home.
    /// </summary>
    public static void EndRun()
    {
        Instance?.Stop();
        Run.IsActive = false;
        Runtime.Current.Clock.Scale = 1;
        Runtime.Current.Log.Info($"Average retry: {result.AverageRetry}, average win rate: {result.AverageWinRate}");
    }

    protected override void OnStart()
    {
        Listen(Project.OnLevelLoaded, Play);
        Listen(Board.OnGameResult, OnGameResult);
    }

    void Play()
    {
        if (!isActive || !Board.levelLoaded) return;
        Stop();
        isPlaying = true;
        autoPlay = StartRoutine(AutoPlay());
    }

    void Stop()
    {
        isPlaying = false;
        autoPlay?.Stop();
    }

    void OnGameResult(ScrewGameManager board, bool isWon)
    {
        if (!isActive) return;
        var player = PlayerStatus.Instance;
        Stop();
        player.lifeInfo.SetFullLive();
        (player.WinStreak, player.DifficultySegment) = (0, Run.Segment);
        result.Count(isWon);
        if (isWon) PipelineDataManager.Instance.ClearDataAt(player.Level);
        else ScrewSmartBoxGenerator.Instance!.RecordAttempt(isWon: false);

        if (result.sucessRun >= Run.WinCount) DeActiveBot();
        else if (autoStart) StartRoutine(Reload());
    }

    IEnumerator Reload()
    {
        yield return Wait.Seconds(1);
        bool hasLoader = SceneLoader.Instance != null;
        Runtime.Log.Error(hasLoader ? "Auto 1" : "Auto 3");
        Board.RestartLevel();
        if (hasLoader) Runtime.Log.Error("Auto 2");
    }

    IEnumerator AutoPlay()
    {
        yield return null; // the board may still be starting
        while (isPlaying && !IsDone())
        {
            var screws = Board.activeScrews.ToDictionary(screw => screw.Node);
            var ordered = BoxPlan.RoughOrder(screws.Keys, randoness, Runtime.Random);
            var plan = BoxPlan.FirstThatFits(Board.boxes, ordered, Board.freeSpotLeft, Runtime.Log);
            yield return plan == null ? TakeAny([.. screws.Values]) : Follow(plan.Screws.InRemovalOrder().ConvertAll(node => screws[node]));
            yield return Wait.Seconds(delayBetweenStep);
        }
    }

    bool IsDone()
    {
        if (Board.activeScrews.Count == 0) Runtime.Log.Info("Win");
        else if (Board.boxes.TrueForAll(box => box.CurrentState == BoxState.EMPTY)) Runtime.Log.Error("Solved completed");
        else return false;
        return true;
    }

    IEnumerator Follow(List<Screw> plan)
    {
        foreach (var screw in plan)
        {
            if (Reachable(screw) is not { } next)
            {
                Runtime.Log.Error($"Không gỡ được vít có ID {screw.screwIndex}");
                isPlaying = false;
                yield break;
            }
            next.RemoveScrew();
            yield return Settle();
            if (next != screw) yield break;
        }
    }

    /// <summary>
    /// Returns the screw itself or, if a swinging piece has moved over it, the last screw of that piece. No plan can foresee this.
    /// </summary>
    static Screw? Reachable(Screw screw) => screw.CanRemove() ? screw : screw.GetAllBlockedObject()
        .Where(piece => piece.doesRotate && piece.GetActiveScrewCount() == 1)
        .SelectMany(piece => piece.RelevantScrews)
        .FirstOrDefault(last => last.IsAlive && last.CanRemove());

    /// <summary>Plays without a plan: removes whatever screws it can reach, at the cost of free spots, and hopes for the best.</summary>
    IEnumerator TakeAny(List<Screw> screws)
    {
        for (int taken = 0; taken < Board.freeSpotLeft; taken++)
        {
            if (screws.Find(screw => screw.IsAlive && screw.Node.layer == 0) is not { } outer) yield break;
            Reachable(outer)?.RemoveScrew();
            yield return Settle();
        }
    }

    IEnumerator Settle()
    {
        yield return Wait.Seconds(delayBetweenScrew);
        while (Board.IsBoxRecycling) yield return null;
    }

    sealed class State
    {
        public bool IsActive;
        public Results Results = new();
        public int WinCount;
        public SegmentType Segment;
    }
}
