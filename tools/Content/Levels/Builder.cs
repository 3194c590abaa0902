using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>Makes a model of a plan's thing: with shells, plates and screws, which have no colours yet.</summary>
public static class Builder
{
    /// <param name="note">Is told of each plate and shell that had to be left out.</param>
    public static LevelRecipe Build(Plan plan, RandomSource random, Action<string> note)
    {
        var thing = plan.Make();
        Block[] blocks = thing.Grow(plan.Scale, plan.Shells - 1, note);
        var model = new LevelRecipe { thing = plan.Name, parts = blocks, decorations = thing.Decorations };
        Cladding.Cover(blocks, note);
        Fastening.Fasten(model, plan, random, note);
        foreach (var plate in blocks.SelectMany(block => block.plates)) plate.colors = new MyColor[plate.screws.Length];
        HangDecorations(model);
        return model;
    }

    static void HangDecorations(LevelRecipe model)
    {
        var screws = new LevelRecipe { parts = model.parts }.Build().Screws.Select(screw => screw.Position).ToList();
        foreach (var decoration in model.decorations)
        {
            var middle = Bounds.Of(decoration.parts.SelectMany(part => part.Wood().Hulls.SelectMany(hull => hull))).Center;
            decoration.screws = [screws.IndexOf(screws.MinBy(place => Vector3.Distance(place, middle)))];
        }
    }
}
