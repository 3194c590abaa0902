using static Velkora.Game.Director.AlgorithmPeriod;

namespace Velkora.Game.Director;

/// <summary>The choice of one box's colour: the frame that all difficulties share.</summary>
public sealed partial class BoxChoice(BoardState board, ColorMap<Solution> solutions, Strategy strategy)
{
    const int Any = int.MaxValue;

    /// <summary>With no more free spots than these, the row is tight.</summary>
    const int Tight = 2;

    const float ReleaseChance = 0.3f;

    readonly List<SolutionAtStep> openBoxes = board.JudgeBoxes();

    /// <summary>The score that the latest selector has reported.</summary>
    int score;

    /// <summary>Once a loss was begun, nothing is given for free any more.</summary>
    bool HasMercy => !(strategy.ForcesLoss && board.firstReachedLoseCon);

    bool CanFillABox => openBoxes.Exists(box => box.solvable);

    /// <summary>Chooses, and leaves a record of it. Null when no colour suits.</summary>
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

    /// <summary>A run of poor moves is answered with a box that looks easy and isn't.</summary>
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

    /// <summary>While an open box can still be filled, the hardest colour that can't; after that, the most harmless one.</summary>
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

    /// <param name="evenIfTight">Where too few free spots are left, a colour with nothing in its way will still do.</param>
    MyColor? HardestWithin(BoxLimits limits, bool evenIfTight)
    {
        int mostPre = board.RealisticMaxPre(limits.Pre, limits.FreeLeft, positive: evenIfTight);
        return solutions.GetHardestSolvableNextColor2(board.activeColors, ref score, 0, limits.Layer, 0, mostPre, AlgorithmCompromise.None);
    }

    MyColor? HardestUnsolvable() => solutions.GetHardestUnsolvableNextColor(ref score, 0, Any);

    MyColor? HardestNearUnsolvable(int shallowest, int deepest) =>
        solutions.GetRealisticHardestUnsolvableNextColor(ref score, 0, Any, shallowest, deepest);

    /// <summary>One that shows a screw as shallow as this, if there is one.</summary>
    MyColor? EasiestUnsolvable(int shallowest) =>
        solutions.GetRealisticEasiestUnsolvableNextColor(ref score, 0, Any, shallowest, 99)
        ?? solutions.GetEasiestUnsolvableNextColor(ref score, 0, Any);

    /// <summary>How hard a box could be, if the free spots allowed it.</summary>
    int HighestScore(int layer, int pre)
    {
        int highest = 0;
        solutions.GetHardestColor2(ref highest, 0, layer, 0, pre);
        return highest;
    }
}
