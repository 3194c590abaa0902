namespace Velkora.Game.Ui;

/// <summary>
/// Makes prizes pop up over its rectangle when they are claimed. It doesn't give them to the player, and blocks no touches.
/// </summary>
public sealed class ClaimPrizeSpawner : Component
{
    /// <summary>The number of random positions that are tried for each prize.</summary>
    const int Tries = 24;

    /// <summary>The distance between two prizes in a row.</summary>
    const float Step = 170;

    public Func<ClaimPrizePopup> prizePopupTemplate = ClaimPrizePopup.Build;

    /// <summary>The delay between two prizes, in seconds of real time.</summary>
    public float chestItemOffsetTime = 0.2f;

    /// <summary>Whether several prizes are shown in a row, because the rectangle is too small to scatter them over it.</summary>
    public bool isRow;

    public void SpawnPrizeClaimPopup(PrizeItemData prizeData)
    {
        if (prizeData.HasChest) SpawnClaimPrize(prizeData.ChestItemToPrizeData(), null);
        else SpawnClaimPrize(prizeData.ToPrizeData());
    }

    public void SpawnClaimPrize(PrizeID prizeID, int number) => SpawnClaimPrize(new PrizeData(prizeID, number));
    public void SpawnClaimPrize(PrizeData prizeData) => Pop(prizeData, Vector2.Zero);

    public void SpawnClaimPrize(PrizeData[] prizeData, Action? onComplete)
    {
        StartRoutine(Steps());

        IEnumerator Steps()
        {
            var taken = new List<Vector2>();
            foreach (var prize in prizeData)
            {
                taken.Add(isRow ? PlaceInRow(taken.Count, prizeData.Length) : FreePlace(taken));
                Pop(prize, taken[^1]);
                yield return Wait.RealSeconds(chestItemOffsetTime);
            }
            yield return null;
            onComplete?.Invoke();
        }
    }

    public Vector2 GetRandomPosition() => GetRandomPosition((RectTransform)Transform);

    /// <summary>Returns a random position in the ellipse that fits into the rectangle, relative to its centre.</summary>
    public Vector2 GetRandomPosition(RectTransform rectTransform)
    {
        var random = Runtime.CosmeticRandom;
        var (sin, cos) = MathF.SinCos(random.Value * MathF.Tau);
        return rectTransform.Size / 2 * new Vector2(cos, sin) * MathF.Sqrt(random.Value);
    }

    /// <summary>
    /// Returns the one of several random positions that is farthest from those already taken, so that no prize covers another.
    /// </summary>
    Vector2 FreePlace(List<Vector2> taken)
    {
        var places = Enumerable.Range(0, Tries).Select(_ => GetRandomPosition());
        return places.MaxBy(place => taken.Select(other => Gap(place - other)).DefaultIfEmpty().Min());
    }

    /// <summary>
    /// Returns a position in the row, which is centred on the rectangle or as close to that as the sides of the screen allow.
    /// </summary>
    Vector2 PlaceInRow(int index, int count)
    {
        float middle = LayoutUtils.ScreenOf((RectTransform)Transform).ToLocal(Transform.Position).X;
        float room = Math.Max(0, (Screen.UnitsWide - count * Step) / 2);
        return new(Math.Clamp(middle, -room, room) - middle + (index - (count - 1) / 2f) * Step, 0);
    }

    /// <summary>
    /// Returns how far apart two prizes are. Being clear of each other along one axis is enough, and prizes are taller than they are wide.
    /// </summary>
    static float Gap(Vector2 offset) => MathF.Max(MathF.Abs(offset.X) * Prizes.HeightToWidth, MathF.Abs(offset.Y));

    void Pop(PrizeData prize, Vector2 at)
    {
        var popup = prizePopupTemplate();
        popup.Transform.SetParent(Transform, keepWorld: false);
        popup.Transform.LocalPosition = new(at, 0);
        popup.ShowPopup(prize);
        VibrateManager.HapticVerySoft();
    }
}

public static class ClaimPrizeSpawners
{
    public static ClaimPrizeSpawner AddClaimSpawner(this RectTransform parent, Place? place = null) =>
        parent.Put(place ?? Place.Fill(), new ClaimPrizeSpawner());
}
