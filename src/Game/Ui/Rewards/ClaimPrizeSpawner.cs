namespace Velkora.Game.Ui;

/// <summary>Lets prizes pop up over its rectangle, where they were claimed. It gives nothing, and blocks nothing.</summary>
public sealed class ClaimPrizeSpawner : Component
{
    /// <summary>So many random places are tried for each prize.</summary>
    const int Tries = 24;

    /// <summary>From one prize of a row to the next.</summary>
    const float Step = 170;

    public Func<ClaimPrizePopup> prizePopupTemplate = ClaimPrizePopup.Build;

    /// <summary>From one prize to the next, in real time.</summary>
    public float chestItemOffsetTime = 0.2f;

    /// <summary>Several prizes stand in a row: the rectangle is too small for them to be scattered over it.</summary>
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

    /// <summary>Anywhere in the oval that fits into the rectangle, seen from its middle.</summary>
    public Vector2 GetRandomPosition(RectTransform rectTransform)
    {
        var random = Runtime.CosmeticRandom;
        var (sin, cos) = MathF.SinCos(random.Value * MathF.Tau);
        return rectTransform.Size / 2 * new Vector2(cos, sin) * MathF.Sqrt(random.Value);
    }

    /// <summary>Of some random places the one farthest from those that are taken, so that no prize covers another.</summary>
    Vector2 FreePlace(List<Vector2> taken)
    {
        var places = Enumerable.Range(0, Tries).Select(_ => GetRandomPosition());
        return places.MaxBy(place => taken.Select(other => Gap(place - other)).DefaultIfEmpty().Min());
    }

    /// <summary>The row stands over the middle of the rectangle, or as near to that as the screen's sides allow.</summary>
    Vector2 PlaceInRow(int index, int count)
    {
        float middle = LayoutUtils.ScreenOf((RectTransform)Transform).ToLocal(Transform.Position).X;
        float room = Math.Max(0, (Screen.UnitsWide - count * Step) / 2);
        return new(Math.Clamp(middle, -room, room) - middle + (index - (count - 1) / 2f) * Step, 0);
    }

    /// <summary>Two prizes are clear of each other as soon as they are along one axis. They are higher than wide.</summary>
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
