using System.Reflection;
using Velkora.Game.Director;

namespace Velkora.Content.Levels;

/// <summary>What a level is to become: its thing, and what the curve asks at its number.</summary>
public sealed class Plan
{
    /// <summary>Where the boosters are taught: the levels ul in BoosterConfig.json.</summary>
    static readonly int[] lessons = [6, 10, 13, 15];

    static readonly SortedDictionary<int, Plan> all = Find();

    readonly LevelAttribute level;
    readonly CurveSection section;

    Plan(LevelAttribute level, Func<Thing> make) => (this.level, Make, section) = (level, make, CurveSection.Of(level.Number));

    /// <summary>The numbers of all levels that have a thing. While people work side by side, there may be gaps.</summary>
    public static IEnumerable<int> Numbers => all.Keys;

    public int Number => level.Number;
    public string Name => level.Name;
    public float Scale => level.Scale;
    public Func<Thing> Make { get; }
    public LevelMark Mark => MarkOf(Number);
    public bool IsRealHard => Mark == LevelMark.SuperHard;

    /// <summary>What kind of level it is for each segment of players.</summary>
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

    /// <summary>The share of its screws that plates cover at first.</summary>
    public float Covered => section.Covered.At(Hardness > 0 ? 1 : CurvePosition);

    int Hardness => Mark switch { LevelMark.SuperHard => 2, LevelMark.Hard => 1, _ => 0 };
    float ScrewFactor => Mark switch { LevelMark.SuperHard => 1.5f, LevelMark.Hard => 4f / 3, _ => 1 };

    /// <summary>From 0 at the foot of its stretch's ranges to 1: back to 0 after each hard level, and higher each time.</summary>
    float CurvePosition
    {
        get
        {
            const float Run = 4, FirstPeak = 0.4f;
            float way = (float)(Number - section.First) / Math.Max(1, section.Last - section.First);
            if (Number <= 10) return way;
            int sinceHard = Enumerable.Range(1, Number).TakeWhile(back => !IsHard(Number - back)).Count();
            return Math.Min(1, sinceHard / Run) * float.Lerp(FirstPeak, 1, way);
        }
    }

    public static Plan Of(int number) => all.GetValueOrDefault(number) ?? throw new ArgumentException($"Level {number} has no thing yet");

    /// <summary>The levels that a command line names, as in "7 12 20-30"; without any, all.</summary>
    public static Plan[] Named(string[] ranges) => ranges.Length == 0 ? [.. all.Values] : [.. ranges.SelectMany(Within).Distinct()];

    /// <summary>True for numbers that lie within the ranges of the curve.</summary>
    public bool IsOnCurve(int screws, float covered) =>
        section.Screws.Contains(screws / ScrewFactor, slack: 3) && section.Covered.Contains(covered, slack: 0.05f);

    static IEnumerable<Plan> Within(string range)
    {
        var ends = range.Split('-')
            .Select(end => int.TryParse(end, out int number) ? number : throw new ArgumentException($"{range} names no levels"))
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
