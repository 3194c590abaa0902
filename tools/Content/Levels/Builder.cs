using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>Makes a model of a plan's thing: with shells, plates and screws, which have no colours yet.</summary>
public static class Builder
{
    /// <param name="note">Is told of each plate and shell that had to be left out.</param>
    public static LevelRecipe Build(Plan plan, RandomSource random, Action<string> note)
    {
        Block[] blocks = plan.Make().Grow(plan.Scale, plan.Shells - 1, note);
        var model = new LevelRecipe { thing = plan.Name, parts = blocks };
        Cladding.Cover(blocks, note);
        var hung = HangDecorations(model, blocks);
        Fastening.Fasten(model, plan, random, note);
        foreach (var plate in blocks.SelectMany(block => block.plates)) plate.colors = new MyColor[plate.screws.Length];
        foreach (var (bar, decoration) in hung) decoration.screws = [.. ScrewsOf(bar, model)];
        model.decorations = Array.FindAll(model.decorations, decoration => decoration.screws.Length > 0);
        return model;
    }

    /// <summary>They hang there before there are screws, so that none comes to lie behind them.</summary>
    static (PlateRecipe Bar, DecorationRecipe Decoration)[] HangDecorations(LevelRecipe model, Block[] blocks)
    {
        var hung = blocks.SelectMany(block => block.Hangings.Select(hanging => (hanging.Bar, hanging.HangOn(block)))).ToArray();
        model.decorations = [.. hung.Select(each => each.Item2)];
        return hung;
    }

    /// <summary>None for a plate that had to be left out.</summary>
    static IEnumerable<int> ScrewsOf(PlateRecipe plate, LevelRecipe model)
    {
        PlateRecipe[] plates = [.. model.parts.SelectMany(part => part.plates)];
        int number = Array.IndexOf(plates, plate);
        return number < 0 ? [] : Enumerable.Range(plates[..number].Sum(before => before.screws.Length), plate.screws.Length);
    }
}
