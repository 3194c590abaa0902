namespace Velkora.Game.App;

public static class DictionaryUtil
{
    /// <summary>Picks a random key, using the values as weights. If the weights add up to 0, all keys are equally likely.</summary>
    public static int GetRandom(IReadOnlyDictionary<int, int>? dic)
    {
        if (dic == null || dic.Count == 0) return 0;
        List<int> keys = [.. dic.Keys], weights = [.. dic.Values];
        return weights.Sum() == 0 ? Runtime.Current.Random.Pick(keys) : ListUtil.GetRandom(keys, weights);
    }
}
