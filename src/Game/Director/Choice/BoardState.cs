using Velkora.Game.Board;

namespace Velkora.Game.Director;

/// <summary>Everything that the choice of a box's colour looks at and remembers, either on a board in play or on a copy of one.</summary>
public abstract partial class BoardState(RandomSource random)
{
    public const int screwPerBox = Box.Capacity, maxLayerCalculation = 8;

    /// <summary>The number of pieces below which the final period begins.</summary>
    public const int finalPeriodThreshold = 20;

    public static readonly IReadOnlyList<MyColor> allColor = Enum.GetValues<MyColor>();

    public Difficulty difficulty;

    /// <summary>The screws on the model, in the order of removal at the time of the last choice.</summary>
    public List<SScrew> activeScrews = [];

    /// <summary>The number of screws of each colour on the model.</summary>
    public ColorMap<int> activeColors = [];

    /// <summary>The number of pieces above which a period continues, however large the model was.</summary>
    public int firstPeriodThreshold = 50, secondPeriodThreshold = 35, thirdPeriodThreshold = 20;

    /// <summary>Whether the attempt has reached the point where it is meant to be lost.</summary>
    public bool firstReachedLoseCon;

    public RandomSource Random { get; set; } = random;

    /// <summary>A record of each choice, the newest last.</summary>
    public List<StepDiff> StepsDiff { get; } = [];

    /// <summary>How many of the next boxes will be easy ones.</summary>
    public int GracePeriod { get; set => field = Math.Max(0, value); }

    public abstract IReadOnlyList<IBoxPlace> Boxes { get; }
    public abstract int freeSpotLeft { get; }
    public abstract int activeLevelObjectCount { get; }
    public abstract AlgorithmPeriod CurrentPeriod { get; }

    public abstract ColorMap<int> GetFreeSpotsColor();
    public abstract ColorMap<int> GetStorageColor();

    /// <summary>Whether the attempt should be pushed towards a loss now.</summary>
    public abstract bool ReachLoseCon();

    /// <summary>Whether the player has made enough poor moves lately for a box to punish them.</summary>
    public virtual bool DeservesPunishment(Difficulty judgedAs) => false;

    /// <summary>Forgets the poor moves, once a box has punished them.</summary>
    public virtual void ForgetMoves() { }

    /// <summary>Shifts the periods a little at random, so that they don't change at the same point in every attempt.</summary>
    public void InitializePeriod()
    {
        firstPeriodThreshold += Random.Range(-3, 2);
        secondPeriodThreshold += Random.Range(-3, 2);
        thirdPeriodThreshold += Random.Range(-3, 2);
    }

    public bool CheckLoseEarly() => IsNearEnd(activeLevelObjectCount, activeScrews.Count);

    /// <summary>Whether so little is left that a hard attempt is pushed towards its loss, whatever its plan says.</summary>
    public static bool IsNearEnd(int pieces, int screws) => pieces < 11 || screws < 26;

    /// <summary>Returns how many screws may be in the way if the given number of free spots must stay free.</summary>
    public int RealisticMaxPre(int expectingPre, int expectingFreeLeft, bool positive)
    {
        int most = Math.Min(freeSpotLeft - expectingFreeLeft, expectingPre);
        return positive ? Math.Max(0, most) : most;
    }

    public bool LastStepHasEasy(int count, int diffThreshold) => StepsDiff.TakeLast(count).Any(step => step.IsStepEasy(diffThreshold));

    /// <summary>Whether one of the latest choices left an easy box, judged by layers and blockers instead of the score.</summary>
    public bool LastStepHasEasy2(int count, int layerMax, int preMax) =>
        StepsDiff.TakeLast(count).Any(step => step.IsStepEasy2(layerMax, preMax));

    public bool LastStepHasHard(int count, int diffThreshold) => StepsDiff.TakeLast(count).Any(step => !step.IsStepEasy(diffThreshold));

    /// <summary>Removes a screw. The screws that waited for it move closer to the surface.</summary>
    protected void Remove(SScrew removed)
    {
        if (!activeScrews.Remove(removed)) return;
        activeColors.Raise(removed.screwColor, by: -1);
        foreach (var screw in activeScrews)
            if (screw.preScrews.Remove(removed)) screw.layer = SScrew.Unknown;
        foreach (var screw in activeScrews) screw.UpdateLayer();
    }

    /// <summary>Commits the attempt to a loss. There is no way back, and no easy boxes except those that the player earns.</summary>
    protected void BeginLoss() => (firstReachedLoseCon, GracePeriod) = (true, 0);

    /// <summary>Returns the period, not counting the final one, based on how many of the initial pieces are left.</summary>
    protected AlgorithmPeriod PeriodByPieces(int atStart)
    {
        int pieces = activeLevelObjectCount;
        if (pieces > 0.85f * atStart || pieces > firstPeriodThreshold) return AlgorithmPeriod.FirstPeriod;
        if (pieces > 0.5f * atStart || pieces > secondPeriodThreshold) return AlgorithmPeriod.SecondPeriod;
        if (pieces > 0.33 * atStart || pieces > thirdPeriodThreshold) return AlgorithmPeriod.ThirdPeriod;
        return AlgorithmPeriod.ForthPeriod;
    }
}
