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

    /// <summary>
    /// Returns how many screws are in each box that still has room, by colour. If two boxes have the same colour, the later one
    /// counts.
    /// </summary>
    public ColorMap<int> GetBoxesColor(IBoxPlace? except = null)
    {
        var held = new ColorMap<int>();
        foreach (var box in Boxes)
            if (box != except && box.Room > 0) held[box.Color] = screwPerBox - box.Room;
        return held;
    }

    /// <summary>
    /// Returns a solution for each colour that could fill a box. First come the colours with enough screws already waiting, and then
    /// those with the shallowest screws. A colour that already has an open box may get an invalid solution.
    /// </summary>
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
    /// <param name="boxesToSave">
    /// If given, a box that fills on the way is assumed to be replaced as soon as space runs out. Each time, the colour of the screw
    /// that needed the space is added.
    /// </param>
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

    /// <summary>Whether an open box can be filled before the free spots run out. Figures that it has no value for stay unchanged.</summary>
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

    /// <summary>Returns how hard it would be to fill each open box now. A missing figure is taken from the box before it.</summary>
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
