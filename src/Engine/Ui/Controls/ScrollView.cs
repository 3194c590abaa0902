namespace Velkora.Engine.Ui.Controls;

/// <summary>
/// A window onto something larger, to be dragged, flung and turned by the wheel. It goes on gliding when it is let go and
/// springs back from the ends. All of it runs in real time.
/// </summary>
public class ScrollView : TouchArea, IDrag, IScroll, IUpdate
{
    /// <summary>The units that one notch of the wheel scrolls.</summary>
    const float Notch = 220;

    /// <summary>What is left of the speed after a second of gliding.</summary>
    const float Glide = 0.135f;

    /// <summary>How fast the ends pull back and the wheel moves on, as a rate per second.</summary>
    const float Pull = 14;

    /// <summary>How far the content's shadows may reach out at the sides where it doesn't scroll.</summary>
    const float ShadowRoom = 40;

    /// <summary>Below this speed it stands, in units per second.</summary>
    const float Still = 10;

    /// <summary>Below this speed a finger on a row means the row, in units per second.</summary>
    const float Slow = 100;

    /// <summary>In units per second.</summary>
    Vector2 velocity;

    /// <summary>What the wheel was turned and the view hasn't moved yet.</summary>
    Vector2 wheel;

    Vector2 lastOffset, lastPoint;
    Tween? motion;
    Pointer? activePointer;

    /// <summary>
    /// The child that moves: as long as the layout on it wants to be, unless another one was given. Where it is smaller
    /// than the view, it stays at the upper left.
    /// </summary>
    public RectTransform Content { get => field ??= MakeContent(); set; }

    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;

    /// <summary>The player can't move it. Code still can.</summary>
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

    /// <summary>The content has moved.</summary>
    public Event Moved { get; } = new();

    /// <summary>How far the content is moved on to the left and upwards.</summary>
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

    /// <summary>The greatest offset.</summary>
    public Vector2 Range
    {
        get
        {
            var (min, max) = ContentArea();
            return Vector2.Max(Vector2.Zero, max - min - Rect.Size);
        }
    }

    /// <summary>From the left (0) to the right (1), and from the lower end (0) to the upper one (1).</summary>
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

    /// <summary>Ends gliding, springing and every motion to some place.</summary>
    public void Stop()
    {
        (velocity, wheel) = (Vector2.Zero, Vector2.Zero);
        motion?.Kill();
    }

    public Tween ScrollTo(Vector2 offset, float seconds) => ScrollTowards(() => offset, seconds);

    /// <summary>A touch on what glides stops it, and means nothing else then, unless that only creeps.</summary>
    public bool OnPress(Pointer pointer)
    {
        if (activePointer != null || IsLocked) return false;
        bool isGliding = velocity.Length() > Slow && !StandsOverContent(pointer.Hit);
        Stop();
        activePointer = pointer;
        return isGliding;
    }

    public void OnRelease(Pointer pointer)
    {
        if (pointer == activePointer) activePointer = null;
    }

    public bool Follows(bool isSideways) => isSideways ? Horizontal : Vertical;

    /// <summary>The content stays right under the finger, less the little way that told a drag from a tap.</summary>
    public void OnDragStart(Pointer pointer)
    {
        if (pointer != activePointer) return;
        var way = pointer.Position - pointer.PressPosition;
        lastPoint = pointer.PressPosition + Vector2.Normalize(way) * Pointers.DragThreshold * Runtime.Screen.PointsPerUnit;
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

    /// <summary>Goes to an offset that may still change on the way.</summary>
    protected Tween ScrollTowards(Func<Vector2> goal, float seconds)
    {
        Stop();
        return motion = Runtime.Tweens.Start(this, seconds, () =>
        {
            var from = Offset;
            return share => Offset = Vector2.Lerp(from, Vector2.Clamp(goal(), Vector2.Zero, Range), share);
        }).InRealTime();
    }

    /// <summary>Moves the content without anybody noticing, since what is in view stays where it is.</summary>
    protected void Shift(Vector2 by)
    {
        Offset += by;
        lastOffset += by;
    }

    /// <summary>Like a button at the edge, which stays in its place while the content moves below it.</summary>
    bool StandsOverContent(Component? hit) => hit != null && hit != this && hit.Transform != Content && !hit.Transform.IsBelow(Content);

    RectTransform MakeContent()
    {
        var place = Horizontal && Vertical ? Place.At(0, 0, 0, 0) : Horizontal ? Place.Left(0) : Place.Top(0);
        var made = Rect.Add(place with { Pivot = Spot.TopLeft.ToFraction(), Position = Vector2.Zero }, "Content");
        made.Object.Add(new SizeFitter { Width = Horizontal, Height = Vertical });
        return made;
    }

    /// <summary>Remembers how fast the finger goes, to go on like that.</summary>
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
                // A spring that comes to rest without swinging.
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

    /// <summary>How much the content still follows the finger when it is drawn past its end.</summary>
    Vector2 OverscrollFactor()
    {
        Vector2 offset = Offset, over = offset - Vector2.Clamp(offset, Vector2.Zero, Range);
        var share = Vector2.Abs(over) / Rect.Size * 2 + Vector2.One;
        return Vector2.One / (share * share);
    }

    Vector2 OnFreeAxes(Vector2 by) => new(Horizontal ? by.X : 0, Vertical ? by.Y : 0);

    /// <summary>The content's lower left and upper right corner, seen from this object.</summary>
    (Vector2 Min, Vector2 Max) ContentArea()
    {
        var place = new Vector2(Content.LocalPosition.X, Content.LocalPosition.Y);
        var scale = new Vector2(Content.LocalScale.X, Content.LocalScale.Y);
        return (place + Content.Min * scale, place + Content.Max * scale);
    }
}
