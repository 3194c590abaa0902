namespace Velkora.Game.Ui;

/// <summary>Large text on a band across the screen, below a picture. It has no close button, because it goes away by itself.</summary>
public sealed class Notice : Frame
{
    const float Top = 850, Height = 290, PictureDepth = 96;

    public Notice(string title, BandLook? look = null) : base(isPage: true)
    {
        Root.AddRays(strength: 0.34f, place: Place.On(Spot.Middle, 1800, 1800, y: 140));
        (Title, Body) = AddBand(title, look ?? BandLook.Calm);
    }

    /// <summary>Holds the picture, which stands on the band.</summary>
    public override RectTransform Body { get; }
    public Label Title { get; }

    /// <summary>
    /// Adds a band and the place for its picture on a layer of their own. A notice can have several bands to choose from.
    /// </summary>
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
