using Velkora.Game.Board;

namespace Velkora.Game.Director;

// Keeps track of the player's moves, and rates them.
partial class BoxDirector
{
    /// <summary>The latest moves, by which the director decides whether to punish the player.</summary>
    public List<MoveType> recentMoves { get; } = [];

    public List<MoveType> totalMoves { get; } = [];

    /// <param name="pause">The seconds since the previous move.</param>
    public void OnScrewRemoved(IBoardScrew removedScrew, double pause = 0)
    {
        var move = GetMoveType(removedScrew.Node);
        totalMoves.Add(move);
        recentMoves.Add(move);
        if (recentMoves.Count > (difficultyConfig?.pc.cr ?? 0)) recentMoves.RemoveAt(0);
        Remove(removedScrew.Node);
        if (IsStalling(pause)) GracePeriod += Random.Range(3, 4);
    }

    public void OnLevelObjectRemove(IBoardPiece levelObject) => activeLevelObjects.Remove(levelObject);

    /// <summary>Rates a move by how well it served the boxes of the last choice.</summary>
    public MoveType GetMoveType(SScrew removedScrew)
    {
        if (StepsDiff is not [.., var last]) return MoveType.Good;
        if (last.solutions.Exists(entry => entry.solutionColor == removedScrew.screwColor)) return MoveType.Good;
        var served = (
            from freed in removedScrew.postScrews
            from entry in last.solutions
            where entry.solutionColor == freed.screwColor
            select entry.maxLayer >= freed.layer && entry.preCount >= freed.preScrews.Count).ToList();
        return served.Contains(true) ? MoveType.Good : served.Count > 0 ? MoveType.Sub : MoveType.Bad;
    }

    public override bool DeservesPunishment(Difficulty judgedAs)
    {
        if (difficultyConfig?.pc is not { ep: true } table || table.df.Find(entry => entry.d == judgedAs) is not { } rule) return false;
        float sum = 0;
        foreach (var move in recentMoves) sum += rule.WeightOf(move);
        return sum >= Math.Max(0, rule.mp);
    }

    public override void ForgetMoves() => recentMoves.Clear();

    /// <summary>Whether the player paused for a long time in the middle of the level.</summary>
    bool IsStalling(double pause) =>
        difficultyConfig is { es: true } && pause > difficultyConfig.st
        && activeLevelObjectCount >= 0.5f * allLevelObjectCount && activeLevelObjectCount <= 0.7f * allLevelObjectCount;
}
