using Velkora.Content.Levels;
using Velkora.Game.Director;

namespace Velkora.Content;

/// <summary>Reads the content files as the game does, but is less forgiving.</summary>
public static class Check
{
    public static int Run(string[] arguments)
    {
        return Print(Faults(Sources.Content).Concat(LayoutCheck.Faults(LocalizationManager.Translated(Sources.Content))));
    }

    /// <summary>Checks only the texts. Whether they fit is checked in the languages that are named, or in all of them.</summary>
    public static int RunOnTexts(string[] codes)
    {
        var languages = codes.Length == 0 ? LocalizationManager.Translated(Sources.Content)
            : [.. codes.Select(code => LanguageCode.Find(code) ?? throw new ArgumentException($"There is no language {code}."))];
        return Print(TextCheck.Faults(Sources.Content).Concat(LayoutCheck.Faults(languages)));
    }

    /// <summary>Prints each fault as soon as it is found, so faults in files appear before the slow check of the screens.</summary>
    static int Print(IEnumerable<string> faults)
    {
        int count = 0;
        foreach (string fault in faults)
        {
            Console.WriteLine(fault);
            count++;
        }
        Console.WriteLine(count == 0 ? "No problems found." : $"Problems found: {count}");
        return count == 0 ? 0 : 1;
    }

    /// <param name="levelStep">With 5, only every fifth level is checked.</param>
    public static IEnumerable<string> Faults(ContentFiles content, int levelStep = 1) =>
    [
        .. ConfigCheck.Faults(content),
        .. TextCheck.Faults(content),
        .. Enum.GetValues<LevelSource>().Select(LevelFileManager.LevelPath).Distinct().SelectMany(set => content.List(set, "*.json"))
            .Where((_, i) => i % levelStep == 0).AsParallel().AsOrdered()
            .SelectMany(file => LevelCheck.Faults(content.Text(file), isFirst: file == LevelFiles.FileOf(1))
                .Select(fault => $"{file}: {fault}")),
        .. LevelFiles.Gaps(content),
    ];
}
