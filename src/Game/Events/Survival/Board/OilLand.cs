namespace Velkora.Game.Events;

/// <summary>A column or an island on the board, with the places where figures stand, and where they land when they fall off.</summary>
public sealed class OilLand : Component
{
    const string Move = "column_move", Out = "column_out";
    const float SinkTime = 0.9f;

    /// <summary>For each column or island, four points in the picture where the lava is clear.</summary>
    static readonly (float X, float Y)[][] fallPlaces =
    [
        [(610, 1730), (920, 1735), (1010, 1660), (770, 1745)],
        [(640, 1735), (910, 1740), (1010, 1660), (780, 1745)],
        [(700, 1630), (580, 1510), (870, 1570), (620, 1735)],
        [(700, 1590), (530, 1450), (980, 1490), (890, 1630)],
        [(420, 1440), (120, 1350), (570, 1310), (240, 1440)],
        [(700, 1270), (550, 1170), (950, 1170), (870, 1290)],
        [(410, 1150), (170, 1070), (550, 1040), (270, 1160)],
        [(700, 1020), (560, 950), (860, 950), (810, 1040)],
        [(480, 900), (300, 840), (690, 850), (590, 910)],
    ];

    public bool IsIsland;
    public required RectTransform surface;
    public required Transform playerPos;

    /// <summary>Where falling figures land. The first place is the player's, if they fall.</summary>
    public required List<Transform> fallPoses;

    /// <summary>Where opponents stand. A place with a child is taken.</summary>
    public required List<Transform> winOtherPoses;

    /// <summary>The scale of a figure that stands here.</summary>
    public float targetScale;

    public required Shape look;

    /// <summary>Null for an island, which doesn't move.</summary>
    public Animator? animator;
    public ParticleEmitter? splash;

    public Vector3 SurfacePos => surface.Position;

    /// <summary>Whether the column has sunk or is sinking.</summary>
    public bool IsSunk => animator?.Current?.Name == Out;

    public static OilLand Build(RectTransform land, int index)
    {
        var (x, y, scale) = LavaParts.Columns[index];
        bool isIsland = index == 0 || index == LavaParts.Columns.Length - 1;
        var root = land.Add(LavaParts.Point(x, y), nameof(OilLand));
        var (body, animator) = isIsland ? (root.Add(Place.Middle(), new Canvas()).Rect, null) : AddColumn(root, scale);
        var look = body.AddDrawing(isIsland ? new IslandLook() : ColumnLook.Steel, scale);
        var poses = LavaParts.Crowd.Select(place => AddPose(place.X, place.Y)).ToList();
        foreach (var pose in poses.OrderByDescending(pose => pose.LocalPosition.Y).ToList()) pose.SiblingIndex = int.MaxValue;
        return root.Object.Add(new OilLand
        {
            IsIsland = isIsland,
            look = look,
            surface = body.Add(Place.Middle(392 * scale, 116 * scale), "Surface"),
            winOtherPoses = poses,
            playerPos = AddPose(0, LavaParts.PlayerOffset),
            fallPoses = [.. fallPlaces[index].Select(place => root.Add(Place.Middle(x: place.X - x, y: place.Y - y), "Pose"))],
            targetScale = scale,
            animator = animator,
            splash = isIsland ? null : root.Add(Place.Middle(y: ColumnLook.Foot * scale), LavaParts.Splash(26, 90 * scale)),
        });

        Transform AddPose(float x, float y) => body.Add(Place.Middle(x: x * scale, y: y * scale), "Pose");
    }

    public Transform? GetUnoccupiedSurface() => winOtherPoses.Find(pose => pose.Children.Count == 0);

    public Vector3 GetRandomPosition()
    {
        var (half, random) = (surface.Size / 2, Runtime.Random);
        return surface.ToWorld(new(random.Range(-half.X, half.X), random.Range(-half.Y, half.Y), 0));
    }

    /// <summary>Shows the column as standing or sunk, without animation. An island always stands.</summary>
    public void SetStanding(bool stands)
    {
        animator?.Rebind();
        if (!stands) animator?.Play(Out, from: 1);
    }

    /// <summary>Colours the column gold if it is the next one to reach.</summary>
    public void SetNext(bool isNext)
    {
        if (!IsIsland) look.Look = isNext ? ColumnLook.Golden : ColumnLook.Steel;
    }

    /// <summary>Makes the column give way a little when a figure lands on it.</summary>
    public void Dip() => animator?.Play(Move);

    /// <summary>Sinks the column, along with any figures that still stand on it.</summary>
    public void Sink()
    {
        if (IsIsland || IsSunk) return;
        animator!.Play(Out);
        Runtime.Tweens.After(SinkTime * 0.7f, splash!.Play, this);
    }

    /// <summary>Adds the parts of a column. Its body is clipped where the lava begins.</summary>
    static (RectTransform Body, Animator? Animator) AddColumn(RectTransform root, float scale)
    {
        const float Reach = 600;
        float foot = ColumnLook.Foot * scale;
        var pool = root.AddDrawing(new PoolLook(), scale, y: foot).Object;
        var rings = root.AddDrawing(new SunkLook(), scale, y: foot - 20 * scale).Rect;
        LoopingAnimation.EnsureCanvas(pool);
        rings.Object.Add(new LoopingAnimation(1.3f + scale, share => rings.LocalScale = new(0.86f + 0.14f * share))
        {
            Ease = Motions.Sine,
            IsYoYo = true,
        });
        rings.Object.Active = false;
        var window = root.Add(Place.Middle(), new ClipArea { Margin = new(Reach, Reach, Reach, foot + 24 * scale) }).Rect;
        var body = window.Add(Place.Middle(), new Canvas()).Rect;
        var group = body.Object.Add<CanvasGroup>();
        var dip = new Clip(Move, 0.4f)
            .Shift(body, Motions.Sine, (0, new(0, -6)), (0.08f, new(0, -14)), (0.25f, new(0, 3)), (0.4f, default));
        var sink = new Clip(Out, SinkTime)
            .Shift(body, Motions.In, (0, default), (SinkTime, new(0, -foot - 90 * scale)))
            .Turn(body, Motions.Sine, (0, 0), (0.1f, 2), (0.2f, -2), (0.3f, 2), (0.45f, -3), (SinkTime, 4))
            .Fade(group, Ease.Linear, (SinkTime - 0.1f, 1), (SinkTime, 0))
            .Switch(pool, (0, true), (SinkTime, false))
            .Switch(rings.Object, (0, false), (SinkTime * 0.8f, true));
        return (body, root.Object.Add(new Animator(dip, sink)));
    }
}
