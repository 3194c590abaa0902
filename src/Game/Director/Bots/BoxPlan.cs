using Velkora.Game.Board;

namespace Velkora.Game.Director;

/// <summary>A way to fill an open box: the screws that go into it, and where the screws that block them go.</summary>
public sealed record BoxPlan(IBoxPlace Box, List<SScrew> Own, List<SScrew> ToBoxes, List<SScrew> ToSpots)
{
    public IEnumerable<SScrew> Screws => Own.Concat(ToBoxes).Concat(ToSpots);

    /// <summary>Returns the plan of the first box that can be filled without using up all free spots.</summary>
    public static BoxPlan? FirstThatFits(IReadOnlyList<IBoxPlace> boxes, List<SScrew> ordered, int freeSpots, Log log) =>
        ForOpenBoxes(boxes, ordered, log).FirstOrDefault(plan => plan.ToSpots.Count == 0 || plan.ToSpots.Count < freeSpots);

    /// <summary>
    /// Returns a plan for each open box, which takes the first screws of its colour. A box without a valid plan is logged and
    /// skipped.
    /// </summary>
    public static IEnumerable<BoxPlan> ForOpenBoxes(IReadOnlyList<IBoxPlace> boxes, List<SScrew> ordered, Log? log = null)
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

    /// <summary>Sorts the screws by how many others they wait for, give or take the noise: as roughly as a player would judge it.</summary>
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
