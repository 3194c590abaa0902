namespace Velkora.Game.Ui;

/// <summary>A background over the whole window and nothing else, for popups that are one large picture.</summary>
public sealed class BareFrame : Frame
{
    public BareFrame(ILook background) : base(isPage: true)
    {
        Background = Root.AddShape(background);
        Background.TakesTouches = true;
        Background.Object.Add<WindowCover>();
    }

    public Shape Background { get; }

    /// <summary>The root itself, which has no layout: everything on it is positioned by hand.</summary>
    public override RectTransform Body => Root;

    /// <summary>Adds a layer above everything added so far, including whatever moves.</summary>
    public RectTransform AddFront() => AddLayer();
}
