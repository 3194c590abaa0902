namespace Velkora.Game.Board.Screws;

// Where a screw goes, and how it gets there. A screw makes one move at a time: what else is asked of it waits its turn.
public sealed partial class Screw
{
    readonly Queue<IEnumerator> animRoutineQueue = new();
    Routine? screwAnimRoutine;

    /// <summary>True from the moment in which a move is asked for until the last one has ended.</summary>
    public bool isAnimating => screwAnimRoutine is { IsDone: false };

    /// <summary>From the model into the hole of a box or a free spot.</summary>
    public void AnimateScrewRemoval(RectTransform hole, bool isToBox) => Queue(FlyToHole(hole, isToBox));

    /// <summary>From the model into the tray.</summary>
    public void AnimateRemoveToStorage(RectTransform hole) => Queue(FlyToTray(hole));

    public void AnimateFreeToBox(RectTransform hole) => Queue(MoveToBox(hole));
    public void AnimateFreeToStorage(RectTransform hole, float delay) => Queue(SweepToTray(hole, delay));
    public void AnimateStorageToBox(RectTransform hole) => Queue(ReturnFromTray(hole));

    /// <summary>Shakes its head: something blocks it.</summary>
    public void AnimateScrewCantRemove() => Queue(Shake());

    void Queue(IEnumerator steps)
    {
        animRoutineQueue.Enqueue(steps);
        if (!isAnimating) screwAnimRoutine = StartRoutine(RunQueue());
    }

    IEnumerator RunQueue()
    {
        while (animRoutineQueue.TryDequeue(out var steps))
        {
            yield return steps;
            if (animRoutineQueue.Count > 0) yield return null;
        }
    }

    IEnumerator FlyToHole(RectTransform hole, bool isToBox)
    {
        LiftOff();
        yield return BackOut(Motion.pullOutTime);
        yield return Hover(hole, Motion.overShootHoleTime);
        yield return DropIn();
        if (!isToBox) ScrewGameManager.Instance!.OnFreeSpotChange(lessFree: true);
    }

    IEnumerator MoveToBox(RectTransform hole)
    {
        LiftOff();
        yield return BackOut(Motion.pullOutTime);
        yield return Hover(hole, Motion.overShootHoleTime);
        yield return DropIn();
        ScrewGameManager.Instance!.IsFreeSpotRecycling = false;
    }

    IEnumerator SweepToTray(RectTransform hole, float delay)
    {
        yield return Wait.Seconds(delay);
        ShowOn(BoardLayer.Flying, BoardOrder.FlyingScrews);
        yield return BackOut(Motion.pullOutTime);
        yield return GoIntoTray(hole);
        ScrewGameManager.Instance!.IsFreeSpotRecycling = false;
    }

    IEnumerator FlyToTray(RectTransform hole)
    {
        LiftOff();
        yield return BackOut(Motion.pullOutTime);
        Transform.SetParent(hole);
        yield return Wait.Seconds(Runtime.Random.Range(0.1f, 0.3f));
        yield return GoIntoTray(hole);
    }

    IEnumerator ReturnFromTray(RectTransform hole)
    {
        yield return Transform.ScaleTo(Motion.targetScale, Motion.scaleDownTime).Ease(Ease.Linear);
        ScrewGameManager.Instance!.freeSpotStorage.PlayOutAnim();
        yield return Hover(hole, Motion.storageToBoxTime);
        yield return DropIn();
        ScrewGameManager.Instance!.IsFreeSpotRecycling = false;
    }

    IEnumerator Shake()
    {
        yield return Body.Transform.ShakePosition(new(0.01f), Motion.shakeDuration);
    }

    void LiftOff()
    {
        Transform.SetParent(ScrewGameManager.Instance!.removedObjectHolder);
        ShowOn(BoardLayer.Flying, BoardOrder.FlyingScrews);
    }

    /// <summary>Spins straight out of what holds it.</summary>
    Tween BackOut(float seconds)
    {
        Body.ComeOut();
        Body.Transform.TurnBy(Vector3.UnitY, -Motion.selfRotatePulloutSpeed * Motion.pullOutTime, Motion.pullOutTime);
        return Transform.MoveTo(Transform.Position + Transform.Up * Motion.pullOutDistance, seconds).Ease(Motion.pullOutEase);
    }

    /// <summary>Flies over the hole.</summary>
    Tween Hover(RectTransform hole, float seconds)
    {
        Transform.SetParent(hole);
        Transform.TurnLocalTo(Motion.targetLocalRotation, seconds).Ease(Motion.rotateToHoleEase);
        Transform.ScaleTo(Motion.targetOvershootScale, seconds).Ease(Ease.Linear);
        return Transform.MoveLocalTo(Motion.targetOvershootLocalPos, seconds).Ease(Motion.overShootHoleEase);
    }

    /// <summary>Screws itself into the hole below it.</summary>
    IEnumerator DropIn()
    {
        float seconds = Motion.moveDownToHoleTime;
        Body.Transform.TurnBy(Vector3.UnitY, Motion.selfRotateToHoleSpeed * seconds, seconds).Ease(Motion.selfRotateToHoleEase);
        Transform.ScaleTo(Motion.targetScale, seconds).Ease(Motion.moveBackToHoleEase);
        yield return Transform.MoveLocalTo(Motion.targetLocalPos, seconds).Ease(Motion.moveBackToHoleEase);
        Body.Transform.LocalRotation = Quaternion.Identity;
        Body.GoIn();
        ShowOn(BoardLayer.Seated, BoardOrder.SeatedScrews);
    }

    /// <summary>Flies to the tray and shrinks into it.</summary>
    IEnumerator GoIntoTray(RectTransform hole)
    {
        Transform.SetParent(hole);
        Transform.TurnLocalTo(Motion.targetStorageRotation, Motion.moveToStorageTime).Ease(Motion.moveToStorageEase);
        Transform.ScaleTo(Motion.targetOvershootScale, Motion.overShootHoleTime).Ease(Ease.Linear);
        yield return Transform.MoveLocalTo(Motion.targetStorageLocalPos, Motion.moveToStorageTime).Ease(Motion.moveToStorageEase);
        ScrewGameManager.Instance!.freeSpotStorage.PlayCollectAnim();
        Runtime.Tweens.Kill(Object);
        Transform.LocalScale = Motion.targetOvershootScale;
        yield return Transform.ScaleTo(0, Motion.scaleDownTime).Ease(Ease.Linear);
    }

    void ShowOn(int layer, int order)
    {
        Object.Layer = layer;
        Body.Order = order;
    }
}
