using Velkora.Game.Board;

namespace Velkora.Game.Director;

/// <summary>
/// Works out which screws have to wait for which. The model is probed only this once; later, the graph only gets smaller.
/// </summary>
sealed class BlockingGraph(HashSet<IBoardScrew> screws, Log log)
{
    readonly HashSet<IBoardScrew> inProgress = [];

    public static List<SScrew> Build(IReadOnlyList<IBoardScrew> screws, Log log)
    {
        foreach (var screw in screws)
        {
            var node = screw.Node;
            (node.screwId, node.screwColor, node.layer) = (screw.Index, screw.Color, SScrew.Unknown);
            (node.preScrews, node.postScrews) = ([], []);
        }
        var graph = new BlockingGraph([.. screws], log);
        foreach (var screw in screws)
        {
            screw.Node.initialLayer = graph.GetScrewLayer(screw);
            foreach (var before in screw.Node.preScrews) before.postScrews.Add(screw.Node);
        }
        return [.. screws.Select(screw => screw.Node)];
    }

    /// <summary>Returns the layer of a screw. A circular dependency is logged, and cut where it closes.</summary>
    int GetScrewLayer(IBoardScrew screw)
    {
        var node = screw.Node;
        if (node.layer != SScrew.Unknown) return node.layer;
        inProgress.Add(screw);
        int deepest = -1;
        var before = new List<SScrew>();
        foreach (var holder in screw.Blockers.Distinct().SelectMany(piece => piece.Screws))
        {
            if (!screws.Contains(holder)) log.Error($"Null reference in object: the piece over Screw {screw.Index}");
            else if (inProgress.Contains(holder))
                log.Error($"Circular dependency detected between screws: Screw {screw.Index} and Screw {holder.Index}");
            else
            {
                deepest = Math.Max(deepest, GetScrewLayer(holder));
                before.AddRange([holder.Node, .. holder.Node.preScrews]);
            }
        }
        inProgress.Remove(screw);
        node.preScrews = [.. before.Distinct()];
        return node.layer = deepest + 1;
    }
}
