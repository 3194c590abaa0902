using Velkora.Game.Board;
using Velkora.Game.Director;

namespace Velkora.Content.Levels;

// Two levels teach through a fixed sequence of boxes, which is saved with the level.
public sealed partial class Coloring
{
    /// <summary>
    /// Makes the first level the same for everybody. Its boxes come in the order that one easy run produced, and the lesson points at a
    /// screw for the first box.
    /// </summary>
    static void Script(LevelData level, ScrewGraph graph)
    {
        (level.forcePreset, level.boxColorQueue) = (true, GentleBoxes(level, graph));
        var screws = level.model.Build().Screws;
        level.model.lessonScrew = graph.Screws.FirstOrDefault(IsInFront, defaultValue: -1);

        bool IsInFront(int screw) =>
            graph.Blockers[screw].Length == 0 && screws[screw].Up.Z > 0.99f && screws[screw].Color == level.boxColorQueue[0];
    }

    static List<MyColor> GentleBoxes(LevelData level, ScrewGraph graph)
    {
        level.boxColorQueue = [];
        return Trials.Play(Bots.Careful, graph, level, Difficulty.EarlyLevel, seed: 0).Opened;
    }

    /// <summary>
    /// Colours the level with the first real choice, so that three screws have to wait in the free spots, however well somebody plays. They
    /// hold the plates that cover the most other screws, and their own box comes last.
    /// </summary>
    void RequireFreeSpots(LevelData level, MyColor[] palette, Action<MyColor[]> paint)
    {
        const int Tries = 1000;
        var locks = graph.HeldPlates
            .Distinct()
            .OrderByDescending(plate => graph.Screws.Count(screw => graph.PlatesBefore(screw).Contains(plate)))
            .Take(Box.Capacity)
            .Select(plate => Array.IndexOf(graph.HeldPlates, plate))
            .ToArray();
        for (int i = 0; i < Tries; i++)
        {
            random.Shuffle(palette);
            var (last, before) = (palette[0], palette[1]);
            Color(palette[1..], mixing: 0);
            if (!Array.TrueForAll(locks, screw => StandsOut(screw, last) && Recolor(screw, before, locks))) continue;
            foreach (int screw in locks) colors[screw] = last;
            paint(colors);
            var boxes = GentleBoxes(level, graph);
            boxes.Remove(last);
            level.boxColorQueue = [.. boxes, last];
            if (RequiresFreeSpots(level)) return;
        }
        throw new InvalidOperationException("no order of its boxes asks for three spots and forgives everything else");
    }

    /// <summary>Gives a screw this colour by swapping with another screw, but with none of those listed.</summary>
    bool Recolor(int screw, MyColor color, int[] apartFrom)
    {
        if (colors[screw] == color) return true;
        int other = graph.Screws.FirstOrDefault(
            other => colors[other] == color && !apartFrom.Contains(other) && CanSwap(screw, other), defaultValue: -1);
        if (other >= 0) Swap(screw, other);
        return other >= 0;
    }

    bool RequiresFreeSpots(LevelData level)
    {
        const int Runs = 1000;
        return Enumerable.Range(FirstTestSeed, Runs).All(seed =>
            Trials.Play(Bots.Careful, graph, level, Difficulty.EarlyLevel, seed) is { IsWon: true, MostInSpots: >= Box.Capacity }
            && Trials.Play(Bots.Careless, graph, level, Difficulty.EarlyLevel, seed).IsWon);
    }
}
