namespace Velkora.Game.App;

public static class DictionaryUtil
{
    /// <summary>Draws a key with the values as weights. Without any weight, each has the same chance.</summary>
    public static int GetRandom(IReadOnlyDictionary<int, int>? dic)
    {
        if (dic == null || dic.Count == 0) return 0;
        List<int> keys = [.. dic.Keys], weights = [.. dic.Values];
        return weights.Sum() == 0 ? Runtime.Current.Random.Pick(keys) : ListUtil.GetRandom(keys, weights);
    }
}
