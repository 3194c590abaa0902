namespace Velkora.Game.Board;

/// <summary>
/// The tray. It takes any number of screws that were swept out of the free spots or came off a smashed piece, and gives them back
/// when boxes of their colours open. While it is empty, it waits off-screen.
/// </summary>
public sealed class FreeSpotStorage : Component
{
    const float delayRemoveScrew = 0.5f, SpotDelay = 0.1f, EmptyTime = 1, SlideTime = 0.5f;
    const float duration = 0.5f;

    static readonly Vector3 punch = new(0.1f);

    /// <summary>The stored screws, in order of arrival.</summary>
    public List<Screw> holdingScrew { get; } = [];

    /// <summary>The position of the tray while it holds screws, which is also where they fly to.</summary>
    public required RectTransform activePos { get; init; }

    /// <summary>The position of the tray while it is empty.</summary>
    public required RectTransform deactivePos { get; init; }

    /// <summary>The visible part of the tray.</summary>
    public required RectTransform transRoot { get; init; }

    public void AddScrew(Screw screw, bool affectGlobalCnt)
    {
        if (holdingScrew.Count == 0) AnimateToActivePos();
        holdingScrew.Add(screw);
        if (affectGlobalCnt) ScrewGameManager.Instance!.CountRemovedScrew(screw.ScrewColor);
    }

    /// <summary>Sweeps all screws from the free spots into the tray, one after the other.</summary>
    public void ClearAllFreeSpots() => DoClear();

    public void DoClear()
    {
        var board = ScrewGameManager.Instance!;
        board.boosterUseComplete = false;
        for (int i = 0; i < board.freeSpots.Count; i++)
            if (!board.freeSpots[i].IsFree) board.freeSpots[i].RemoveScrewToStorage(this, delayRemoveScrew + i * SpotDelay);
        board.OnFreeSpotChange(lessFree: false);
    }

    /// <summary>Moves the first stored screw of this colour to the box.</summary>
    public void MoveStoredScrewToBox(MyColor color, Box destinationBox)
    {
        int index = holdingScrew.FindIndex(screw => screw.ScrewColor == color);
        if (index < 0)
        {
            Runtime.Log.Error("Failed to get index when removing from free spot storage");
            return;
        }
        var screw = holdingScrew[index];
        if (screw.IsDestroyed)
        {
            Runtime.Log.Error("Failed to get rect when removing from free spot storage");
            return;
        }
        var hole = destinationBox.GetHoleToFill()!;
        holdingScrew.RemoveAt(index);
        destinationBox.AddScrew(screw, affectGlobalCnt: false);
        screw.AnimateStorageToBox(hole);
        if (holdingScrew.Count == 0) StartRoutine(LeaveWhenEmpty());
    }

    public void AnimateToActivePos() => SlideTo(activePos, scale: 1);
    public void AnimateToDeactivePos() => SlideTo(deactivePos, scale: 0);

    /// <summary>Animates the tray when a screw arrives.</summary>
    public void PlayCollectAnim()
    {
        Runtime.Tweens.Finish(transRoot.Object);
        transRoot.PunchScale(punch, duration);
        transRoot.PunchPosition(new(0, 10, 0), duration);
    }

    /// <summary>Animates the tray when a screw leaves.</summary>
    public void PlayOutAnim()
    {
        Runtime.Tweens.Finish(transRoot.Object);
        transRoot.PunchPosition(new(0, 20, 0), duration);
    }

    protected override void OnCreate() => Transform.LocalScale = Vector3.Zero;

    /// <summary>Moves the tray off-screen after a while, unless another screw has arrived by then.</summary>
    IEnumerator LeaveWhenEmpty()
    {
        yield return Wait.Seconds(EmptyTime);
        if (holdingScrew.Count == 0) AnimateToDeactivePos();
    }

    /// <summary>
    /// Slides the tray into or out of view. It shrinks on its way out, because a wide window also shows what lies beside the play
    /// view.
    /// </summary>
    void SlideTo(RectTransform place, float scale)
    {
        Runtime.Tweens.Kill(Object);
        Transform.MoveLocalTo(place.LocalPosition, SlideTime).Ease(Ease.OutBack);
        Transform.ScaleTo(scale, SlideTime);
    }
}
