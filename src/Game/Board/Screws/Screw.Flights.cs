namespace Velkora.Game.Board;

// How a screw moves. It makes one move at a time; further ones are queued.
public sealed partial class Screw
{
    static readonly Vector3 particleLocalPos = new(0, 0.0799f, 0);

    readonly Queue<IEnumerator> animRoutineQueue = new();
    Routine? screwAnimRoutine;

    /// <summary>True from the moment a move is requested until the last one has ended.</summary>
    public bool isAnimating => screwAnimRoutine is { IsDone: false };

    /// <summary>Moves the screw from the model into the hole of a box or a free spot.</summary>
    public void AnimateScrewRemoval(RectTransform hole, bool isToBox) => Queue(FlyToHole(hole, isToBox));

    /// <summary>Moves the screw from the model into the tray.</summary>
    public void AnimateRemoveToStorage(RectTransform hole) => Queue(FlyToTray(hole));

    public void AnimateFreeToBox(RectTransform hole) => Queue(MoveToBox(hole));
    public void AnimateFreeToStorage(RectTransform hole, float delay) => Queue(SweepToTray(hole, delay));
    public void AnimateStorageToBox(RectTransform hole) => Queue(ReturnFromTray(hole));

    /// <summary>Shakes the screw to show that something blocks it.</summary>
    public void AnimateScrewCantRemove() => Queue(Shake());

