namespace Velkora.Game.Ui;

/// <summary>The colours of the screws, and of the boxes that collect them.</summary>
public enum MyColor { YELLOW, GREEN, RED, PURPLE, BLUE, GRAY, BROWN, ORANGE, PINK, JADE }

public static class ScrewColors
{
    static readonly Color[] colors =
    [
        Color.Hex("#FCE644"), Color.Hex("#2CD889"), Color.Hex("#DB233E"), Color.Hex("#61029D"), Color.Hex("#0B6CE7"),
        Color.Hex("#CDD0D5"), Color.Hex("#4E2306"), Color.Hex("#F77102"), Color.Hex("#E97CCA"), Color.Hex("#007F86"),
    ];

    public static Color Of(MyColor color) => colors[(int)color];
}
