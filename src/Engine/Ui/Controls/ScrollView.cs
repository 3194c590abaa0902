namespace Velkora.Engine.Ui.Controls;

/// <summary>
/// A scrollable view that can be dragged, flung and moved with the mouse wheel. It keeps gliding when released, and springs
/// back at its ends. All its motion runs in real time.
/// </summary>
public class ScrollView : TouchArea, IDrag, IScroll, IUpdate
{
    /// <summary>How far one notch of the wheel scrolls, in layout units.</summary>
    const float Notch = 220;

    /// <summary>The fraction of its speed that is left after gliding for one second.</summary>
    const float Glide = 0.135f;

    /// <summary>How quickly it springs back at its ends and follows the wheel, as a rate per second.</summary>
    const float Pull = 14;

    /// <summary>How far the content's shadows may reach beyond the sides where it doesn't scroll, in layout units.</summary>
    const float ShadowRoom = 40;

    /// <summary>The speed below which it comes to rest, in layout units per second.</summary>
    const float Still = 10;

    /// <summary>
    /// The speed below which a press on the gliding content still counts
    /// as a press on what is under the finger, in layout units per second.
    /// </summary>
    const float Slow = 100;

    /// <summary>In layout units per second.</summary>
    Vector2 velocity;

    /// <summary>How far the view has yet to move for past turns of the wheel.</summary>
    Vector2 wheel;

    Vector2 lastOffset, lastPoint;
    Tween? motion;
    Pointer? activePointer;

    /// <summary>
    /// The child that scrolls. By default, it is created with a size that follows
    /// its layout. Content smaller than the view stays at the upper left.
    /// </summary>
    public RectTransform Content { get => field ??= MakeContent(); set; }

    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;

    /// <summary>Whether the player is kept from scrolling. Code can still scroll.</summary>
    public bool IsLocked
    {
        get;
        set
        {
            field = value;
            if (!value) return;
            Stop();
            activePointer = null;
        }
    }

    /// <summary>Raised when the content has moved.</summary>
    public Event Moved { get; } = new();

    /// <summary>How far the content has been scrolled to the left and upwards.</summary>
    public Vector2 Offset
    {
        get
        {
            var (min, max) = ContentArea();
            return new(Rect.Min.X - min.X, max.Y - Rect.Max.Y);
        }
        set
        {
            var more = value - Offset;
            if (more != Vector2.Zero) Content.LocalPosition += new Vector3(-more.X, more.Y, 0);
        }
    }

    /// <summary>The largest possible <see cref="Offset"/>.</summary>
    public Vector2 Range
    {
        get
        {
            var (min, max) = ContentArea();
            return Vector2.Max(Vector2.Zero, max - min - Rect.Size);
        }
    }

    /// <summary>The scroll position as a fraction: from left (0) to right (1), and from bottom (0) to top (1).</summary>
    public Vector2 Position
    {
        get
        {
            Vector2 offset = Offset, range = Range;
            return new(range.X > 0 ? offset.X / range.X : 0, range.Y > 0 ? 1 - offset.Y / range.Y : 1);
        }
        set
        {
            Stop();
            Offset = new Vector2(value.X, 1 - value.Y) * Range;
        }
    }

    /// <summary>Stops all motion, whether it is gliding, springing back or scrolling to a target.</summary>
    public void Stop()
    {
        (velocity, wheel) = (Vector2.Zero, Vector2.Zero);
        motion?.Kill();
    }

    public Tween ScrollTo(Vector2 offset, float seconds) => ScrollTowards(() => offset, seconds);

    /// <summary>Stops the content. If it was gliding fast, returns true, so that the press only stops it and has no other effect.</summary>
    public bool OnPress(Pointer pointer)
    {
        if (activePointer != null || IsLocked) return false;
        bool isGliding = velocity.Length() > Slow && !IsFixedOverContent(pointer.Hit);
        Stop();
        activePointer = pointer;
        return isGliding;
    }

    public void OnRelease(Pointer pointer)
    {
        if (pointer == activePointer) activePointer = null;
    }

    public bool Follows(bool isSideways) => isSideways ? Horizontal : Vertical;

    /// <summary>Subtracts the drag threshold, so that the content doesn't jump when the drag starts.</summary>
    public void OnDragStart(Pointer pointer)
    {
        if (pointer != activePointer) return;
        var moved = pointer.Position - pointer.PressPosition;
        lastPoint = pointer.PressPosition + Vector2.Normalize(moved) * Pointers.DragThreshold * Runtime.Screen.PointsPerUnit;
    }

    public void OnDrag(Pointer pointer)
    {
        if (pointer != activePointer) return;
        var moved = FromWindow(lastPoint) - FromWindow(pointer.Position);
        lastPoint = pointer.Position;
        Offset += OnFreeAxes(moved) * OverscrollFactor();
    }

