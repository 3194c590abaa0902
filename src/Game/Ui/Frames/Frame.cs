namespace Velkora.Game.Ui;

/// <summary>
/// A popup in the making. The frame brings panel, title, close button and motions; the popup's builder adds what is its own
/// and ends with <see cref="Finish"/>.
/// </summary>
public abstract class Frame
{
    protected Frame(bool isPage = false)
    {
        Root.Object.Add(new Canvas());
        var group = Root.Object.Add(new CanvasGroup());
        (ShowClip, HideClip) = isPage ? (Motions.ShowPage(group), Motions.HidePage(group)) : (Motions.Show(group), Motions.Hide(group));
        Root.Object.Add(new Animator(ShowClip, HideClip));
    }

    /// <summary>Fills the screen. The popup's own component ends up on it.</summary>
    public RectTransform Root { get; } = (RectTransform)new SceneObject("Popup", transform: new RectTransform(Place.Fill())).Transform;

    /// <summary>Where the contents go, one below the other.</summary>
    public abstract RectTransform Body { get; }

    public Clip ShowClip { get; }
    public Clip HideClip { get; }
    public SingleTouchButton? CloseButton { get; protected init; }

    public Label AddText(string key = "") => Body.AddBodyText(key);
    public SingleTouchButton AddButton(ButtonLook look, string key = "", string icon = "", ButtonSize? size = null) =>
        Body.AddButton(look, key, icon, size);

    /// <summary>Puts the popup's component on the frame, with all that the initialiser has wired.</summary>
    public T Finish<T>(T popup) where T : BasePopup
    {
        (popup.showAnimationClip, popup.hideAnimationClip, popup.btnClose) = (ShowClip, HideClip, CloseButton);
        Root.Object.Name = typeof(T).Name;
        return Root.Object.Add(popup);
    }

    /// <summary>Closes the popup, for buttons that do nothing else.</summary>
    public void Close() => Root.Object.Get<BasePopup>()?.Hide();

    /// <summary>Covers the whole window behind everything else.</summary>
    protected void AddBackground(PageBackground background)
    {
        var shape = Root.AddShape(background);
        shape.TakesTouches = true;
        shape.Object.Add<WindowCover>();
        Root.Object.Get<Canvas>()!.IsOpaque = true;
    }

    /// <summary>Something that lies over all that moves behind it.</summary>
    protected RectTransform AddLayer()
    {
        var layer = Root.Add(Place.Fill(), "Layer");
        layer.Object.Add(new Canvas());
        return layer;
    }
}
