using Velkora.Game.Director;

namespace Velkora.Content.Levels;

/// <summary>Where the level files are. Those after a gap in the numbers are kept as drafts, which the game doesn't see.</summary>
public static class LevelFiles
{
    const string Main = "levels/main", Drafts = "levels/drafts";

    public static string FileOf(int number) =>
        $"{(Plan.Numbers.Count(planned => planned <= number) == number ? Main : Drafts)}/level_{number}.json";

    public static void Save(int number, string text)
    {
        string file = Path.Combine(Sources.Content.Folder, FileOf(number));
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }

    public static IEnumerable<string> Gaps(ContentFiles content) => content.List(Main, "level_*.json")
        .Where(file => file != $"{Main}/level_{LevelFileManager.TestLevel}.json")
        .Select((_, index) => $"{Main}/level_{index + 1}.json")
        .Where(file => !content.Has(file))
        .Select(file => $"{file}: there is a gap in the numbers");
}
