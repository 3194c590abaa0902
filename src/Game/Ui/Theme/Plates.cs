namespace Velkora.Game.Ui.Theme;

/// <summary>The surfaces that everything stands on.</summary>
public static class Plates
{
    /// <summary>A popup: thick, and held by screws.</summary>
    public static readonly Plate Panel = new(new Shade(Palette.VioletHi, Palette.Violet, 240), 72)
    {
        Lip = new(18, Palette.VioletLip), Edge = new(6, Palette.VioletEdge),
        Upper = new(7, Color.White.WithAlpha(0.42f)), Shadow = new(50, 80, Palette.Night.WithAlpha(0.5f)),
    };

    /// <summary>The light ground on a panel that carries its contents.</summary>
    public static readonly Plate Sheet = new(new Shade(Palette.CreamHi, Palette.Cream), 48)
    {
        Edge = new(5, Palette.VioletLip), Lower = new(10, Color.Hex("#F5E2C6")),
    };

    internal static Plate Button(ButtonLook look, ButtonSize size) => new(new Shade(look.Top, look.Bottom), size.Radius)
    {
        Lip = new(size.Lip, look.Lip), Edge = new(size.Edge, look.Edge), Upper = new(5, Color.White.WithAlpha(0.5f)),
        Shadow = new(size.Lip + 16, 26, Palette.Shadow), Glint = size.Glint,
    };
}
