using Velkora.Game.Board;

namespace Velkora.Game.Director;

// How hard each colour would be, and whether the free spots would last.
partial class BoardState
{
    public static ColorMap<int> ColorCount(IEnumerable<SScrew> screws) => screws.Select(screw => screw.screwColor).Tally();

    public static ColorMap<List<SScrew>> SortByColor(IEnumerable<SScrew> screws)
    {
        var sorted = new ColorMap<List<SScrew>>();
        foreach (var same in screws.GroupBy(screw => screw.screwColor)) sorted[same.Key] = [.. same];
        return sorted;
    }

    /// <summary>How many screws the boxes hold that still take some. Of two boxes of one colour, the later one counts.</summary>
    public ColorMap<int> GetBoxesColor(IBoxPlace? except = null)
    {
        var held = new ColorMap<int>();
        foreach (var box in Boxes)
            if (box != except && box.Room > 0) held[box.Color] = screwPerBox - box.Room;
        return held;
    }

    /// <summary>A solution for each colour that could fill a box: first those that wait already, then the shallowest.</summary>
    public ColorMap<Solution> GetGameState(List<SScrew> orderedScrew)
    {
        var (open, free, tray) = (GetBoxesColor(), GetFreeSpotsColor(), GetStorageColor());
        var (solutions, found) = (new ColorMap<Solution>(), new ColorMap<List<SScrew>>());
        foreach (var color in allColor)
        {
            found[color] = [];
            EnterIfEnough(color);
        }
        foreach (var screw in orderedScrew)
        {
            var color = screw.screwColor;
            if (solutions.Count == Screw.NumberOfColor) break;
            if (solutions.ContainsKey(color)) continue;
            found[color].Add(screw);
            if (open.ContainsKey(color)) Enter(color);
            else EnterIfEnough(color);
        }
        return solutions;

        void EnterIfEnough(MyColor color)
        {
            if (found[color].Count + free.Of(color) + tray.Of(color) >= screwPerBox)
                Enter(color).AssignSolution(this, found[color], free.Of(color));
        }

        Solution Enter(MyColor color)
        {
            var solution = solutions[color] = NewSolution();
            solution.color = color;
            return solution;
        }
    }

    /// <summary>Whether a new box can get these screws before the free spots run out.</summary>
    /// <param name="boxesToSave">With it, a box that fills on the way is followed by another, and it notes each such moment.</param>
    public bool CanScrewsBeSolved(List<SScrew> screws, bool saveWithNextBox, List<MyColor>? boxesToSave = null)
    {
        if (screws.Count == 0) return true;
        int space = freeSpotLeft + screwPerBox - screws.Count;
        var (open, waiting) = (GetBoxesColor(), GetFreeSpotsColor());
        waiting.Remove(screws[0].screwColor);
        bool isBoxDue = false;
        foreach (var color in screws.Blockers().Select(blocker => blocker.screwColor))
        {
            if (TryPut(open, color))
            {
                isBoxDue |= saveWithNextBox && open[color] == screwPerBox;
                continue;
            }
            waiting.Raise(color);
            if (--space > 0) continue;
            if (boxesToSave == null || !isBoxDue) return false;

            var tray = GetStorageColor();
            var (next, total) = waiting.Select(each => (each.Key, Total: each.Value + tray.Of(each.Key))).MaxBy(each => each.Total);
            isBoxDue = total >= screwPerBox;
            if (!isBoxDue) open[next] = total;
            boxesToSave.Add(color);
            space += Math.Min(total, screwPerBox);
        }
        return true;
    }

    /// <summary>Whether an open box can be filled before the free spots run out. Figures that it has none for stay as they were.</summary>
    public bool CanBoxBeSolved(IBoxPlace box, ref int boxDiff, ref int boxLayer, ref int boxPre)
    {
        if (box.State != BoxState.ACTIVE) return false;
        if (box.Room == 0) return true;
        var needed = activeScrews.Where(screw => screw.screwColor == box.Color).InRemovalOrder().Take(box.Room).ToList();
        var blockers = needed.Blockers();
        boxDiff = needed.LayerScore() + blockers.Count;
        if (needed.Count == 0) return true;

        (boxLayer, boxPre) = (needed.Max(screw => screw.layer), blockers.Count);
        var others = GetBoxesColor(except: box);
        int toSpots = blockers.Count(blocker => !TryPut(others, blocker.screwColor));
        return toSpots == 0 || toSpots < freeSpotLeft;
    }

    /// <summary>What each open box would cost now. Where a figure is missing, that of the box before it stands.</summary>
    public List<SolutionAtStep> JudgeBoxes()
    {
        var (entries, diff, layer, pre) = (new List<SolutionAtStep>(), 0, 0, 0);
        foreach (var box in Boxes.Where(box => box.State == BoxState.ACTIVE))
        {
            bool isSolvable = CanBoxBeSolved(box, ref diff, ref layer, ref pre);
            entries.Add(new(box.Color, layer, pre, diff, isSolvable));
        }
        return entries;
    }

    protected abstract Solution NewSolution();

    static bool TryPut(ColorMap<int> boxes, MyColor color)
    {
        if (!boxes.TryGetValue(color, out int held) || held == screwPerBox) return false;
        boxes.Raise(color);
        return true;
    }
}
