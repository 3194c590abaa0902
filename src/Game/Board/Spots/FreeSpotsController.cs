namespace Velkora.Game.Board;

/// <summary>The row of free spots. It has some in reserve, shows them one by one, and keeps itself in the middle.</summary>
public sealed class FreeSpotsController : Component
{
    public const float size = 88, preferredSpacing = 54;

    const float delayTillShow = 1.22f, delayTillSort = 0.18f, moveDuration = 0.5f;
    const float MaxWidth = 1000;

    Routine? sortSpotRoutine;

    /// <summary>The spots that are in play, shown or about to be.</summary>
    int openCount;

    /// <summary>Every spot, the shown ones first.</summary>
    public required FreeSpot[] freeSpots { get; init; }

    /// <summary>The plate below the shown spots.</summary>
    public required RectTransform Panel { get; init; }

    /// <summary>One more spot can be shown.</summary>
    public bool HasMore => openCount < freeSpots.Length;

    protected override void OnCreate()
    {
        openCount = ShownCount;
        SortSpots(immediate: true);
        (Panel.Size, Transform.LocalScale) = (TraySize(ShownCount), RowScale(ShownCount));
    }

    /// <summary>Shows the next spot, after a while, and returns it at once; null when all are shown.</summary>
    public FreeSpot? AddSpots()
    {
        if (openCount == freeSpots.Length) return null;
        ScrewGameManager.Instance!.boosterUseComplete = false;
        var next = freeSpots[openCount];
        var last = openCount > 0 ? freeSpots[openCount - 1].Rect.LocalPosition : Vector3.Zero;
        next.Rect.LocalPosition = last + Vector3.UnitX * (size + preferredSpacing);
        openCount++;
        MakeRoom();
        StartRoutine(Show(next));
        return next;
    }

    /// <summary>Brings the shown spots to the middle, at once or gently.</summary>
    public void SortSpots(bool immediate)
    {
        int shown = ShownCount;
        if (immediate)
        {
            for (int i = 0; i < shown; i++) freeSpots[i].Rect.LocalPosition = PlaceOf(i, shown);
            return;
        }
        sortSpotRoutine?.Stop();
        for (int i = 0; i < shown; i++) Runtime.Tweens.Kill(freeSpots[i].Object);
        sortSpotRoutine = StartRoutine(Sort(shown));
    }

    int ShownCount => freeSpots.Count(spot => spot.IsShown);

    static Vector3 PlaceOf(int spot, int count) => new((spot - (count - 1) * 0.5f) * (size + preferredSpacing), 0, 0);

    static Vector2 TraySize(int count) => new(count * (size + preferredSpacing) + 18, 124);

    static Vector3 RowScale(int count) => new(Math.Min(1, MaxWidth / TraySize(count).X));

    /// <summary>The plate grows to the right for the drill, and the whole row steps to the left, to stay in the middle.</summary>
    void MakeRoom()
    {
        Panel.ResizeTo(TraySize(openCount), moveDuration);
        Transform.ScaleTo(RowScale(openCount), moveDuration);
        ShiftRow((size + preferredSpacing) / 2);
    }

    void ShiftRow(float offset)
    {
        var row = (RectTransform)Transform;
        Runtime.Tweens.Value(Panel.Shift.X, offset, moveDuration, ShiftBy, this);

        void ShiftBy(float x) => (Panel.Shift, row.Shift) = (new(x, 0), new(-x * row.LocalScale.X, 0));
    }

    IEnumerator Show(FreeSpot spot)
    {
        yield return Wait.Seconds(delayTillShow);
        spot.Look.Appear();
        yield return Wait.Seconds(delayTillSort);
        SortSpots(immediate: false);
    }

    IEnumerator Sort(int shown)
    {
        ShiftRow(0);
        for (int i = 0; i < shown; i++) freeSpots[i].Rect.MoveLocalTo(PlaceOf(i, shown), moveDuration);
        yield return Wait.Seconds(moveDuration);
        for (int i = 0; i < shown; i++) Runtime.Tweens.Kill(freeSpots[i].Object);
        SortSpots(immediate: true);
    }
}
