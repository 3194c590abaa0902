namespace Velkora.Game.App;

public static class ArrayUtil
{
    /// <summary>Shuffles the first <paramref name="count"/> elements. The rest stay where they are.</summary>
    public static void Shuffle<T>(T[] list, int count) => Runtime.Current.Random.Shuffle(new ArraySegment<T>(list, 0, count));
}
