using static Velkora.Game.Director.AlgorithmPeriod;

namespace Velkora.Game.Director;

/// <summary>Chooses the colour of one box, in the framework that all difficulties share.</summary>
public sealed partial class BoxChoice(BoardState board, ColorMap<Solution> solutions, Strategy strategy)
{
    const int Any = int.MaxValue;

    /// <summary>Space is tight when this many free spots or fewer are left.</summary>
    const int Tight = 2;

    /// <summary>The chance that the next box empties free spots if space gets tight during a grace period.</summary>
    const float ReleaseChance = 0.3f;

    readonly List<SolutionAtStep> openBoxes = board.JudgeBoxes();

    /// <summary>The score that the latest selector reported.</summary>
    int score;

    /// <summary>Whether the player still gets help for free. Once a forced loss has begun, they don't.</summary>
    bool HasMercy => !(strategy.ForcesLoss && board.firstReachedLoseCon);

    bool CanFillABox => openBoxes.Exists(box => box.solvable);

    /// <summary>Makes the choice and records it. Returns null when no colour is suitable.</summary>
    public MyColor? Make()
    {
        var color = Choose();
        var outcome = color is { } chosen ? SolutionAtStep.Of(solutions[chosen]) : SolutionAtStep.None;
        board.StepsDiff.Add(new() { solutions = [.. openBoxes, outcome] });
        return color;
    }

    MyColor? Choose()
    {
        if (strategy.ForcesLoss && board.ReachLoseCon())
        {
            if (board.GracePeriod == 0 && NextColorForceLose() is { } forced) return forced;
        }
        else
        {
            if (Punish() is { } punishment) return punishment;
            TopUpGrace();
        }
        if (strategy.ReleasesFirst && board.freeSpotLeft <= Tight) return Release();
        return board.GracePeriod > 0 ? GraceStep() : strategy.In(board.CurrentPeriod)(this);
    }

    /// <summary>Answers a run of poor moves with a box that looks easy but isn't. Returns null if there is nothing to punish.</summary>
    MyColor? Punish()
    {
        if (strategy.PunishesAs is not { } judgedAs || !board.DeservesPunishment(judgedAs)) return null;
        var (layer, pre) = board.CurrentPeriod switch
        {
            FirstPeriod => (1, 2),
            SecondPeriod => (1, 3),
            ThirdPeriod => (2, 4),
            _ => (Any, 5),
        };
        var color = solutions.GetEasiestUnsolvableNextColor2(0, layer, 0, pre);
        if (color != null) board.ForgetMoves();
        return color;
    }

    void TopUpGrace()
    {
        if (strategy.Grace is var (least, most) && HasMercy && !board.LastStepHasEasy2(1, layerMax: 1, preMax: 2))
            board.GracePeriod += board.Random.Range(least, most);
    }

    MyColor? GraceStep()
    {
        board.GracePeriod--;
        bool releases = board.freeSpotLeft <= Tight && board.Random.Value <= ReleaseChance;
        return (releases ? Release() : null) ?? EasyPick();
    }

    /// <summary>
    /// Picks a colour that can't be filled: the hardest one while an open box can still be filled, and the easiest one after that.
    /// </summary>
    MyColor? NextColorForceLose() => (board.CurrentPeriod, CanFillABox) switch
    {
        (FirstPeriod or SecondPeriod, true) => HardestNearUnsolvable(shallowest: 0, deepest: 2),
        (FirstPeriod or SecondPeriod, false) => solutions.GetEasiestUnsolvableNextColor2(0, 1, 0, 3),
        (ThirdPeriod, true) => HardestNearUnsolvable(shallowest: 1, deepest: 3) ?? HardestUnsolvable(),
        (ThirdPeriod, false) => solutions.GetEasiestUnsolvableNextColor2(0, 2, 0, 4),
        (_, true) => HardestNearUnsolvable(shallowest: 1, deepest: 99) ?? HardestUnsolvable() ?? HardestSolvable(),
        (_, false) => Trap(),
    };

    MyColor? Release() => solutions.ReleaseFreeSpot(ref score);

    MyColor? HardestSolvable() => solutions.GetHardestSolvableNextColor(board.activeColors, ref score, 0, Any, AlgorithmCompromise.None);

    /// <param name="evenIfTight">Whether a colour with nothing in its way will still do when too few free spots are left.</param>
    MyColor? HardestWithin(BoxLimits limits, bool evenIfTight)
    {
        int mostPre = board.RealisticMaxPre(limits.Pre, limits.FreeLeft, positive: evenIfTight);
        return solutions.GetHardestSolvableNextColor2(board.activeColors, ref score, 0, limits.Layer, 0, mostPre, AlgorithmCompromise.None);
    }

    MyColor? HardestUnsolvable() => solutions.GetHardestUnsolvableNextColor(ref score, 0, Any);

    MyColor? HardestNearUnsolvable(int shallowest, int deepest) =>
        solutions.GetRealisticHardestUnsolvableNextColor(ref score, 0, Any, shallowest, deepest);

    /// <summary>Picks the easiest colour that can't be filled, preferably one with a screw on this layer or above.</summary>
    MyColor? EasiestUnsolvable(int shallowest) =>
        solutions.GetRealisticEasiestUnsolvableNextColor(ref score, 0, Any, shallowest, 99)
        ?? solutions.GetEasiestUnsolvableNextColor(ref score, 0, Any);

    /// <summary>Returns how hard a box could be if the free spots allowed it.</summary>
    int HighestScore(int layer, int pre)
    {
        int highest = 0;
        solutions.GetHardestColor2(ref highest, 0, layer, 0, pre);
        return highest;
    }
}
