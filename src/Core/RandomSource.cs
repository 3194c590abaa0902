namespace Velkora.Core;

/// <summary>The game's random numbers. The same seed gives the same sequence on every machine and in every version.</summary>
public sealed class RandomSource
{
    ulong state;

    public RandomSource(ulong seed) => Seed(seed);

    public void Seed(ulong seed) => state = seed;

    /// <summary>Returns a whole number from lowest to highest, both included.</summary>
    public int Range(int lowest, int highest) =>
        highest <= lowest ? lowest : lowest + (int)(Next() % ((ulong)((long)highest - lowest) + 1));

    /// <summary>Returns a number from lowest to highest, both included.</summary>
    public float Range(float lowest, float highest) => lowest + (highest - lowest) * Value;

    /// <summary>The next number from 0 to 1, both included.</summary>
    public float Value => (Next() >> 40) / (float)0xFFFFFF;

    public T Pick<T>(IReadOnlyList<T> from) => from[Range(0, from.Count - 1)];

    public void Shuffle<T>(IList<T> list)
    {
        for (int i = list.Count - 1; i > 0; i--)
        {
            int j = Range(0, i);
            (list[i], list[j]) = (list[j], list[i]);
        }
    }

    /// <summary>Returns the next number of the SplitMix64 sequence.</summary>
    ulong Next()
    {
        ulong z = state += 0x9E3779B97F4A7C15;
        z = (z ^ (z >> 30)) * 0xBF58476D1CE4E5B9;
        z = (z ^ (z >> 27)) * 0x94D049BB133111EB;
        return z ^ (z >> 31);
    }
}
