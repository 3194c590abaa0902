using Velkora.Game.Director;

namespace Velkora.Game.Board;

/// <summary>
/// A screw of the level. It knows what blocks it, and where it goes when it comes out. Its up axis points out of the
/// model; what is seen of it is its body, which spins and trembles while the screw itself moves.
/// </summary>
public sealed partial class Screw : Component, IBoardScrew
{
    public const string Tag = "Screw";
    public const int NumberOfColor = 10;

    const float ProbeRadius = 0.01f;

    readonly List<Collider> found = [];
    MyColor screwColor;
    Tween? highLightLoop;

    /// <summary>Raised once, when it leaves the model.</summary>
    public Event<Screw> OnScrewRemoved { get; } = new();

    /// <summary>The game's time at which the last screw was removed.</summary>
    public static double LastScrewTime
    {
        get => Runtime.Current.Get<LastRemoval>().Time;
        private set => Runtime.Current.Get<LastRemoval>().Time = value;
    }

    /// <summary>Its number within the level, by which presets colour it.</summary>
    public int screwIndex = -1;

    /// <summary>How far the way out must be clear.</summary>
    public float disAbove = 0.07f;

    /// <summary>The layers of what can block it.</summary>
    public int obstacleLayerMasks = BoardLayer.Mask(BoardLayer.Piece);

    public required ScrewBody Body { get; init; }
    public ScrewMotion Motion { get; init; } = ScrewMotion.Usual;

    /// <summary>Where the way out begins, in the top of its head. Without it nothing ever blocks it.</summary>
    public Transform? RayStartPos { get; set; }

    /// <summary>The areas that can be tapped: as large as it looks, and a wider one.</summary>
    public Collider? screwCollider, wideScrewCollider;

    /// <summary>False from the moment in which it leaves the model.</summary>
    public bool IsAlive { get; private set; } = true;

    public MyColor ScrewColor
    {
        get => screwColor;
        set => Body.Color = screwColor = value;
    }

    /// <summary>Its layer, and the screws that come before and after it. The director keeps them.</summary>
    public SScrew Node { get; } = new();

    /// <summary>Its thread is short, for thin wood.</summary>
    public bool isShort { get; set => Body.IsShort = field = value; }

    /// <summary>Seconds from the model into a hole.</summary>
    public float MoveToHoleTime => Motion.pullOutTime + Motion.overShootHoleTime + Motion.moveDownToHoleTime;

    int IBoardScrew.Index => screwIndex;
    MyColor IBoardScrew.Color => screwColor;
    IReadOnlyList<IBoardPiece> IBoardScrew.Blockers => GetAllBlockedObject();

    /// <summary>A new level begins: the first pause is counted from now.</summary>
    public static void InitScrews() => LastScrewTime = Runtime.Current.Clock.Time;

    public bool CanRemove() => !IsBlockedByObject();

    public bool IsBlockedByObject() => GetAllBlockedObject().Length > 0;

    /// <summary>The pieces in its way out. One with several colliders there is listed as often.</summary>
    public LevelObject[] GetAllBlockedObject()
    {
        if (RayStartPos == null) return [];
        var from = RayStartPos.Position;
        Runtime.Physics.OverlapCapsule(from, from + Transform.Up * disAbove, ProbeRadius, found, obstacleLayerMasks);
        if (found.Count == 0) return [];
        return [.. found.Select(collider => collider.Get<LevelObject>()).OfType<LevelObject>().Where(piece => !piece.IsHeldOnlyBy(this))];
    }

    /// <summary>
    /// Takes it off the model: into the given box when that has its colour and room, else to where the board has room for it.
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

    /// <summary>Takes it off a smashed piece: into a box of its colour, else into the tray.</summary>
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

    /// <summary>Points it out: it is brighter and bobs.</summary>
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
