namespace Velkora.Game.Ui;

/// <summary>A bubble that shows what is in a chest. It opens towards the centre of the screen, and stays until the next tap.</summary>
public sealed class ChestPopup : SingletonBase<ChestPopup>
{
    /// <summary>
    /// The distance from the chest's centre to the bubble, and the margin between the bubble and the sides of the screen.
    /// </summary>
    const float Distance = 84, Margin = 24;

    readonly List<SpawnPrize> spawnPrizeList = [];

    /// <summary>The part that is mirrored, the plate in it, and the prizes on the plate, which are mirrored back.</summary>
    public required RectTransform root, bg, content;
    public required Func<RectTransform, SpawnPrize> chestItemTemplate;
    public required ImageClickOutsideDetector outsideDetector;
    public required Grid gridLayout;
    public required ScaleupEffect scaleEffect;
    public int maxPrizeColumn = 5;

    /// <summary>How far left or right of the screen's centre a chest can be for the bubble to be centred on it, in layout units.</summary>
    public float centerRange = 192;

    /// <summary>How far the bubble extends past its chest's centre when it isn't centred on it, in layout units.</summary>
    public float originalBGAnchorX = 96;

    /// <summary>The instance, which is created on demand and destroyed when it has closed.</summary>
    public static ChestPopup Instance => Existing ?? Runtime.Current.Scenes.Active.Add(Build().Object).Get<ChestPopup>()!;

    public bool isShowing { get; private set; }
    public IReadOnlyList<SpawnPrize> Cells => spawnPrizeList;

    public void Show(Dictionary<PrizeID, int> chestPrizes, Transform parent, Vector3 offset) =>
        Show(PrizeData.FromChestPrize(chestPrizes), parent, offset);

    public void Show(PrizeData[] prizeDatas, Transform parent, Vector3 offset)
    {
        if (isShowing) return;
        isShowing = true;
        Transform.SetParent(parent, keepWorld: false);
        Transform.LocalPosition = offset;
        Object.Active = root.Object.Active = true;
        outsideDetector.StartDetect();
        foreach (var prize in prizeDatas)
        {
            spawnPrizeList.Add(chestItemTemplate(content));
            spawnPrizeList[^1].SetData(prize);
        }
        gridLayout.Columns = Math.Min(maxPrizeColumn, prizeDatas.Length);
        content.Rebuild();
        Arrange();
        Runtime.Tweens.Kill(Object);
        scaleEffect.ScaleUp();
    }

    public void HidePopup()
    {
        if (!isShowing) return;
        isShowing = false;
        foreach (var cell in spawnPrizeList)
        {
            cell.Object.Active = false; // a bubble that reopens in this frame would still make room for it
            cell.Object.Destroy();
        }
        spawnPrizeList.Clear();
        scaleEffect.ScaleDown(Object.Destroy);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Listen(outsideDetector.OnClickOutside, HidePopup);
    }

    /// <summary>Destroys the bubble when its page is hidden, because it can't close by itself then.</summary>
    protected override void OnDisable() => Object.Destroy();

    static ChestPopup Build()
    {
        var anchor = new SceneObject(nameof(ChestPopup), transform: new RectTransform());
        anchor.Add(new Sizing { IgnoresLayout = true });
        anchor.Add<CanvasGroup>();
        var root = ((RectTransform)anchor.Transform).Add(Place.Middle(), "Bubble");
        root.Object.Active = false;
        root.Object.Add(new Canvas { Order = ScreenOrder.Toasts - 1, TakesTouches = false, IgnoresClipping = true });
        var look = Plates.Bubble with { Lip = default, Shadow = Plates.Bubble.Shadow with { Down = 0 } }; // it may be upside down
        var bg = root.AddShape(look, Place.Middle() with { Pivot = Vector2.Zero }).Rect;
        root.Add(Place.Middle(y: -Distance), "Tip").AddTip(look, 0, pointsUp: false);
        var content = bg.Add(Place.Middle(), "Prizes");
        content.Object.Add<SizeFitter>();
        return anchor.Add(new ChestPopup
        {
            root = root,
            bg = bg,
            content = content,
            chestItemTemplate = AddCell,
            gridLayout = content.Object.Add(new Grid { Cell = new(160, 190), Spacing = new(16), Padding = new(28) }),
            outsideDetector = anchor.Add<ImageClickOutsideDetector>(),
            scaleEffect = anchor.Add(new ScaleupEffect { animateDisable = false }),
        });
    }

    static SpawnPrize AddCell(RectTransform grid)
    {
        var cell = grid.AddShape(Plates.Fact);
        return cell.Object.Add(new SpawnPrize { prizeValue = cell.Rect.AddPrize(122) });
    }

    void Arrange()
    {
        var at = LayoutUtils.ScreenOf(root).ToLocal(Transform.Position);
        root.LocalScale = content.LocalScale = new(at.X <= 0 ? -1 : 1, at.Y <= 0 ? 1 : -1, 1);
        // Mirrored like this, the chest is always in the right half.
        float width = content.Size.X, x = Math.Abs(at.X), side = Screen.UnitsWide / 2f - Margin;
        float left = x < centerRange ? -width / 2 : originalBGAnchorX - width;
        bg.Size = content.Size;
        bg.AnchoredPosition = new(Math.Max(-side - x, Math.Min(left, side - x - width)), Distance);
    }
}
