using Velkora.Game.Director;

namespace Velkora.Game.Board;

// Where screws go, and which colour comes next.
public sealed partial class ScrewGameManager
{
    int recyclingBoxes;

    /// <summary>A full box is being emptied and refilled. It takes until the last one is done.</summary>
    public bool IsBoxRecycling => recyclingBoxes > 0;

    /// <summary>A screw has left a free spot, and none has landed since.</summary>
    public bool IsFreeSpotRecycling { get; set; }

    /// <summary>Boxes that were bought open in this attempt.</summary>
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

    /// <summary>The first open box of this colour.</summary>
    public Box? GetMatchingColorBox(MyColor color) =>
        boxes.Find(box => box.CurrentState == BoxState.ACTIVE && box.BoxColor == color);

    public FreeSpot? GetNextFreeSpot()
    {
        var spot = freeSpots.Find(spot => spot.IsFree);
        if (spot == null) Runtime.Log.Warning("game should already be over before reaching here");
        return spot;
    }

    /// <summary>A screw has left the model. Each is counted once.</summary>
    public void CountRemovedScrew(MyColor color)
    {
        PutAtStake();
        screwLeftCnt--;
        screwStates[color]--;
        OnScrewNumberUpdate.Invoke(screwLeftCnt, initialScrewCnt);
        CheckGameState();
    }

    /// <summary>The colour for a box that comes into the row; null when none is needed.</summary>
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

    /// <summary>A box is back. A won level needs to wait for no other: those may still carry away what was in the tray.</summary>
    internal void EndRecycling()
    {
        recyclingBoxes--;
        if (screwLeftCnt == 0 && !IsGameEnd) End(isWon: true);
        CheckFreeSpotToBox();
    }

    /// <summary>Brings the screws that wait into the boxes that have room for them.</summary>
    public void CheckFreeSpotToBox()
    {
        foreach (var spot in freeSpots)
            if (!spot.IsFree && GetMatchingColorBox(spot.HoldingScrewColor) is { } box) spot.RemoveScrew(box);
        StartRoutine(DelayedCheckFreespotStorage());
    }

    /// <summary>From the first screw or booster on, unless a bot plays, or a booster's lesson sets the board up.</summary>
    internal void PutAtStake()
    {
        if (!IsGameEnd && !ScrewBot.isActive && TutorialManager.TaughtBooster == ItemID.None) SceneLoader.IsLevelAtStake = true;
    }

    void Highlight(MyColor color, bool isHighlighted)
    {
        foreach (var screw in activeScrews)
            if (screw.ScrewColor == color) screw.HighLightScrew(isHighlighted);
    }

    /// <summary>Runs for each box that comes. Where two come together, both runs lead out of the same tray.</summary>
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
