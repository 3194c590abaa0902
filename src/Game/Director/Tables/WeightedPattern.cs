using System.Globalization;

namespace Velkora.Game.Director;

/// <summary>The difficulties of successive attempts at a level, and how likely they are to be drawn.</summary>
public abstract class WeightedPattern
{
    /// <summary>The weight of this pattern, from 0 to 1.</summary>
    public string ps = "";

    /// <summary>The difficulties of the attempts before the one that is meant to be won, and from that one on.</summary>
    public List<LevelDifficulty> ld = [], df = [];

    [NotStored] float p;

    public float Percentage
    {
        get => p > 0 ? p : p = Parse(ps) is { } weight and not float.NaN ? Math.Clamp(weight, 0, 1) : 0;
        set
        {
            p = Math.Clamp(value, 0, 1);
            ps = p.ToString(CultureInfo.InvariantCulture);
        }
    }

    public List<LevelDifficulty> Difficulties { get => ld; set => ld = value; }

    public static bool IsFloat(string text) => Parse(text) != null;

    /// <summary>Draws a pattern by weight. If the weights add up to less than 1, the rest is shared evenly.</summary>
    /// <param name="random">The random source. Without one, the game's own is used.</param>
    public static T? Draw<T>(List<T> patterns, RandomSource? random) where T : WeightedPattern
    {
        if (patterns.Count == 0) return null;
        random ??= Runtime.Current.Random;
        float rest = random.Value;
        foreach (var pattern in patterns)
        {
            if (rest <= pattern.Percentage) return pattern;
            rest -= pattern.Percentage;
        }
        return random.Pick(patterns);
    }

    static float? Parse(string text) => float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float got) ? got : null;
}

/// <summary>The difficulty of one attempt.</summary>
public sealed class LevelDifficulty(Difficulty d, HardProgress hs)
{
    public Difficulty d = d;
    public HardProgress hs = hs;

    public LevelDifficulty() : this(Difficulty.None, HardProgress.None) { }

    /// <summary>The difficulty of an attempt that its plan says nothing about.</summary>
    public static LevelDifficulty Neutral => new(Difficulty.Normal, HardProgress.None);

    public Difficulty Diff => d;
    public HardProgress HardScrewProgress => hs;

    public LevelDifficulty Clone() => new(d, hs);
}
