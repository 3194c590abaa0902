namespace Velkora.Game.Ui;

/// <summary>Large words on a band across the screen, under a picture. It goes by itself.</summary>
public sealed class Notice : Frame
{
    const float Top = 850, Height = 290, PictureDepth = 96;

    public Notice(string title, BandLook? look = null) : base(isPage: true)
    {
        Root.AddRays(strength: 0.34f, place: Place.On(Spot.Middle, 1800, 1800, y: 140));
        (Title, Body) = AddBand(title, look ?? BandLook.Calm);
    }

    /// <summary>The place of the picture, which stands on the band.</summary>
    public override RectTransform Body { get; }
    public Label Title { get; }

    /// <summary>A band with the place of its picture, on a layer of their own: for a notice that has several to choose from.</summary>
    public (Label Title, RectTransform Picture) AddBand(string title, BandLook look)
    {
        var front = AddLayer();
        var across = Place.Middle(0, Height, y: Top + Height / 2 - 960) with
        {
            AnchorMin = new(0, 0.5f),
            AnchorMax = new(1, 0.5f),
            Size = new(4800, Height),
        };
        var band = front.AddShape(look, across).Rect;
        var words = band.AddText(title, Lettering.Display.On(look.Panel.Edge) with { Size = 132 }, Place.Middle(980, 190, y: 12));
        return (words, front.Add(Place.On(Spot.Middle, 520, 520, y: Top + PictureDepth - 260 - 960), "Picture"));
    }
}
