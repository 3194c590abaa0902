namespace Velkora.Game.Board;

/// <summary>The row of free spots. It has some in reserve, adds them one at a time, and stays centred.</summary>
public sealed class FreeSpotsController : Component
{
    public const float size = 88, preferredSpacing = 54;

    const float delayTillShow = 1.22f, delayTillSort = 0.18f, moveDuration = 0.5f;
    const float MaxWidth = 1000;

    Routine? sortSpotRoutine;

    /// <summary>The number of spots in play, whether already visible or about to be.</summary>
    int openCount;

    /// <summary>All spots, the visible ones first.</summary>
    public required FreeSpot[] freeSpots { get; init; }

    /// <summary>The panel behind the visible spots.</summary>
    public required RectTransform Panel { get; init; }

    /// <summary>Whether another spot can be added.</summary>
    public bool HasMore => openCount < freeSpots.Length;

    protected override void OnCreate()
    {
        openCount = ShownCount;
        SortSpots(immediate: true);
        (Panel.Size, Transform.LocalScale) = (PanelSize(ShownCount), RowScale(ShownCount));
    }

    /// <summary>
    /// Adds a spot and returns it, or null when there is none left. It can take a screw at once, but becomes visible after a while.
    /// </summary>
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

    /// <summary>Centres the visible spots, either at once or with an animation.</summary>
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

    static Vector2 PanelSize(int count) => new(count * (size + preferredSpacing) + 18, 124);

    static Vector3 RowScale(int count) => new(Math.Min(1, MaxWidth / PanelSize(count).X));

    /// <summary>Makes room for another spot. The panel grows to the right, and the whole row moves to the left to stay centred.</summary>
    void MakeRoom()
    {
        Panel.ResizeTo(PanelSize(openCount), moveDuration);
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
