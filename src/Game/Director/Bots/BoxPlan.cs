using Velkora.Game.Board;

namespace Velkora.Game.Director;

/// <summary>How an open box can be filled: its own screws, and where those go that are in their way.</summary>
public sealed record BoxPlan(IBoxPlace Box, List<SScrew> Own, List<SScrew> ToBoxes, List<SScrew> ToSpots)
{
    public IEnumerable<SScrew> Screws => Own.Concat(ToBoxes).Concat(ToSpots);

    /// <summary>The plan of the first box that leaves a spot free.</summary>
    public static BoxPlan? FirstThatFits(IReadOnlyList<IBoxPlace> boxes, List<SScrew> ordered, int freeSpots, Log log) =>
        ForEach(boxes, ordered, log).FirstOrDefault(plan => plan.ToSpots.Count == 0 || plan.ToSpots.Count < freeSpots);

    /// <summary>Each box takes the first screws of its colour. One that has no plan is reported and passed over.</summary>
    public static IEnumerable<BoxPlan> ForEach(IReadOnlyList<IBoxPlace> boxes, List<SScrew> ordered, Log? log = null)
    {
        foreach (var box in boxes.Where(box => box.State == BoxState.ACTIVE))
        {
            var own = ordered.Where(screw => screw.screwColor == box.Color).Take(box.Room).ToList();
            var blockers = own.Blockers().InRemovalOrder();
            if (own.Count < box.Room) log?.Error("Not enough screw to put in box something is wrong");
            else if (blockers.Exists(screw => screw.screwColor == box.Color))
                log?.Error("Pre screw the same color as box this should not happens");
            else yield return Place(blockers, new(box, own, [], []), boxes);
        }
    }

    /// <summary>By how many others each screw waits for, give or take so much: as a player sees it.</summary>
    public static List<SScrew> RoughOrder(IEnumerable<SScrew> screws, float noise, RandomSource random)
    {
        var all = screws.ToList();
        foreach (var screw in all) screw.preScore = screw.preScrews.Count + random.Range(-noise, noise);
        return [.. all.OrderBy(screw => screw.preScore)];
    }

    static BoxPlan Place(List<SScrew> blockers, BoxPlan plan, IReadOnlyList<IBoxPlace> boxes)
    {
        var room = boxes.SelectMany(box => Enumerable.Repeat(box.Color, box.Room)).ToList();
        foreach (var screw in blockers) (room.Remove(screw.screwColor) ? plan.ToBoxes : plan.ToSpots).Add(screw);
        return plan;
    }
}
