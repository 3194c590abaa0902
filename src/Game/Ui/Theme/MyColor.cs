namespace Velkora.Game.Ui;

/// <summary>The colours of screws and of the boxes that take them.</summary>
public enum MyColor { YELLOW, GREEN, RED, PURPLE, BLUE, GRAY, BROWN, ORANGE, PINK, JADE }

public static class ScrewColors
{
    static readonly Color[] colors =
    [
        Color.Hex("#FFE04A"), Color.Hex("#55D471"), Color.Hex("#CB1531"), Color.Hex("#760AAE"), Color.Hex("#176EE9"),
        Color.Hex("#BFC5CD"), Color.Hex("#5A3212"), Color.Hex("#F67000"), Color.Hex("#ED74BD"), Color.Hex("#339A83"),
    ];

    public static Color Of(MyColor color) => colors[(int)color];
}
