namespace Velkora.Game.Ui;

/// <summary>The colours of the interface. Colours that only one look uses are defined with that look.</summary>
public static class Palette
{
    /// <summary>For text on light backgrounds, and for text that matters less.</summary>
    public static readonly Color Ink = Color.Hex("#3A2A78"), InkSoft = Color.Hex("#7A68B0");

    /// <summary>For dimming the background, and for darkening other colours.</summary>
    public static readonly Color Night = Color.Hex("#1D1245");

    public static readonly Color Shadow = Color.Hex("#241458").WithAlpha(0.34f);

    public static readonly Color VioletHi = Color.Hex("#9C82FF"), Violet = Color.Hex("#7458E6"),
        VioletLip = Color.Hex("#4D36B0"), VioletEdge = Color.Hex("#35237F");

    /// <summary>The hollow parts of counters, bars and tab strips.</summary>
    public static readonly Color Well = Color.Hex("#4A3796"), WellLow = Color.Hex("#5B46B0");

    /// <summary>The light rim around hollow parts.</summary>
    public static readonly Color Frost = Color.Hex("#F6F1FF"), FrostLip = Color.Hex("#BBAEE6");

    /// <summary>Sheets, and the lines on them.</summary>
    public static readonly Color CreamHi = Color.Hex("#FFFDF7"), Cream = Color.Hex("#FFF3E0"), Rule = Color.Hex("#F0DDC2");

    /// <summary>For things that are chosen or have been reached.</summary>
    public static readonly Color Gold = Color.Hex("#FFEC7E"), GoldLow = Color.Hex("#FFB41E"),
        GoldLip = Color.Hex("#DC8410"), GoldEdge = Color.Hex("#8F4A0B");

    /// <summary>For the text field that has the focus.</summary>
    public static readonly Color Focus = Color.Hex("#3097F5");

    /// <summary>The ring around something that the game points out to the player.</summary>
    public static readonly Color Ring = Color.Hex("#FFE36A");
}
