namespace Velkora.Game.Board;

/// <summary>
/// Turns mouse and touch input into moves: a tap removes a screw, a drag rotates the model, the wheel or two fingers zoom, and
/// holding a piece makes it transparent.
/// </summary>
public sealed partial class UserInteractions : ScrewPuzzleTemplate.Singleton<UserInteractions>, IUpdate, IPhysicsUpdate
{
    const float RayLength = 20, WheelPace = 0.5f, PinchPace = 0.01f;

    /// <summary>
    /// The limits of a double click, in seconds and points. Many people click everything twice, so a press this soon after a tap on a
    /// screw, and this close to it, means the same screw, not a neighbour or one that has just been uncovered.
    /// </summary>
    const float DoubleClickTime = 0.4f, DoubleClickDistance = 6;

    readonly int levelObjectLayerMasks = BoardLayer.Mask(BoardLayer.Piece),
        screwLayer = BoardLayer.Mask(BoardLayer.Screw), wideScrewLayer = BoardLayer.Mask(BoardLayer.WideScrew);

    /// <summary>The ID of the mouse or finger that is in use.</summary>
    int pointer;

    Vector2 pressPosition, lastTouchPosition;
    float lastTouchDistance;

    /// <summary>The screw that the current press is on, and the one that the last press tapped.</summary>
    Screw? hoveringScrew, tappedScrew;

    /// <summary>The greatest distance of the current press from its start, in points. A trembling hand stays near the start.</summary>
    float farthest;

    /// <summary>How far a press may move and still be a tap, in points.</summary>
    public float removeScrewMaxMag = 12;

    /// <summary>How long a press may last and still be a tap, in seconds.</summary>
    public float holdTillCancelThreshold = 0.45f;

    /// <summary>How much the wheel and the pinch gesture change the zoom.</summary>
    public float zoomSpeed = 0.2f;

    /// <summary>Set by others while the player must not rotate the model, press anything, or complete a tap.</summary>
    public bool lockRotation, lockClick, lockUnclick;

    /// <summary>True during a press that began outside the UI.</summary>
    public bool isDragging { get; private set; }

    /// <summary>True from the moment two fingers are down until all are lifted.</summary>
    public bool isZooming { get; private set; }

    /// <summary>The piece that the current press is on.</summary>
    public LevelObject? hoveringLevelObject { get; private set; }

    /// <summary>The duration of the current press in seconds.</summary>
    public float holdingTime { get; private set; }

    bool IsMouse => pointer == InputState.Mouse;

    static ScrewGameManager Board => ScrewGameManager.Instance!;
    static CameraController Camera => CameraController.Instance!;

    /// <summary>Whether the player can see the centre of any piece. Some models show none from below, or when zoomed in.</summary>
    bool SeesPiece => Board.activeLevelObjects.Exists(piece =>
    {
        var (middle, window) = (Camera.mainCamera.ToScreen(piece.Middle).AsVector2(), Runtime.Screen);
        bool isInWindow = middle is { X: >= 0, Y: >= 0 } && middle.X < window.Width && middle.Y < window.Height;
        return isInWindow && FindPiece(middle) == piece && !Runtime.Pointers.BelongsToUi(middle);
    });

    public void ResetZoom() => Camera.SetZoom(0.4f);

    public void Update()
    {
        if (!Camera.CameraIntroCompleted) return;
        var input = Runtime.Input;
        var drag = Vector2.Zero;
        if (!isDragging && !isZooming) SlowDown(); // first, because the time of this frame passed before its events
        for (int i = 0; i < input.Events.Count; i++) Handle(input.Events[i], ref drag);
        if (isZooming) Pinch();
        else if (isDragging)
        {
            holdingTime += Runtime.Clock.Delta;
            Turn(drag);
        }
        if (input.Wheel != 0 && !Runtime.Pointers.IsOverUi) Zoom(input.Wheel * WheelPace);
        LookThrough();
    }

    void Handle(PointerEvent pointerEvent, ref Vector2 drag)
    {
        restTime = 0;
        switch (pointerEvent.Phase)
        {
            case PointerPhase.Down when isDragging && pointerEvent.Pointer != pointer:
                StartZooming();
                break;
            case PointerPhase.Down when !isZooming:
                (drag, mouseUpTimer) = (Vector2.Zero, float.PositiveInfinity);
                if (Runtime.Pointers.At(pointerEvent.Position).Count == 0) Press(pointerEvent);
                break;
            case PointerPhase.Move when isDragging && pointerEvent.Pointer == pointer:
                drag += pointerEvent.Position - lastTouchPosition;
                lastTouchPosition = pointerEvent.Position;
                farthest = Math.Max(farthest, Vector2.Distance(pressPosition, pointerEvent.Position));
                break;
            case PointerPhase.Up or PointerPhase.Cancel when isDragging && pointerEvent.Pointer == pointer:
                if (drag.Length() >= removeScrewMaxMag) ApplyLastDrag(drag); // less is just the hand slipping a little as it lets go
                EndPress(mayTap: pointerEvent.Phase == PointerPhase.Up);
                break;
        }
    }

