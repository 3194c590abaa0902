using Velkora.Game.Board;
using Velkora.Game.Director;

namespace Velkora.Bench;

/// <summary>Measures what the director costs on the largest toy.</summary>
static class DirectorCosts
{
    public static void Measure()
    {
        using var game = LargestToy.Play();
        var generator = ScrewSmartBoxGenerator.Instance!;
        Figures.Show("director, set-up", $"{Figures.Milliseconds(50, generator.InitSmartGenerator):0.000} ms");
        double slowest = Enum.GetValues<Difficulty>().Max(difficulty =>
        {
            (generator.Director.difficulty, generator.Director.GracePeriod) = (difficulty, 0);
            return Figures.Milliseconds(200, () => ScrewGameManager.Instance!.GetNextBoxColor());
        });
        Figures.Show("director, slowest decision", $"{slowest:0.000} ms");
    }
}
