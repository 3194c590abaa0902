namespace Velkora.Game.Ui;

/// <summary>A ground over the whole window and nothing else: for a popup that is a picture of its own.</summary>
public sealed class BareFrame : Frame
{
    public BareFrame(ILook background) : base(isPage: true)
    {
        Background = Root.AddShape(background);
        Background.TakesTouches = true;
        Background.Object.Add<WindowCover>();
    }

    public Shape Background { get; }

    /// <summary>Has no layout: all is put where it belongs.</summary>
    public override RectTransform Body => Root;

    /// <summary>Lies over all that was added before it, also over what moves.</summary>
    public RectTransform AddFront() => AddLayer();
}
