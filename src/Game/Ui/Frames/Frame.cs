namespace Velkora.Game.Ui;

/// <summary>
/// Builds a popup. The frame provides the panel, title, close button and animations; the popup's own builder adds
/// the rest and ends with <see cref="Finish"/>.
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

    /// <summary>The popup's root, which fills the screen. <see cref="Finish"/> adds the popup's own component to it.</summary>
    public RectTransform Root { get; } = (RectTransform)new SceneObject("Popup", transform: new RectTransform(Place.Fill())).Transform;

    /// <summary>Holds the contents, one below the other.</summary>
    public abstract RectTransform Body { get; }

    public Clip ShowClip { get; }
    public Clip HideClip { get; }
    public SingleTouchButton? CloseButton { get; protected init; }

    public Label AddText(string key = "") => Body.AddBodyText(key);
    public SingleTouchButton AddButton(ButtonLook look, string key = "", string icon = "", ButtonSize? size = null) =>
        Body.AddButton(look, key, icon, size);

    /// <summary>Adds the popup's component to the frame, and wires up its animations and close button.</summary>
    public T Finish<T>(T popup) where T : BasePopup
    {
        (popup.showAnimationClip, popup.hideAnimationClip, popup.btnClose) = (ShowClip, HideClip, CloseButton);
        Root.Object.Name = typeof(T).Name;
        return Root.Object.Add(popup);
    }

    /// <summary>Closes the popup, for buttons that do nothing else.</summary>
    public void Close() => Root.Object.Get<BasePopup>()?.Hide();

    /// <summary>Adds a background that covers the whole window.</summary>
    protected void AddBackground(PageBackground background)
    {
        var shape = Root.AddShape(background);
        shape.TakesTouches = true;
        shape.Object.Add<WindowCover>();
        Root.Object.Get<Canvas>()!.IsOpaque = true;
    }

    /// <summary>Adds a layer that is drawn above everything added so far, including whatever moves.</summary>
    protected RectTransform AddLayer()
    {
        var layer = Root.Add(Place.Fill(), "Layer");
        layer.Object.Add(new Canvas());
        return layer;
    }
}
