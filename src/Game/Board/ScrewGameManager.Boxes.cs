using Velkora.Game.Director;

namespace Velkora.Game.Board;

// Where screws go, and which colour comes next.
public sealed partial class ScrewGameManager
{
    int recyclingBoxes;

    /// <summary>True while at least one full box is being replaced.</summary>
    public bool IsBoxRecycling => recyclingBoxes > 0;

    /// <summary>
    /// True from the moment a screw leaves a free spot until it, or any other waiting screw, arrives in a box or the tray.
    /// </summary>
    public bool IsFreeSpotRecycling { get; set; }

    /// <summary>The number of boxes that the player has bought in this attempt.</summary>
    public int BuyBoxCount
    {
        get;
        set
        {
            field = value;
            ShowBoxPrice();
        }
    }

    public bool HasLockBox => GetLockedBoxCount() > 0;

    public int freeSpotLeft => freeSpots.Count(spot => spot.IsFree);

    public int GetLockedBoxCount() => boxes.Count(box => box.CurrentState == BoxState.LOCKED);

    public List<MyColor> AllBoxesColor() => [.. boxes.Where(box => box.CurrentState == BoxState.ACTIVE).Select(box => box.BoxColor)];

    public void HightLightScrew(MyColor color) => Highlight(color, true);
    public void UnHightLightScrew(MyColor color) => Highlight(color, false);

    /// <summary>Returns the first open box of this colour, if there is one.</summary>
    public Box? GetMatchingColorBox(MyColor color) =>
        boxes.Find(box => box.CurrentState == BoxState.ACTIVE && box.BoxColor == color);

    public FreeSpot? GetNextFreeSpot()
    {
        var spot = freeSpots.Find(spot => spot.IsFree);
        if (spot == null) Runtime.Log.Warning("game should already be over before reaching here");
        return spot;
    }

    /// <summary>Records that a screw has left the model. Call it once for each screw.</summary>
    public void CountRemovedScrew(MyColor color)
    {
        PutAtStake();
        screwLeftCnt--;
        screwStates[color]--;
        OnScrewNumberUpdate.Invoke(screwLeftCnt, initialScrewCnt);
        CheckGameState();
    }

    /// <summary>Returns the colour of the next box, or null when no more boxes are needed.</summary>
    public MyColor? GetNextBoxColor()
    {
        if (levelData!.boxColorQueue is { Count: > 0 } queue)
        {
            var next = queue[0];
            queue.RemoveAt(0);
            return next;
        }
        var chosen = ScrewSmartBoxGenerator.Instance!.GetSmartNextBoxColor();
        return chosen is { } color && ColorRule.IsNeeded(this, color) ? color : ColorRule.Next(this, Runtime.Random);
    }

    internal void BeginRecycling() => recyclingBoxes++;

    /// <summary>
    /// Called when a replaced box is back. If no screw is left on the model, the level is won at once. There is no need to wait for
    /// other boxes, which may still be collecting screws from the tray.
    /// </summary>
    internal void EndRecycling()
    {
        recyclingBoxes--;
        if (screwLeftCnt == 0 && !IsGameEnd) End(isWon: true);
        CheckFreeSpotToBox();
    }

    /// <summary>Moves waiting screws into the boxes that have room for them.</summary>
    public void CheckFreeSpotToBox()
    {
        foreach (var spot in freeSpots)
            if (!spot.IsFree && GetMatchingColorBox(spot.HoldingScrewColor) is { } box) spot.RemoveScrew(box);
        StartRoutine(DelayedCheckFreespotStorage());
    }

    /// <summary>
    /// Puts the level at stake. This happens with the first removed screw or used booster, but not while a bot plays or the lesson of
    /// a booster sets up the board.
    /// </summary>
    internal void PutAtStake()
    {
        if (!IsGameEnd && !ScrewBot.isActive && TutorialManager.TaughtBooster == ItemID.None) SceneLoader.IsLevelAtStake = true;
    }

    void Highlight(MyColor color, bool isHighlighted)
    {
        foreach (var screw in activeScrews)
            if (screw.ScrewColor == color) screw.HighLightScrew(isHighlighted);
    }

    /// <summary>
    /// Moves screws from the tray into boxes with room. This runs for each new box; if two arrive together, both runs share the tray.
    /// </summary>
    IEnumerator DelayedCheckFreespotStorage()
    {
        yield return Wait.Seconds(0.5f);
        var stored = freeSpotStorage.holdingScrew;
        foreach (var (color, count) in stored.CountBy(screw => screw.ScrewColor).ToArray())
        {
            if (GetMatchingColorBox(color) is not { } box) continue;
            for (int left = count; left > 0 && box.GetRemainingEmptyCnt() > 0 && stored.Exists(screw => screw.ScrewColor == color); left--)
            {
                freeSpotStorage.MoveStoredScrewToBox(color, box);
                yield return Wait.Seconds(0.05f);
            }
        }
    }
}