    public void OnScroll(Pointer pointer, float notches)
    {
        if (IsLocked) return;
        motion?.Kill();
        velocity = Vector2.Zero;
        wheel += Vertical ? new Vector2(0, -notches * Notch) : new(-notches * Notch, 0);
    }

    public void Update()
    {
        float seconds = Runtime.Clock.RealDelta;
        if (activePointer != null) Track(seconds);
        else if (motion is null or { IsDone: true }) Move(seconds);
        var now = Offset;
        if (now == lastOffset) return;
        lastOffset = now;
        Moved.Invoke();
    }

    protected override void OnCreate()
    {
        if (Get<ClipArea>() == null) Object.Add(new ClipArea { Margin = new(Horizontal ? 0 : ShadowRoom, Vertical ? 0 : ShadowRoom) });
    }

    protected override void OnDisable()
    {
        Stop();
        activePointer = null;
    }

    /// <summary>Scrolls to an offset that may still change on the way.</summary>
    protected Tween ScrollTowards(Func<Vector2> goal, float seconds)
    {
        Stop();
        return motion = Runtime.Tweens.Start(this, seconds, () =>
        {
            var from = Offset;
            return share => Offset = Vector2.Lerp(from, Vector2.Clamp(goal(), Vector2.Zero, Range), share);
        }).InRealTime();
    }

    /// <summary>
    /// Adjusts the offset without raising <see cref="Moved"/>, when content before the visible part has changed its size.
    /// </summary>
    protected void Shift(Vector2 by)
    {
        Offset += by;
        lastOffset += by;
    }

    /// <summary>Returns whether a component stays in front of the content, like a button at the edge, and doesn't scroll.</summary>
    bool IsFixedOverContent(Component? hit) => hit != null && hit != this && hit.Transform != Content && !hit.Transform.IsBelow(Content);

    RectTransform MakeContent()
    {
        var place = Horizontal && Vertical ? Place.At(0, 0, 0, 0) : Horizontal ? Place.Left(0) : Place.Top(0);
        var made = Rect.Add(place with { Pivot = Spot.TopLeft.ToFraction(), Position = Vector2.Zero }, "Content");
        made.Object.Add(new SizeFitter { Width = Horizontal, Height = Vertical });
        return made;
    }

    /// <summary>Tracks the speed of the finger, so that the content can keep gliding at that speed.</summary>
    void Track(float seconds)
    {
        if (seconds > 0) velocity = Vector2.Lerp(velocity, (Offset - lastOffset) / seconds, Math.Min(1, seconds * 20));
    }

    void Move(float seconds)
    {
        Vector2 offset = Offset, range = Range, next = offset;
        for (int axis = 0; axis < 2; axis++)
        {
            float at = offset[axis], end = Math.Clamp(at, 0, range[axis]), speed = velocity[axis];
            if (at != end)
            {
                // A critically damped spring: it comes to rest without oscillating.
                float away = at - end, push = speed + Pull * away, left = MathF.Exp(-Pull * seconds);
                float still = (away + push * seconds) * left;
                speed = (push - Pull * (away + push * seconds)) * left;
                if (MathF.Abs(still) < 0.5f && MathF.Abs(speed) < Still) (still, speed) = (0, 0);
                next[axis] = end + still;
            }
            else if (wheel[axis] != 0)
            {
                float step = MathF.Abs(wheel[axis]) < 0.5f ? wheel[axis] : wheel[axis] * (1 - MathF.Exp(-Pull * seconds));
                next[axis] = Math.Clamp(at + step, 0, range[axis]);
                wheel[axis] = next[axis] == at ? 0 : wheel[axis] - step;
            }
            else if (speed != 0)
            {
                next[axis] = at + speed * seconds;
                speed *= MathF.Pow(Glide, seconds);
                if (MathF.Abs(speed) < Still) speed = 0;
            }
            velocity[axis] = speed;
        }
        Offset = next;
    }

    /// <summary>
    /// Returns the fraction of a drag that the content still follows. The further it is beyond its end, the smaller the fraction.
    /// </summary>
    Vector2 OverscrollFactor()
    {
        Vector2 offset = Offset, over = offset - Vector2.Clamp(offset, Vector2.Zero, Range);
        var share = Vector2.Abs(over) / Rect.Size * 2 + Vector2.One;
        return Vector2.One / (share * share);
    }

    Vector2 OnFreeAxes(Vector2 by) => new(Horizontal ? by.X : 0, Vertical ? by.Y : 0);

    /// <summary>Returns the content's lower left and upper right corners in this object's local space.</summary>
    (Vector2 Min, Vector2 Max) ContentArea()
    {
        var position = new Vector2(Content.LocalPosition.X, Content.LocalPosition.Y);
        var scale = new Vector2(Content.LocalScale.X, Content.LocalScale.Y);
        return (position + Content.Min * scale, position + Content.Max * scale);
    }
}
