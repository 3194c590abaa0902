namespace Velkora.Game.App;

public static class ListUtil
{
    /// <summary>Picks a random element by weight. If the weights add up to 0, returns the first.</summary>
    public static T? GetRandom<T>(List<T>? list, List<int> percent)
    {
        if (list == null || list.Count == 0) return default;
        var random = Runtime.Current.Random;
        int total = percent.Sum(), left = total == 0 ? 0 : random.Range(1, total);
        for (int i = 0; i < percent.Count; i++)
            if ((left -= percent[i]) <= 0) return list[i];
        return random.Pick(list);
    }

    public static void Shuffle<T>(List<T> list) => Runtime.Current.Random.Shuffle(list);
}
