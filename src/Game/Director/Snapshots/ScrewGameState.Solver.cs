using Velkora.Game.Board;

namespace Velkora.Game.Director;

// Plays on the copy of the board, one box at a time.
partial class ScrewGameState
{
    /// <summary>The entry in an answer for a screw that goes from a free spot into a box.</summary>
    public const int FromFreeSpot = -1;

    const float Noise = 0.55f;

    /// <summary>Fills one box, and adds the IDs of the screws that it takes to the list. Returns false when no box can be filled.</summary>
    public bool TrySolve(List<int> answerList) =>
        Verdict() ?? TryPlay([.. activeScrews.OrderBy(screw => (screw.preScrews.Count, screw.layer))], answerList);

    /// <summary>Fills one box like <see cref="TrySolve"/>, but varies the choice between screws that are about equally easy.</summary>
    public bool TrySolveRandom(List<int> answerList) =>
        Verdict() ?? (TryPlay(BoxPlan.RoughOrder(activeScrews, Noise, Random), answerList) || TrySolve(answerList));

    /// <summary>Returns the result, or null while there is something left to play.</summary>
    bool? Verdict()
    {
        if (activeScrews.Count == 0) Log.Info("Win");
        else if (boxes.Count == 0) Log.Error("No box available to solve");
        else if (boxes.TrueForAll(box => box.boxState == BoxState.EMPTY)) Log.Error("Solved completed");
        else return null;
        return activeScrews.Count == 0 || boxes.Count > 0;
    }

    bool TryPlay(List<SScrew> ordered, List<int> answerList)
    {
        if (BoxPlan.FirstThatFits(boxes, ordered, freeSpotLeft, Log) is not { } plan) return false;
        Log.Info($"Answer: {Ids(plan.Own)}\tTo box: {Ids(plan.ToBoxes)}\tTo free: {Ids(plan.ToSpots)}");
        var moved = plan.Screws.InRemovalOrder();
        answerList.AddRange(moved.Select(screw => screw.screwId));
        foreach (var screw in plan.Own) ((SBox)plan.Box).AddToBox(screw);
        foreach (var screw in plan.ToBoxes) BoxFor(screw.screwColor)!.AddToBox(screw);
        freeColors.AddRange(plan.ToSpots.Select(screw => screw.screwColor));

        moved.ForEach(Remove);
        foreach (var piece in levelObjects) piece.screws.RemoveAll(moved.Contains);
        levelObjects.RemoveAll(piece => piece.screws.Count == 0);
        ReplaceFullBoxes();
        do EmptySpots(answerList);
        while (ReplaceFullBoxes());
        return true;

        static string Ids(List<SScrew> screws) => string.Join(", ", screws.Select(screw => screw.screwId));
    }

    void EmptySpots(List<int> answerList)
    {
        for (int i = freeColors.Count - 1; i >= 0; i--)
        {
            if (BoxFor(freeColors[i]) is not { } box) continue;
            box.AddFreeToBox(freeColors[i]);
            freeColors.RemoveAt(i);
            answerList.Add(FromFreeSpot);
        }
    }

    /// <summary>Replaces full boxes, and returns whether there were any.</summary>
    bool ReplaceFullBoxes()
    {
        var full = boxes.FindAll(box => box.IsFull);
        foreach (var box in full)
        {
            box.DisableBox();
            box.InitBox(ScrewSmartBoxGenerator.GetNextColorThreadSafe(this));
        }
        return full.Count > 0;
    }

    SBox? BoxFor(MyColor color) => boxes.Find(box => box.boxColor == color && box.remainingCount > 0);
}
