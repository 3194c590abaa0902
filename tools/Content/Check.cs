using Velkora.Content.Levels;
using Velkora.Game.Director;

namespace Velkora.Content;

/// <summary>Reads the files as the game does, only less forgiving.</summary>
public static class Check
{
    public static int Run(string[] arguments)
    {
        return Print(Faults(Sources.Content).Concat(LayoutCheck.Faults(LocalizationManager.Translated(Sources.Content))));
    }

    /// <summary>Only the texts, and their room only in the languages that are named, if any are.</summary>
    public static int RunOnTexts(string[] codes)
    {
        var languages = codes.Length == 0 ? LocalizationManager.Translated(Sources.Content)
            : [.. codes.Select(code => LanguageCode.Find(code) ?? throw new ArgumentException($"There is no language {code}."))];
        return Print(TextCheck.Faults(Sources.Content).Concat(LayoutCheck.Faults(languages)));
    }

    /// <summary>Names each fault as soon as it is found: those of files stand there before the long look at the screens.</summary>
    static int Print(IEnumerable<string> faults)
    {
        int count = 0;
        foreach (string fault in faults)
        {
            Console.WriteLine(fault);
            count++;
        }
        Console.WriteLine(count == 0 ? "All is in order." : $"Faults: {count}");
        return count == 0 ? 0 : 1;
    }

    /// <param name="levelStep">With 5, only every fifth level is looked at.</param>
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