    void Press(PointerEvent pointerEvent)
    {
        StopLooking();
        bool isDoubleClick = notHoldingTime < DoubleClickTime
            && Vector2.Distance(pointerEvent.Position, lastTouchPosition) < DoubleClickDistance;
        (isDragging, pointer) = (true, pointerEvent.Pointer);
        pressPosition = lastTouchPosition = pointerEvent.Position;
        (holdingTime, notHoldingTime, farthest, throwVelocity) = (0, 0, 0, Vector3.Zero);
        hoveringScrew = null;
        // On a spot where a button was clicked just now, the press doesn't mean a screw. It can still rotate the model.
        if (!lockClick && !Runtime.Pointers.BelongsToUi(pointerEvent.Position)) Pick(pointerEvent.Position, isDoubleClick);
    }

    /// <summary>Finds the piece and the screw under the pointer. If the hammer is in use, it strikes the piece at once instead.</summary>
    void Pick(Vector2 point, bool isDoubleClick)
    {
        if (Board.IsUsingHammer)
        {
            Strike(point);
            return;
        }
        hoveringLevelObject = FindPiece(point);
        hoveringScrew = isDoubleClick && tappedScrew != null ? tappedScrew : FindScrew(point);
    }

    void Strike(Vector2 point)
    {
        if (FindPiece(point) is { } piece) Board.UseHammer(piece);
        else if (!SeesPiece) lockRotation = false; // the player has to rotate the model first
    }

    /// <summary>Returns the screw at this point. An exact hit takes precedence over a near one.</summary>
    Screw? FindScrew(Vector2 point) =>
        Find(point, screwLayer)?.Get<Screw>() ?? Find(point, wideScrewLayer)?.Object.GetAbove<Screw>();

    LevelObject? FindPiece(Vector2 point) => Find(point, 0)?.Get<LevelObject>();

    /// <summary>Returns the first thing under a point: a piece, the model's core, or something on the given layers.</summary>
    Collider? Find(Vector2 point, int layers)
    {
        var (from, direction) = Camera.mainCamera.Ray(point);
        return Runtime.Physics.Raycast(from, direction, out var hit, RayLength, levelObjectLayerMasks | layers) ? hit.Collider : null;
    }

    void EndPress(bool mayTap)
    {
        bool isTap = mayTap && farthest < removeScrewMaxMag && holdingTime < holdTillCancelThreshold;
        isDragging = false;
        mouseUpTimer = mouseUpDelay;
        targetRotationVelocity = isTap ? Vector3.Zero : throwVelocity * (IsMouse ? 1 : momentumFactor);
        // The second half of a double click means the screw that is already out, and taps nothing. A third click finds the next one.
        tappedScrew = isTap && !lockUnclick && hoveringScrew is { IsAlive: true } ? hoveringScrew : null;
        if (tappedScrew != null) StartRoutine(Tap(tappedScrew));
    }

    /// <summary>Removes the screw, or shakes it if it is blocked. While the model glides to the centre, this waits.</summary>
    IEnumerator Tap(Screw screw)
    {
        while (Board.IsRecentering) yield return null;
        if (!screw.IsAlive || Board.IsGameEnd || lockUnclick) yield break; // the hammer may be in use by now
        if (screw.CanRemove()) screw.RemoveScrew();
        else
        {
            VibrationManager.Instance?.VibrateOnScrewBlocked();
            screw.AnimateScrewCantRemove();
        }
    }

    /// <summary>Starts to zoom because a second finger is down, and cancels the press of the first one.</summary>
    void StartZooming()
    {
        (isZooming, isDragging, tappedScrew, lastTouchDistance) = (true, false, null, 0);
        targetRotationVelocity = Vector3.Zero;
    }

    void Pinch()
    {
        var fingers = Runtime.Input.Pressed.Values;
        if (fingers.Count() != 2)
        {
            isZooming = fingers.Any();
            lastTouchDistance = 0;
            return;
        }
        float apart = Vector2.Distance(fingers.First(), fingers.Last());
        if (lastTouchDistance > 0) Zoom((apart - lastTouchDistance) * PinchPace);
        lastTouchDistance = apart;
    }

    void Zoom(float amount) => Camera.SetZoom(Camera.GetZoom() + amount * zoomSpeed);
}
