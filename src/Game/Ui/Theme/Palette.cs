namespace Velkora.Game.Ui;

/// <summary>The colours of the interface. Those of single looks stand with the looks.</summary>
public static class Palette
{
    /// <summary>Letters on light ground, and those of less weight.</summary>
    public static readonly Color Ink = Color.Hex("#3A2A78"), InkSoft = Color.Hex("#7A68B0");

    /// <summary>Dims what lies behind, and darkens other colours by mixing.</summary>
    public static readonly Color Night = Color.Hex("#1D1245");

    public static readonly Color Shadow = Color.Hex("#241458").WithAlpha(0.34f);

    public static readonly Color VioletHi = Color.Hex("#9C82FF"), Violet = Color.Hex("#7458E6"),
        VioletLip = Color.Hex("#4D36B0"), VioletEdge = Color.Hex("#35237F");

    /// <summary>The hollows of counters, bars and tab strips.</summary>
    public static readonly Color Well = Color.Hex("#4A3796"), WellLow = Color.Hex("#5B46B0");

    /// <summary>The light rim around hollows.</summary>
    public static readonly Color Frost = Color.Hex("#F6F1FF"), FrostLip = Color.Hex("#BBAEE6");

    /// <summary>Sheets, and the lines on them.</summary>
    public static readonly Color CreamHi = Color.Hex("#FFFDF7"), Cream = Color.Hex("#FFF3E0"), Rule = Color.Hex("#F0DDC2");

    /// <summary>What is chosen, and what is reached.</summary>
    public static readonly Color Gold = Color.Hex("#FFEC7E"), GoldLow = Color.Hex("#FFB41E"),
        GoldLip = Color.Hex("#DC8410"), GoldEdge = Color.Hex("#8F4A0B");

    /// <summary>What has the player's attention: a field that is written in.</summary>
    public static readonly Color Focus = Color.Hex("#3097F5");

    /// <summary>Rings what a lesson points out.</summary>
    public static readonly Color Ring = Color.Hex("#FFE36A");
}
