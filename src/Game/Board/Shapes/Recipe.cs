namespace Velkora.Game.Board.Shapes;

/// <summary>What a toy is made from. The same recipe always gives the same toy.</summary>
public sealed class Recipe
{
    public ulong Seed = 1;
    public MyColor[] Colors = [MyColor.YELLOW, MyColor.GREEN, MyColor.RED];
    public Part[] Parts = [];

    public Toy Build()
    {
        var toy = new ToyBuilder(Colors, new RandomSource(Seed));
        foreach (var part in Parts) part.Build(toy);
        return toy.Finish();
    }
}
