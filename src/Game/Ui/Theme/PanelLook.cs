namespace Velkora.Game.Ui;

/// <summary>The colours of a popup's panel: its face from top to bottom, its lip and its edge.</summary>
public sealed record PanelLook(Color Top, Color Bottom, Color Lip, Color Edge)
{
    public static readonly PanelLook Violet = new(Palette.VioletHi, Palette.Violet, Palette.VioletLip, Palette.VioletEdge);

    /// <summary>For warnings, such as a hard level.</summary>
    public static readonly PanelLook Red = new(Color.Hex("#FF9A78"), Color.Hex("#F2475A"), Color.Hex("#B01F44"), Color.Hex("#7A1438"));

    /// <summary>For offers.</summary>
    public static readonly PanelLook Orange = new(Color.Hex("#FFD871"), Color.Hex("#FF9A2B"), Color.Hex("#D0620F"), Color.Hex("#85350F"));

    /// <summary>For the shop's bundles: blue for the ordinary ones, pink for the luxury ones.</summary>
    public static readonly PanelLook Blue = new(Color.Hex("#7BD6FF"), Color.Hex("#3B97F5"), Color.Hex("#1E6AC9"), Color.Hex("#1B3F8C")),
        Pink = new(Color.Hex("#FF9EDB"), Color.Hex("#D94FC0"), Color.Hex("#A22F98"), Color.Hex("#641A66"));

    /// <summary>A thinner plate, for panels on a page.</summary>
    public Plate Card => new(new Shade(Top, Bottom), 56)
    {
        Lip = new(14, Lip),
        Edge = new(5, Edge),
        Upper = new(7, Color.White.WithAlpha(0.45f)),
        Shadow = new(26, 24, Palette.Shadow),
    };

    /// <summary>The thick plate of a popup, which is held by screws.</summary>
    public Plate Plate => new(new Shade(Top, Bottom, 240), 72)
    {
        Lip = new(18, Lip),
        Edge = new(6, Edge),
        Upper = new(7, Color.White.WithAlpha(0.42f)),
        Shadow = new(50, 80, Palette.Night.WithAlpha(0.5f)),
    };

    /// <summary>The light background on the plate, which holds the contents.</summary>
    public Plate Sheet => new(new Shade(Palette.CreamHi, Palette.Cream), 48) { Edge = new(5, Lip), Lower = new(10, Color.Hex("#F5E2C6")) };
}
