using System.Reflection;
using Velkora.Game.Director;

namespace Velkora.Content.Levels;

/// <summary>What a level will be: the thing that it shows, and what the difficulty curve asks for at its number.</summary>
public sealed class Plan
{
    /// <summary>The levels that teach a booster, which are the "ul" values in BoosterConfig.json.</summary>
    static readonly int[] lessons = [6, 10, 13, 15];

    static readonly SortedDictionary<int, Plan> all = Find();

    readonly LevelAttribute level;
    readonly CurveSection section;

    Plan(LevelAttribute level, Func<Thing> make) => (this.level, Make, section) = (level, make, CurveSection.Of(level.Number));

    /// <summary>The numbers of all levels that have a thing. There may be gaps while several people are adding levels.</summary>
    public static IEnumerable<int> Numbers => all.Keys;

    public int Number => level.Number;
    public string Name => level.Name;
    public float Scale => level.Scale;
    public Func<Thing> Make { get; }
    public LevelMark Mark => MarkOf(Number);
    public bool IsRealHard => Mark == LevelMark.SuperHard;

    /// <summary>The type of the level for each segment of players.</summary>
    public (LevelType Easy, LevelType Normal, LevelType Hard) Types => Mark switch
    {
        LevelMark.SuperHard => (LevelType.Hard, LevelType.SuperHard, LevelType.SuperHard),
        LevelMark.Hard => (LevelType.Normal, LevelType.Hard, LevelType.SuperHard),
        _ when Number <= 10 || lessons.Contains(Number) || IsHard(Number - 1) => (LevelType.SuperEasy, LevelType.Easy, LevelType.Easy),
        _ => (LevelType.Easy, LevelType.Normal, LevelType.Normal),
    };

    public int Screws => 3 * (int)MathF.Round(section.Screws.At(CurvePosition) * ScrewFactor / 3);
    public int Colors => level.Colors > 0 ? level.Colors : (int)MathF.Round(section.Colors.At(CurvePosition)) + Hardness;
    public int Shells => level.Shells > 0 ? level.Shells : (int)MathF.Round(section.Shells.At(CurvePosition)) + Math.Min(Hardness, 1);

    /// <summary>The share of screws that are covered by plates at first.</summary>
    public float Covered => section.Covered.At(Hardness > 0 ? 1 : CurvePosition);

    int Hardness => Mark switch { LevelMark.SuperHard => 2, LevelMark.Hard => 1, _ => 0 };
    float ScrewFactor => Mark switch { LevelMark.SuperHard => 1.5f, LevelMark.Hard => 4f / 3, _ => 1 };

    /// <summary>
    /// Where the level lies within the ranges of its section, from 0 to 1. Drops to 0 after each hard level, and climbs higher each
    /// time.
    /// </summary>
    float CurvePosition
    {
        get
        {
            const float Run = 4, FirstPeak = 0.4f;
            float progress = (float)(Number - section.First) / Math.Max(1, section.Last - section.First);
            if (Number <= 10) return progress;
            int sinceHard = Enumerable.Range(1, Number).TakeWhile(back => !IsHard(Number - back)).Count();
            return Math.Min(1, sinceHard / Run) * float.Lerp(FirstPeak, 1, progress);
        }
    }

    public static Plan Of(int number) => all.GetValueOrDefault(number)
        ?? throw new ArgumentException($"There is no level {number} in tools/Content/Levels/Things");

    /// <summary>Returns the levels that a command line names, as in "7 12 20-30", or all of them if it names none.</summary>
    public static Plan[] Named(string[] ranges) => ranges.Length == 0 ? [.. all.Values] : [.. ranges.SelectMany(Within).Distinct()];

    /// <summary>Whether these values lie within the ranges of the difficulty curve.</summary>
    public bool IsOnCurve(int screws, float covered) =>
        section.Screws.Contains(screws / ScrewFactor, slack: 3) && section.Covered.Contains(covered, slack: 0.05f);

    static IEnumerable<Plan> Within(string range)
    {
        var ends = range.Split('-')
            .Select(end => int.TryParse(end, out int number) ? number : throw new ArgumentException($"Not a level: {range}"))
            .ToArray();
        return ends is [var only] ? [Of(only)] : all.Values.Where(plan => plan.Number >= ends[0] && plan.Number <= ends[^1]);
    }

    static LevelMark MarkOf(int number) => !IsHard(number) ? default : number % 20 == 0 ? LevelMark.SuperHard : LevelMark.Hard;

    static bool IsHard(int number) => number is 12 or 17 || number >= 20 && number % 5 == 0;

    static SortedDictionary<int, Plan> Find() => new((
        from type in typeof(Plan).Assembly.GetTypes()
        from method in type.GetMethods(BindingFlags.Public | BindingFlags.Static)
        from level in method.GetCustomAttributes<LevelAttribute>()
        select new Plan(level, method.CreateDelegate<Func<Thing>>())).ToDictionary(plan => plan.Number));
}
