using Velkora.Game.Board;
using Velkora.Game.Director;

namespace Velkora.Content.Levels;

/// <summary>Checks a level's colours and types, and whether it can be won.</summary>
public static class PlayCheck
{
    /// <summary>The most screws of one colour that the game's analytics events have room for.</summary>
    const int MaxScrewsOfColor = 63;

    public static IEnumerable<string> Faults(LevelData level, ScrewGraph graph, bool isFirst) =>
        [.. InColors(level, graph), .. isFirst ? InFirstLesson(level, graph) : InFreedom(level), .. InTypes(level, graph)];

    /// <summary>
    /// Lets a bot play the level. Only for levels without other faults: where plates block each other in a ring, the bot would have no
    /// move.
    /// </summary>
    public static IEnumerable<string> FaultsInTrials(LevelData level, ScrewGraph graph)
    {
        const int Runs = 20;
        int wins = Trials.Wins(Bots.Careful, graph, level, Difficulty.Win, Runs);
        if (wins < Runs - 1) yield return $"a careful bot wins only {wins} of {Runs} times, even at the difficulty Win";
    }

    static IEnumerable<string> InColors(LevelData level, ScrewGraph graph)
    {
        foreach (var (color, boxes) in level.boxColorQueue.Tally())
            if (boxes * Box.Capacity > level.model.Colors().Tally().Of(color)) yield return $"there are too many {color} boxes";
        if (level.levelPresets.SelectMany(preset => preset.screwColors).Any(pair => (uint)pair.intValue >= graph.HeldPlates.Length))
            yield return "a preset colours screws that aren't there";
        if (level.levelPresets.Count > 0 && level.boxColorQueue.Count > 0)
            yield return "a preset changes the colours for which its fixed boxes wait";
        var backdrops = Backdrops.Of(level.model);
        foreach (string fault in LevelColorings.Of(level).SelectMany(colors => InColors(colors, backdrops)).Distinct()) yield return fault;
    }

    /// <summary>
    /// Checks the colours of one run. With at least three of them, some screws always have to wait for their box, which the broom's
    /// lesson needs.
    /// </summary>
    static IEnumerable<string> InColors(MyColor[] colors, Tint[] backdrops)
    {
        var screws = colors.Tally();
        if (screws.Count < 3) yield return "there are fewer than three colours";
        foreach (var (color, count) in screws)
            if (count % Box.Capacity != 0 || count > MaxScrewsOfColor)
                yield return $"{count} {color} screws don't fill whole boxes, or are too many";
        foreach (var (color, backdrop) in colors.Zip(backdrops))
            if (!Tints.StandsOut(color, backdrop)) yield return $"{color} screws are hard to see against {backdrop}";
    }

    static IEnumerable<string> InFreedom(LevelData level)
    {
        if (level.forcePreset) yield return "only the first level may use forcePreset";
    }

    /// <summary>Checks that the screw of the first lesson fits the first box, and can be removed without turning the model.</summary>
    static IEnumerable<string> InFirstLesson(LevelData level, ScrewGraph graph)
    {
        int screw = level.model.lessonScrew;
        if (!level.forcePreset || level.boxColorQueue.Count == 0)
            yield return "the first level needs fixed colours for its screws and boxes";
        else if (screw < 0 || screw >= graph.HeldPlates.Length || graph.Blockers[screw].Length > 0)
            yield return "the first lesson needs a free screw to point at";
        else if (level.model.Colors().ElementAt(screw) != level.boxColorQueue[0])
            yield return "the first lesson's screw doesn't fit into the first box";
        else if (level.model.Build().Screws[screw].Up.Z < 0.9f)
            yield return "the first lesson's screw doesn't face the player";
    }

    static IEnumerable<string> InTypes(LevelData level, ScrewGraph graph)
    {
        LevelType[] types = [level.easyLevelType, level.normalLevelType, level.hardLevelType];
        if (types.Contains(LevelType.None)) yield return "it needs a type for each segment, or it has no plan";
        if (types.Contains(LevelType.ExtremeHard)) yield return "on the type ExtremeHard no help would ever count";
        if (types.Max() >= LevelType.Hard && BoardState.IsNearEnd(graph.HeldPlates.Distinct().Count(), graph.HeldPlates.Length))
            yield return "it is too small to be hard: its loss would be forced from the first box on";
        if (!level.forcedDifficulty) yield break;
        foreach (string fault in level.ForceDifficultyAtTarget.SelectMany(plans => plans.Faults())) yield return fault;
    }
}
