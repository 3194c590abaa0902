namespace Velkora.Game.Events;

/// <summary>What the battle's popups are made of. Points are those of a picture of 1080 by 1920, from its upper left corner.</summary>
static class LavaParts
{
    public static readonly Color Drop = Color.Hex("#FFD65A"), DropEdge = Color.Hex("#C9421F");

    /// <summary>A dark pane, for words over a picture.</summary>
    public static readonly Plate Glass = new(Color.Hex("#2B1258B8"), 52) { Edge = new(5, Color.White.WithAlpha(0.22f)) };

    /// <summary>The middle of each head, from the island of the start to that of the prize.</summary>
    public static readonly (float X, float Y, float Scale)[] Columns =
    [
        (262, 1600, 1), (764, 1488, 1.02f), (300, 1366, 0.99f), (772, 1250, 0.95f), (314, 1110, 0.87f),
        (748, 980, 0.77f), (346, 884, 0.69f), (704, 794, 0.61f), (496, 712, 0.67f),
    ];

    /// <summary>Where the opponents stand on a head of scale 1, in the order in which the places are taken, and what they wear.</summary>
    public static readonly (float X, float Y, MyColor Coat)[] Crowd =
    [
        (-98, 24, MyColor.PURPLE), (98, 24, MyColor.ORANGE), (-150, -14, MyColor.JADE), (150, -14, MyColor.YELLOW),
        (-80, -36, MyColor.PINK), (80, -36, MyColor.GREEN), (0, -46, MyColor.BLUE),
    ];

    /// <summary>The player stands so far before the middle, and is so much larger than the others.</summary>
    public const float PlayerOffset = 40, PlayerScale = 1.2f;

    public static Place Point(float x, float y) => Place.At(x, y, 0, 0);

    public static Shape AddDrawing(this RectTransform parent, Drawing look, float scale = 1, float x = 0, float y = 0) =>
        parent.AddShape(look, look.At(scale, x, y));

    /// <summary>A figure with its foot on the parent's middle. Its face has no frame. The player's own follows their picture.</summary>
    public static AvatarIcon AddPeg(this RectTransform parent, MyColor coat, bool isOwn, float scale = 1)
    {
        scale *= isOwn ? PlayerScale : 1;
        parent.AddDrawing(new PegLook(ScrewColors.Of(coat), isOwn), scale);
        float size = PegLook.FaceSize * scale;
        var face = parent.AddAvatar(size / 0.72f, Place.Middle(size, size, y: -PegLook.FaceOffset * scale));
        face.frame.Object.Active = false;
        ShowFace();
        if (isOwn) face.Listen(PlayerStatus.Instance.OnVariableChange, ShowFace);
        return face;

        void ShowFace() => face.SetAvatar(isOwn ? PlayerStatus.Instance.Avatar : 1 + (int)coat, 0);
    }

    /// <summary>The last stages of the way with a field on them, as a picture that stands still.</summary>
    public static RectTransform AddLavaPostcard(this RectTransform parent)
    {
        const float Left = 150, Top = 540;
        const int Crowded = 5;
        var card = (RectTransform)parent.Add(new Sizing { Height = 540 }).Transform;
        var view = card.Add(Place.Fill(), new ClipArea { Radius = 44 }).Rect;
        view.AddShape(new LavaBackground(-Top), Place.Fill());
        for (int i = Columns.Length - 1; i >= Crowded; i--)
        {
            var (x, y, scale) = Columns[i];
            var head = view.Add(Point(x - Left, y - Top));
            if (i == Columns.Length - 1) head.AddDrawing(new IslandLook(), scale).Rect.AddPicture("chest-gold", 160, ChestPlace);
            else
            {
                head.AddDrawing(new PoolLook(), scale, y: ColumnLook.Foot * scale);
                head.AddDrawing(i == Crowded + 1 ? ColumnLook.Golden : ColumnLook.Steel, scale);
            }
            if (i == Crowded) AddCrowd(head, scale);
        }
        return card;
    }

    /// <summary>On the middle of the last island.</summary>
    public static Place ChestPlace => Place.Middle(160, 160, y: -56);

    /// <summary>Drops of lava that leap up once, and fall back.</summary>
    public static ParticleEmitter Splash(int drops, float radius) => new()
    {
        Shape = ParticleShapes.Disc,
        Burst = drops,
        Duration = 0,
        Tints = [Drop, Color.Hex("#FFF6C4"), Color.Hex("#FFB13D")],
        Life = (0.5f, 0.8f),
        Speed = (450, 950),
        Size = (18, 40),
        EndSize = 0.3f,
        Angle = 32,
        Radius = radius,
        Gravity = 2300,
        IsFlat = true,
        StartsByItself = false,
    };

    /// <summary>Sparks that keep rising.</summary>
    public static ParticleEmitter Embers(float radius, float speed) => new()
    {
        Shape = ParticleShapes.SoftDot,
        Rate = 6,
        Loops = true,
        Tints = [Drop, Color.Hex("#FFF6C4")],
        Life = (1.2f, 2.2f),
        Speed = (speed / 2, speed),
        Size = (16, 32),
        Angle = 30,
        Radius = radius,
        IsFlat = true,
    };

    /// <summary>Switches it on, and lets it grow from nothing to a little more than its size.</summary>
    public static Tween PopIn(this SceneObject thing, float seconds)
    {
        (thing.Active, thing.Transform.LocalScale) = (true, Vector3.Zero);
        return thing.Transform.ScaleTo(1, seconds).Ease(Ease.OutBack);
    }

    static void AddCrowd(RectTransform head, float scale)
    {
        foreach (var (x, y, coat) in Crowd.OrderBy(place => place.Y))
            head.Add(Place.Middle(x: x * scale, y: y * scale)).AddPeg(coat, isOwn: false, scale);
        head.Add(Place.Middle(y: PlayerOffset * scale)).AddPeg(MyColor.RED, isOwn: true, scale);
    }
}
