namespace Velkora.Game.Events;

/// <summary>The building blocks of the battle's popups. Coordinates start at the upper left corner of a 1080 × 1920 picture.</summary>
static class LavaParts
{
    public static readonly Color Drop = Color.Hex("#FFD65A"), DropEdge = Color.Hex("#C9421F");

    /// <summary>A dark, translucent plate for text over a picture.</summary>
    public static readonly Plate Glass = new(Color.Hex("#2B1258B8"), 52) { Edge = new(5, Color.White.WithAlpha(0.22f)) };

    /// <summary>The centre of each column's head, from the starting island to the prize's.</summary>
    public static readonly (float X, float Y, float Scale)[] Columns =
    [
        (262, 1600, 1), (764, 1488, 1.02f), (300, 1366, 0.99f), (772, 1250, 0.95f), (314, 1110, 0.87f),
        (748, 980, 0.77f), (346, 884, 0.69f), (704, 794, 0.61f), (496, 712, 0.67f),
    ];

    /// <summary>Where opponents stand on a head of scale 1, in the order the places are filled, and the colours of their coats.</summary>
    public static readonly (float X, float Y, MyColor Coat)[] Crowd =
    [
        (-98, 24, MyColor.PURPLE), (98, 24, MyColor.ORANGE), (-150, -14, MyColor.JADE), (150, -14, MyColor.YELLOW),
        (-80, -36, MyColor.PINK), (80, -36, MyColor.GREEN), (0, -46, MyColor.BLUE),
    ];

    /// <summary>How far the player stands in front of the centre, and how much larger they are than the others.</summary>
    public const float PlayerOffset = 40, PlayerScale = 1.2f;

    public static Place Point(float x, float y) => Place.At(x, y, 0, 0);

    public static Shape AddDrawing(this RectTransform parent, Drawing look, float scale = 1, float x = 0, float y = 0) =>
        parent.AddShape(look, look.At(scale, x, y));

    /// <summary>Adds a figure with its foot at the parent's centre and a frameless avatar. The player's own is kept up to date.</summary>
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

    /// <summary>Adds a still picture of the last few stages, with a group of players on one of them.</summary>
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

    /// <summary>The chest's place, in the middle of the last island.</summary>
    public static Place ChestPlace => Place.Middle(160, 160, y: -56);

    /// <summary>Creates drops of lava that shoot up once and fall back.</summary>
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

    /// <summary>Creates sparks that keep rising.</summary>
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

    /// <summary>Activates an object and grows it from nothing, with a slight overshoot.</summary>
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
