namespace Velkora.Game.Ui;

/// <summary>A panel in the centre of the screen, as tall as its contents.</summary>
public class Dialog : Frame
{
    const float Width = 920, HeadHeight = 150;

    /// <param name="title">The key of the title's text.</param>
    /// <param name="hasRays">Whether beams of light turn behind the panel, to draw attention to it.</param>
    public Dialog(string title = "", PanelLook? look = null, bool canClose = true, bool hasRays = false)
    {
        look ??= PanelLook.Violet;
        if (hasRays) Root.AddRays(strength: 0.34f);
        Panel = (hasRays ? AddLayer() : Root).AddShape(look.Plate, Place.Middle(Width)).Rect;
        Panel.Object.Add(new Column { Stretches = true, Padding = new(30, HeadHeight, 30, 34) });
        Panel.Object.Add(new SizeFitter { Width = false });
        Panel.Object.Add(new ShrinkToFit());
        Body = Panel.AddShape(look.Sheet).Rect;
        Body.Object.Add(new Column { Stretches = true, Spacing = 44, Padding = new(40, 40, 40, 58) });

        var head = Panel.Add(Place.Top(HeadHeight), "Head");
        head.Object.Add(new Sizing { IgnoresLayout = true });
        Title = head.AddText(title, Lettering.Title.On(look.Edge), Place.Fill(164, 0, 164, 4));
        head.AddPicture("rivet", 56, Place.At(44, 46, 56, 56));
        head.AddPicture("rivet", 56, Place.On(Spot.TopRight, 56, 56, 44, 46));
        if (canClose) CloseButton = head.AddCloseButton(Place.On(Spot.TopRight, 104, 104, 26, 20));
    }

    public RectTransform Panel { get; }
    public override RectTransform Body { get; }
    public Label Title { get; }
}

/// <summary>Scales its rectangle down if it is too tall for its parent.</summary>
sealed class ShrinkToFit : Component, IResized
{
    const float Margin = 30;

    public void OnResized()
    {
        if (!Enabled) return;
        var rect = (RectTransform)Transform;
        float room = ((RectTransform)rect.Parent!).Size.Y - 2 * Margin;
        rect.LocalScale = new(rect.Size.Y > room && room > 0 ? room / rect.Size.Y : 1);
    }
}