    static ScrewGameManager Board => ScrewGameManager.Instance!;
    static ParticleManager? Effects => ParticleManager.Instance;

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
        LiftOff(order: 0);
        Effects?.PlayRemoveScrew(Transform.ToWorld(particleLocalPos), Transform.Rotation);
        yield return BackOut();
        yield return FlyInto(hole, Motion.overShootHoleTime);
        if (!isToBox) Board.OnFreeSpotChange(lessFree: true);
    }

    IEnumerator MoveToBox(RectTransform hole)
    {
        LiftOff(BoardOrder.FlyingScrews);
        AudioAssistant.PlaySound("VelkoraHole");
        yield return BackOut();
        yield return FlyInto(hole, Motion.overShootHoleTime);
        Board.IsFreeSpotRecycling = false;
    }

    IEnumerator SweepToTray(RectTransform hole, float delay)
    {
        yield return Wait.Seconds(delay);
        ShowOn(BoardLayer.Flying, BoardOrder.FlyingScrews);
        yield return BackOut();
        yield return GoIntoTray(hole);
        Board.IsFreeSpotRecycling = false;
    }

    IEnumerator FlyToTray(RectTransform hole)
    {
        LiftOff(order: 0);
        Effects?.PlayRemoveScrew(Transform.ToWorld(particleLocalPos), Transform.Rotation);
        yield return BackOut();
        Transform.SetParent(hole);
        yield return Wait.Seconds(Runtime.CosmeticRandom.Range(0.1f, 0.3f));
        yield return GoIntoTray(hole);
    }

    IEnumerator ReturnFromTray(RectTransform hole)
    {
        yield return Transform.ScaleTo(Motion.targetScale, Motion.scaleDownTime).Ease(Ease.Linear);
        Board.freeSpotStorage.PlayOutAnim();
        yield return FlyInto(hole, Motion.storageToBoxTime);
        Board.IsFreeSpotRecycling = false;
    }

    IEnumerator Shake()
    {
        Body.Transform.PunchRotation(new(0, Motion.shakeTurn, 0), Motion.shakeDuration);
        yield return Body.Transform.ShakePosition(new(Motion.shakeStrength), Motion.shakeDuration);
        if (!Body.IsHighlighted) Body.Transform.LocalPosition = Vector3.Zero; // the shake may have begun while the screw was bobbing
    }

    void LiftOff(int order)
    {
        Transform.SetParent(Board.removedObjectHolder);
        ShowOn(BoardLayer.Flying, order);
    }

    /// <summary>Spins the screw straight out of whatever holds it.</summary>
    Tween BackOut()
    {
        Runtime.Tweens.Finish(Body.Object); // it may still be wobbling from its last landing
        Body.ComeOut();
        Body.Transform.PunchScale(new(0.15f, -0.3f, 0.15f), 0.25f);
        Body.Transform.TurnBy(Vector3.UnitY, Motion.selfRotatePulloutSpeed * Motion.pullOutTime, Motion.pullOutTime);
        return Transform.MoveTo(Transform.Position + Transform.Up * Motion.pullOutDistance, Motion.pullOutTime).Ease(Motion.pullOutEase);
    }

    /// <summary>Moves the screw to just above the hole, and then screws it in.</summary>
    IEnumerator FlyInto(RectTransform hole, float seconds)
    {
        var trail = Effects?.Follow(Transform);
        Transform.SetParent(hole);
        ShowOn(BoardLayer.Flying, BoardOrder.FlyingScrews);
        Body.PrepareForHole(seconds);
        var turn = TurnInHole();
        var up = Vector3.Transform(Vector3.UnitY, turn);
        Transform.TurnLocalTo(turn, seconds).Ease(Motion.rotateToHoleEase);
        Transform.ScaleTo(Motion.targetOvershootScale, seconds).Ease(Ease.Linear);
        yield return ArcTo(up * Motion.hoverHeight, seconds).Ease(Motion.overShootHoleEase);
        trail?.End();

        seconds = Motion.moveDownToHoleTime;
        Body.Transform.TurnBy(Vector3.UnitY, -Motion.selfRotateToHoleSpeed * seconds, seconds).Ease(Motion.selfRotateToHoleEase);
        Transform.ScaleTo(Motion.targetScale, seconds).Ease(Motion.moveBackToHoleEase);
        Runtime.Tweens.After(Motion.screwInBoxSoundDelay, () => AudioAssistant.PlaySound("ScrewInBox"), Object);
        yield return Transform.MoveLocalTo(up * -Motion.seatDepth, seconds).Ease(Motion.moveBackToHoleEase);

        Body.Transform.LocalRotation = Quaternion.Identity;
        Body.GoIn();
        ShowOn(BoardLayer.Seated, BoardOrder.SeatedScrews);
        VibrationManager.Instance?.VibrateOnScrewInserted();
        Effects?.PlaySeatScrew(Transform.Position, Transform.Rotation);
        Body.Transform.PunchScale(new(0.2f, -0.4f, 0.2f), 0.25f);
    }

    /// <summary>The position of the camera, relative to the hole.</summary>
    Vector3 Eye => Transform.Parent!.ToLocal(Runtime.Stage.Camera?.Transform.Position ?? new(0, 0, 1000));

    /// <summary>Returns the rotation of the screw in its hole: facing the player, and turned a little differently for each screw.</summary>
    Quaternion TurnInHole()
    {
        var toEye = Vector3.Normalize(Eye);
        float aside = MathF.Atan2(toEye.X, toEye.Z), up = MathF.Asin(toEye.Y) + float.DegreesToRadians(Motion.lean);
        var twist = Quaternion.CreateFromAxisAngle(Vector3.UnitY, 0.4f * (screwIndex % 4));
        return Quaternion.CreateFromYawPitchRoll(aside, MathF.PI / 2 - up, 0) * twist;
    }

    /// <summary>
    /// Moves the screw in an arc that swings out to the side. The arc is planned as the player sees it, because the model is much
    /// closer to the camera than the hole.
    /// </summary>
    Tween ArcTo(Vector3 place, float seconds) => Runtime.Tweens.Start(Object, seconds, () =>
    {
        var eye = Eye;
        var ((from, near), (to, far)) = (Seen(Transform.LocalPosition), Seen(place));
        var way = to - from;
        var bow = new Vector3(MathF.CopySign(Motion.arc * way.Length(), -way.X), 0, 0);
        var arc = Curve.Through(from, from + way * 0.4f + bow, to);
        return share => Transform.LocalPosition = eye + (arc.At(share) - eye) * (near + (far - near) * share);

        // Where a point appears on the plane of the hole, and how far it is from the camera, with that plane at 1.
        (Vector3 On, float Depth) Seen(Vector3 point)
        {
            float depth = (eye.Z - point.Z) / eye.Z;
            return (eye + (point - eye) / depth, depth);
        }
    });

    /// <summary>Moves the screw to the tray, where it shrinks away.</summary>
    IEnumerator GoIntoTray(RectTransform hole)
    {
        Transform.SetParent(hole);
        ShowOn(BoardLayer.Flying, BoardOrder.FlyingScrews);
        Body.PrepareForHole(Motion.moveToStorageTime);
        Transform.TurnLocalTo(Motion.targetStorageRotation, Motion.moveToStorageTime).Ease(Motion.moveToStorageEase);
        var growth = Transform.ScaleTo(Motion.targetOvershootScale, Motion.overShootHoleTime).Ease(Ease.Linear);
        yield return Transform.MoveLocalTo(Motion.targetStorageLocalPos, Motion.moveToStorageTime).Ease(Motion.moveToStorageEase);
        growth.Finish();
        Board.freeSpotStorage.PlayCollectAnim();
        yield return Transform.ScaleTo(0, Motion.scaleDownTime).Ease(Ease.Linear);
        VibrationManager.Instance?.VibrateOnScrewInserted();
    }

    void ShowOn(int layer, int order)
    {
        Object.Layer = layer;
        Body.Order = order;
    }
}
