namespace Velkora.Game.Board;

/// <summary>
/// Makes moves of what mouse and fingers do: a tap takes a screw out, a drag turns the model, wheel and two fingers bring it
/// closer, and a held piece can be seen through.
/// </summary>
public sealed partial class UserInteractions : ScrewPuzzleTemplate.Singleton<UserInteractions>, IUpdate, IPhysicsUpdate
{
    const float RayLength = 20, WheelPace = 0.5f, PinchPace = 0.01f;

    /// <summary>
    /// Many people click everything twice. So many seconds after a tap on a screw, and no more than so many points beside it, a press
    /// means that screw again, and none that is near it or that it has uncovered.
    /// </summary>
    const float DoubleClickTime = 0.4f, DoubleClickDistance = 6;

    readonly int levelObjectLayerMasks = BoardLayer.Mask(BoardLayer.Piece),
        screwLayer = BoardLayer.Mask(BoardLayer.Screw), wideScrewLayer = BoardLayer.Mask(BoardLayer.WideScrew);

    /// <summary>The mouse or the finger that plays now.</summary>
    int pointer;

    Vector2 pressPosition, lastTouchPosition;
    float lastTouchDistance;

    /// <summary>What the running press means, and what the last one has tapped.</summary>
    Screw? hoveringScrew, tappedScrew;

    /// <summary>How far the running press has been from its start, in points. A hand trembles, but it stays near.</summary>
    float farthest;

    /// <summary>A press that moved farther is no tap.</summary>
    public float removeScrewMaxMag = 12;

    /// <summary>A press that lasted longer is no tap.</summary>
    public float holdTillCancelThreshold = 0.45f;

    /// <summary>How far a notch of the wheel, or two fingers, bring the model closer.</summary>
    public float zoomSpeed = 0.2f;

    /// <summary>Others raise these while the player must not turn the model, press anything, or let go of what is pressed.</summary>
    public bool lockRotation, lockClick, lockUnclick;

    /// <summary>A press that began outside of the interface goes on.</summary>
    public bool isDragging { get; private set; }

    /// <summary>Two fingers are down.</summary>
    public bool isZooming { get; private set; }

    /// <summary>The piece under the running press.</summary>
    public LevelObject? hoveringLevelObject { get; private set; }

    /// <summary>Seconds of the running press.</summary>
    public float holdingTime { get; private set; }

    bool IsMouse => pointer == InputState.Mouse;

    static ScrewGameManager Board => ScrewGameManager.Instance!;
    static CameraController Camera => CameraController.Instance!;

    /// <summary>Whether the player sees the middle of a piece. Some models show none from below, or from nearby.</summary>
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
        if (!isDragging && !isZooming) SlowDown(); // first: the time of this frame lies before its events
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
                if (drag.Length() >= removeScrewMaxMag) ApplyLastDrag(drag); // a hand slips a little as it lets go
                EndPress(mayTap: pointerEvent.Phase == PointerPhase.Up);
                break;
        }
    }

    void Press(PointerEvent pointerEvent)
    {
        StopLooking();
        bool isDoubleClick = notHoldingTime < DoubleClickTime && Vector2.Distance(pointerEvent.Position, lastTouchPosition) < DoubleClickDistance;
        (isDragging, pointer, pressPosition, lastTouchPosition) = (true, pointerEvent.Pointer, pointerEvent.Position, pointerEvent.Position);
        (holdingTime, notHoldingTime, farthest, throwVelocity) = (0, 0, 0, Vector3.Zero);
        hoveringScrew = null;
        // Where a button was clicked just now, no screw is meant. But a drag turns the model.
        if (!lockClick && !Runtime.Pointers.BelongsToUi(pointerEvent.Position)) Pick(pointerEvent.Position, isDoubleClick);
    }

    /// <summary>Finds what is under the finger: the piece, and the screw. With the hammer in hand the piece is struck at once.</summary>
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
        else if (!SeesPiece) lockRotation = false; // the model has to be turned first
    }

    /// <summary>One that is hit exactly counts before one that is only near.</summary>
    Screw? FindScrew(Vector2 point) =>
        Find(point, screwLayer)?.Get<Screw>() ?? Find(point, wideScrewLayer)?.Object.GetAbove<Screw>();

    LevelObject? FindPiece(Vector2 point) => Find(point, 0)?.Get<LevelObject>();

    /// <summary>What lies first under a point: a piece, the model's core, or something of these layers.</summary>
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
        // The second half of a double click means a screw that is out by now, and taps none. So a third click finds the next one.
        tappedScrew = isTap && !lockUnclick && hoveringScrew is { IsAlive: true } ? hoveringScrew : null;
        if (tappedScrew != null) StartRoutine(Tap(tappedScrew));
    }

    /// <summary>At once, unless the model glides: then when it has arrived.</summary>
    IEnumerator Tap(Screw screw)
    {
        while (Board.IsRecentering) yield return null;
        if (!screw.IsAlive || Board.IsGameEnd || lockUnclick) yield break; // the hammer has come meanwhile
        if (screw.CanRemove()) screw.RemoveScrew();
        else
        {
            VibrationManager.Instance?.VibrateOnScrewBlocked();
            screw.AnimateScrewCantRemove();
        }
    }

    /// <summary>A second finger came. What the first one was about is forgotten.</summary>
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
