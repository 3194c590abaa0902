using Velkora.Game.Board;

namespace Velkora.Game.Director;

/// <summary>All that the choice of a box's colour looks at and remembers, be it on a board in play or on a copy of one.</summary>
public abstract partial class BoardState(RandomSource random)
{
    public const int screwPerBox = Box.Capacity, maxLayerCalculation = 8;

    /// <summary>With fewer pieces than this, the final period begins.</summary>
    public const int finalPeriodThreshold = 20;

    public static readonly IReadOnlyList<MyColor> allColor = Enum.GetValues<MyColor>();

    public Difficulty difficulty;

    /// <summary>The screws on the model, in the order of removal as it was at the last choice.</summary>
    public List<SScrew> activeScrews = [];

    /// <summary>How many of each colour are on the model.</summary>
    public ColorMap<int> activeColors = [];

    /// <summary>With more pieces than these, the period goes on, however large the model was.</summary>
    public int firstPeriodThreshold = 50, secondPeriodThreshold = 35, thirdPeriodThreshold = 20;

    /// <summary>The attempt has come to where it is meant to be lost.</summary>
    public bool firstReachedLoseCon;

    public RandomSource Random { get; set; } = random;

    /// <summary>A record of each choice, the newest last.</summary>
    public List<StepDiff> StepsDiff { get; } = [];

    /// <summary>So many of the next boxes are gentle ones.</summary>
    public int GracePeriod { get; set => field = Math.Max(0, value); }

    public abstract IReadOnlyList<IBoxPlace> Boxes { get; }
    public abstract int freeSpotLeft { get; }
    public abstract int activeLevelObjectCount { get; }
    public abstract AlgorithmPeriod CurrentPeriod { get; }

    public abstract ColorMap<int> GetFreeSpotsColor();
    public abstract ColorMap<int> GetStorageColor();

    /// <summary>Whether the attempt is to be pushed towards a loss now.</summary>
    public abstract bool ReachLoseCon();

    /// <summary>Whether the player has made so many poor moves lately that a box may answer them.</summary>
    public virtual bool DeservesPunishment(Difficulty judgedAs) => false;

    /// <summary>A box has answered the poor moves.</summary>
    public virtual void ForgetMoves() { }

    /// <summary>Moves the periods a little, so that no two attempts turn at the same place.</summary>
    public void InitializePeriod()
    {
        firstPeriodThreshold += Random.Range(-3, 2);
        secondPeriodThreshold += Random.Range(-3, 2);
        thirdPeriodThreshold += Random.Range(-3, 2);
    }

    public bool CheckLoseEarly() => IsNearEnd(activeLevelObjectCount, activeScrews.Count);

    /// <summary>With so little left, a hard attempt is pushed towards its loss, whatever its plan says.</summary>
    public static bool IsNearEnd(int pieces, int screws) => pieces < 11 || screws < 26;

    /// <summary>How many screws may be in the way, if so many free spots are to be left.</summary>
    public int RealisticMaxPre(int expectingPre, int expectingFreeLeft, bool positive)
    {
        int most = Math.Min(freeSpotLeft - expectingFreeLeft, expectingPre);
        return positive ? Math.Max(0, most) : most;
    }

    public bool LastStepHasEasy(int count, int diffThreshold) => StepsDiff.TakeLast(count).Any(step => step.IsStepEasy(diffThreshold));

    public bool LastStepHasEasy2(int count, int layerMax, int preMax) =>
        StepsDiff.TakeLast(count).Any(step => step.IsStepEasy2(layerMax, preMax));

    public bool LastStepHasHard(int count, int diffThreshold) => StepsDiff.TakeLast(count).Any(step => !step.IsStepEasy(diffThreshold));

    /// <summary>Those that waited for the screw come nearer to the surface.</summary>
    protected void Remove(SScrew removed)
    {
        if (!activeScrews.Remove(removed)) return;
        activeColors.Raise(removed.screwColor, by: -1);
        foreach (var screw in activeScrews)
            if (screw.preScrews.Remove(removed)) screw.layer = SScrew.Unknown;
        foreach (var screw in activeScrews) screw.UpdateLayer();
    }

    /// <summary>From now on there is no way back, and no grace but what the player earns.</summary>
    protected void BeginLoss() => (firstReachedLoseCon, GracePeriod) = (true, 0);

    /// <summary>The period before the final one, by the pieces that are left of so many.</summary>
    protected AlgorithmPeriod PeriodByPieces(int atStart)
    {
        int pieces = activeLevelObjectCount;
        if (pieces > 0.85f * atStart || pieces > firstPeriodThreshold) return AlgorithmPeriod.FirstPeriod;
        if (pieces > 0.5f * atStart || pieces > secondPeriodThreshold) return AlgorithmPeriod.SecondPeriod;
        if (pieces > 0.33 * atStart || pieces > thirdPeriodThreshold) return AlgorithmPeriod.ThirdPeriod;
        return AlgorithmPeriod.ForthPeriod;
    }
}
