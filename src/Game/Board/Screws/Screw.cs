using Velkora.Game.Director;

namespace Velkora.Game.Board;

/// <summary>
/// A screw of the level. It knows what blocks it, and where it goes when it is removed. Its up axis points out of the model. The
/// visible part is its body, which spins and wobbles while the screw itself moves.
/// </summary>
public sealed partial class Screw : Component, IBoardScrew
{
    public const string Tag = "Screw";
    public const int NumberOfColor = 10;

    const float ProbeRadius = 0.01f;

    readonly List<Collider> found = [];
    MyColor screwColor;
    Tween? highLightLoop;

    /// <summary>Raised once, when the screw leaves the model.</summary>
    public Event<Screw> OnScrewRemoved { get; } = new();

    /// <summary>The game time of the latest removal of a screw or, before the first one, of the start of the level.</summary>
    public static double LastScrewTime
    {
        get => Runtime.Current.Get<LastRemoval>().Time;
        private set => Runtime.Current.Get<LastRemoval>().Time = value;
    }

    /// <summary>The index of the screw within the level, which presets use to colour it.</summary>
    public int screwIndex = -1;

    /// <summary>How much space above the screw must be clear before it can be removed.</summary>
    public float disAbove = 0.07f;

    /// <summary>The layers of the objects that can block the screw.</summary>
    public int obstacleLayerMasks = BoardLayer.Mask(BoardLayer.Piece);

    public required ScrewBody Body { get; init; }
    public ScrewMotion Motion { get; init; } = ScrewMotion.Usual;

    /// <summary>Where the check for blockers starts, just below the top of the head. Without it, nothing ever blocks the screw.</summary>
    public Transform? RayStartPos { get; set; }

    /// <summary>The hit areas for taps: one at the visible size, and a wider one.</summary>
    public Collider? screwCollider, wideScrewCollider;

    /// <summary>False from the moment the screw leaves the model.</summary>
    public bool IsAlive { get; private set; } = true;

    public MyColor ScrewColor
    {
        get => screwColor;
        set => Body.Color = screwColor = value;
    }

    /// <summary>The screw's layer, and the screws that come out before and after it. Maintained by the director.</summary>
    public SScrew Node { get; } = new();

    /// <summary>Whether the thread is short, for thin wood.</summary>
    public bool isShort { get; set => Body.IsShort = field = value; }

    /// <summary>The time that the screw takes from the model into a hole, in seconds.</summary>
    public float MoveToHoleTime => Motion.pullOutTime + Motion.overShootHoleTime + Motion.moveDownToHoleTime;

    int IBoardScrew.Index => screwIndex;
    MyColor IBoardScrew.Color => screwColor;
    IReadOnlyList<IBoardPiece> IBoardScrew.Blockers => GetAllBlockedObject();

    /// <summary>Called when a new level begins, so that the first pause is counted from now.</summary>
    public static void InitScrews() => LastScrewTime = Runtime.Current.Clock.Time;

    public bool CanRemove() => !IsBlockedByObject();

    public bool IsBlockedByObject() => GetAllBlockedObject().Length > 0;

    /// <summary>Returns the pieces that block this screw. A piece with several colliders in the way is listed once for each.</summary>
    public LevelObject[] GetAllBlockedObject()
    {
        if (RayStartPos == null) return [];
        var from = RayStartPos.Position;
        Runtime.Physics.OverlapCapsule(from, from + Transform.Up * disAbove, ProbeRadius, found, obstacleLayerMasks);
        if (found.Count == 0) return [];
        return [.. found.Select(collider => collider.Get<LevelObject>()).OfType<LevelObject>().Where(piece => !piece.IsHeldOnlyBy(this))];
    }

    /// <summary>
    /// Removes the screw from the model. It goes into the given box if that has its colour and room, otherwise to another matching
    /// box or a free spot.
    /// </summary>
    public void RemoveScrew(Box? removeToBox = null)
    {
        if (!IsAlive) return;
        var board = ScrewGameManager.Instance!;
        if (removeToBox?.BoxColor != screwColor || removeToBox.GetRemainingEmptyCnt() == 0)
            removeToBox = board.GetMatchingColorBox(screwColor);
        RectTransform hole;
        if (removeToBox != null)
        {
            hole = removeToBox.GetHoleToFill()!;
            removeToBox.AddScrew(this, affectGlobalCnt: true);
        }
        else if (board.GetNextFreeSpot() is { } spot)
        {
            hole = spot.Hole;
            spot.AddScrew(this);
        }
        else
        {
            Runtime.Log.Warning("No free spot found to add screw");
            return;
        }
        Leave();
        AnimateScrewRemoval(hole, isToBox: removeToBox != null);
        LastScrewTime = Runtime.Clock.Time;
    }

    /// <summary>Removes the screw from a smashed piece. It goes into a box of its colour, or otherwise into the tray.</summary>
    public void RemoveToStorage(FreeSpotStorage storage)
    {
        if (!IsAlive) return;
        LastScrewTime = Runtime.Clock.Time;
        Leave();
        if (ScrewGameManager.Instance!.GetMatchingColorBox(screwColor) is { } box)
        {
            var hole = box.GetHoleToFill()!;
            box.AddScrew(this, affectGlobalCnt: true);
            AnimateScrewRemoval(hole, isToBox: true);
        }
        else
        {
            storage.AddScrew(this, affectGlobalCnt: true);
            AnimateRemoveToStorage(storage.activePos);
        }
    }

    /// <summary>Turns the highlight on or off. A highlighted screw is brighter and bobs.</summary>
    public void HighLightScrew(bool isHighLight)
    {
        if (Body.IsHighlighted == isHighLight) return;
        Body.IsHighlighted = isHighLight;
        highLightLoop?.Kill();
        highLightLoop = null;
        var body = Body.Transform;
        body.LocalPosition = Vector3.Zero;
        if (isHighLight)
            highLightLoop = Runtime.Tweens.Sequence().Add(body.MoveLocalTo(new(0, 0.03f, 0), 0.2f).Ease(Ease.OutQuad))
                .Add(body.MoveLocalTo(Vector3.Zero, 0.2f).Ease(Ease.InQuad)).Loop();
    }

    void Leave()
    {
        IsAlive = false;
        HighLightScrew(false);
        screwCollider?.Destroy();
        wideScrewCollider?.Destroy();
        OnScrewRemoved.Invoke(this);
        Project.OnScrewRemoved.SafeInvoke(this);
        AudioAssistant.PlaySound("RemoveScrew");
        VibrationManager.Instance?.VibrateOnScrewRemoved();
    }

    sealed class LastRemoval { public double Time; }
}
