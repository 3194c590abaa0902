namespace Velkora.Game.App;

public static class ArrayUtil
{
    /// <summary>Mixes the first elements; those from count on stay in their places.</summary>
    public static void Shuffle<T>(T[] list, int count) => Runtime.Current.Random.Shuffle(new ArraySegment<T>(list, 0, count));
}
