using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>Builds the model for a plan, with shells, plates and screws. The screws have no colours yet.</summary>
public static class Builder
{
    /// <param name="note">Called for each plate and shell that had to be left out.</param>
    public static LevelRecipe Build(Plan plan, RandomSource random, Action<string> note)
    {
        // Screw heads that look smaller than this in the first view, in points of a window 540 wide, would look like beads.
        const float SmallestHead = 17;
        Block[] blocks = plan.Make().Grow(plan.Scale, plan.Shells - 1, note);
        var model = new LevelRecipe { thing = plan.Name, parts = blocks };
        Cover(blocks, plan).ForEach(note);
        model.hasWideHeads = FirstView.HeadWidth(model.Build()) < SmallestHead;
        var hung = HangDecorations(model, blocks);
        Fastening.Fasten(model, plan, random, note);
        foreach (var plate in blocks.SelectMany(block => block.plates)) plate.colors = new MyColor[plate.screws.Length];
        foreach (var (bar, decoration) in hung) decoration.screws = [.. ScrewsOf(bar, model)];
        model.decorations = Array.FindAll(model.decorations, decoration => decoration.screws.Length > 0);
        return model;
    }

    /// <summary>Tries larger and therefore fewer plates, until most of them can get more than one screw.</summary>
    /// <returns>What had to be left out.</returns>
    static List<string> Cover(Block[] blocks, Plan plan)
    {
        const float MaxPlatesPerScrew = 0.6f;
        float[] widths = [0, 0.4f, 0.5f, 0.6f, 0.75f, 0.9f];
        for (int outermost = 0, below = 0; ;)
        {
            var notes = new List<string>();
            Cladding.Cover(blocks, (widths[outermost], widths[below]), notes.Add);
            int all = blocks.Sum(block => block.plates.Length), covered = blocks.Sum(block => block.plates.Count(block.IsBelow));
            if (covered > MaxPlatesPerScrew * plan.Covered * plan.Screws && below < widths.Length - 1) below++;
            else if (all - covered > MaxPlatesPerScrew * (1 - plan.Covered) * plan.Screws && outermost < widths.Length - 1) outermost++;
            else return notes;
        }
    }

    /// <summary>Hangs the decorations before there are screws, so that none of those ends up behind them.</summary>
    static (PlateRecipe Bar, DecorationRecipe Decoration)[] HangDecorations(LevelRecipe model, Block[] blocks)
    {
        var hung = blocks.SelectMany(block => block.Hangings.Select(hanging => (hanging.Bar, hanging.HangOn(block)))).ToArray();
        model.decorations = [.. hung.Select(each => each.Item2)];
        return hung;
    }

    /// <summary>Returns the numbers of the plate's screws, or none if it had to be left out.</summary>
    static IEnumerable<int> ScrewsOf(PlateRecipe plate, LevelRecipe model)
    {
        PlateRecipe[] plates = [.. model.parts.SelectMany(part => part.plates)];
        int number = Array.IndexOf(plates, plate);
        return number < 0 ? [] : Enumerable.Range(plates[..number].Sum(before => before.screws.Length), plate.screws.Length);
    }
}
