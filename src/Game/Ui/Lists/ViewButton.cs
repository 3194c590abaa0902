namespace Velkora.Game.Ui;

/// <summary>The panel of buttons that opens next to a tapped row: below rows in the upper half of the screen, above all others.</summary>
public sealed class ViewButton : Component
{
    const float Seconds = 0.3f, FadeSeconds = 0.1f, SmallScale = 0.3f;

    public required Button[] viewBtns;
    public required ClickOutsideDetector outsideDetector;
    public required CanvasGroup canvasGroup;

    public bool upScreen { get; private set; }
    public bool isShowing { get; private set; }
    public Event onViewButtonHide { get; } = new();

    public static ViewButton Build(RectTransform parent, IEnumerable<PanelButton> buttons)
    {
        const float Width = 540, Gap = 96;
        var root = parent.Add(Place.Middle(0, 2 * Gap), "ViewButton"); // starts where its row does
        root.Object.Active = false;
        root.Object.Add(new Sizing { IgnoresLayout = true });
        root.Object.Add<Canvas>();
        var look = new Plate(Palette.Violet, 52) { Edge = new(6, Palette.VioletEdge), Shadow = new(0, 50, Palette.Shadow, 6) };
        var panel = root.AddShape(look, Place.On(Spot.Top, Width, 0, y: 2 * Gap));
        panel.TakesTouches = true;
        panel.Object.Add(new Column { Stretches = true, Spacing = 26, Padding = new(30) });
        panel.Object.Add(new SizeFitter { Width = false });
        panel.Rect.AddTip(look, Width / 2, pointsUp: true);
        return root.Object.Add(new ViewButton
        {
            viewBtns = [.. buttons.Select(button => AddButton(panel.Rect, button))],
            outsideDetector = root.Object.Add<ClickOutsideDetector>(),
            canvasGroup = root.Object.Add<CanvasGroup>(),
        });
    }

    /// <param name="showIndexes">The indexes of the buttons to offer. Without a list, all of them are.</param>
    public void ShowViewButton(IEnumerable<int>? showIndexes = null)
    {
        isShowing = Object.Active = true;
        Runtime.Pointers.Select(outsideDetector.Object);
        Transform.LocalScale = Vector3.One; // it may still be flipped
        upScreen = LayoutUtils.IsInUpscreen((RectTransform)Transform);
        ToggleAllButtons(showIndexes == null);
        foreach (int index in showIndexes ?? [])
            if (MultiTools.InRangeArray(index, viewBtns)) viewBtns[index].Object.Active = true;
            else Runtime.Log.Error("View Button index không hợp lệ");
        InverseTransform(!upScreen);
        PlayAnimation(reverse: false, Seconds, null);
    }

    public void HideViewButton(bool immediate)
    {
        onViewButtonHide.SafeInvoke();
        isShowing = false;
        if (immediate) Object.Active = false;
        else PlayAnimation(reverse: true, Seconds, () => Object.Active = isShowing);
    }

    /// <summary>Hides the panel if it is open. Scrolling lists need this because the wheel moves the row away without a tap.</summary>
    public void HideIfShowing()
    {
        if (isShowing) HideViewButton(immediate: false);
    }

    public void SetParent(Transform parent)
    {
        Transform.SetParent(parent);
        Transform.SiblingIndex = int.MaxValue;
    }

    /// <summary>Moves the panel to a position in the world. Its depth stays the same.</summary>
    public void SetPosition(Vector2 position) => Transform.Position = new(position, Transform.Position.Z);

    /// <summary>Flips the panel upside down, or back, while its buttons stay upright.</summary>
    public void InverseTransform(bool flip)
    {
        Transform.LocalScale = new(1, flip ? -1 : 1, 1);
        foreach (var button in viewBtns)
        {
            button.Transform.LocalScale = Transform.LocalScale;
            button.Get<ButtonScaler>()?.UpdateOriginScale();
        }
    }

    public void ToggleAllButtons(bool on)
    {
        foreach (var button in viewBtns) button.Object.Active = on;
    }

    public void PlayAnimation(bool reverse, float time, Action? onFinished)
    {
        var full = new Vector3(1, upScreen ? 1 : -1, 1);
        Runtime.Tweens.Kill(Object);
        if (!reverse) (Transform.LocalScale, canvasGroup.Alpha) = (full * SmallScale, 0);
        canvasGroup.FadeTo(reverse ? 0 : 1, FadeSeconds);
        Transform.ScaleTo(reverse ? full * SmallScale : full, time).Ease(Ease.OutBack).Then(onFinished.SafeInvoke);
    }

    /// <summary>Hides the panel, unless a tutorial is running that may be pointing at it.</summary>
    public void OnClickOutside()
    {
        if (WQTutorialManager.Existing is not { IsShowing: true }) HideViewButton(immediate: false);
    }

    protected override void OnCreate() => Listen(outsideDetector.OnClickOutside, OnClickOutside);

    static Button AddButton(RectTransform panel, PanelButton offer)
    {
        var button = panel.AddButton(offer.Look, offer.Key, offer.Icon, ButtonSize.Small);
        button.Clicked.Add(offer.Click);
        return button;
    }
}
