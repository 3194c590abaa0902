namespace Velkora.Content.Levels;

/// <summary>Who waits for whom in a model, as the game sees it: each screw holds a plate, and plates lie over screws.</summary>
public sealed class Knots
{
    /// <summary>For each screw, the plate that it holds.</summary>
    public required int[] Held { get; init; }

    /// <summary>For each screw, the plates in its way out.</summary>
    public required int[][] Blockers { get; init; }

    public static Knots Of(LevelRecipe model)
    {
        using var host = new HeadlessHost(content: Sources.Content.Folder);
        var level = LevelModel.Build(model.Build(), new LevelData());
        host.Runtime.Scenes.Persistent.Add(level);
        var pieces = level.AllBelow<LevelObject>().ToList();
        var screws = level.AllBelow<Screw>().OrderBy(screw => screw.screwIndex).ToArray();
        return new()
        {
            Held = [.. screws.Select(screw => pieces.FindIndex(piece => piece.RelevantScrews.Contains(screw)))],
            Blockers = [.. screws.Select(screw => screw.GetAllBlockedObject().Distinct().Select(piece => pieces.IndexOf(piece)).ToArray())],
        };
    }
}
